#pragma once

#include "host/backend/call.h"
#include "host/backend/cloud_file.h"

// The back end's side of the save documents. Players write their own, and read of others what friends may see.

bool isDocumentCall(const Call&);
bool isDocumentWrite(const Call&);
// "addDataToDocumentAll" with the documents that the game shows right now: each as name, keys and values.
Call withAllDocuments(Call);

void answerDocumentCall(CloudFile&, const std::string& player, const Call&, Reports&);
void failDocumentCall(const Call&, Reports&);
