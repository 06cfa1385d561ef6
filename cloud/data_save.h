#pragma once

#include "cloud/chat.h"
#include "cloud/documents.h"
#include "foundation/progress/cloud_flags.h"

#include <map>
#include <string>
#include <vector>

// Everything that the game sends to the cloud or asks of it: the documents with the player's progress, and the records
// of players, teams and chat. Nothing is sent while nobody is signed in. No call waits: a document comes back as merged
// progress and a flag (cloud_flags.h), a record as a change of the snapshots (records.h).
class DataSave {
public:
    // The save points. The first two only send when something has changed. No document is written before it was read
    // since the player signed in or came back, to the game or online: until then it is asked for, and saved after the
    // answer.
    static void SaveGlobalData();
    static void SaveTruckData(int truck);
    static void SaveTruckScores(int truck);
    static void SaveShareInfo();
    static void SaveInAppData();
    static void SaveUserData();
    static void saveProgress();           // the belongings, the running truck, and all that still waits
    static void saveOnceOnline();         // what a save point without a connection has left behind
    static void saveWonLevel(int truck);  // all that a won level changes, the player's record too
    static void saveNewAccount();         // everything, as the cloud has no belongings of this account
    static void saveWhatWaited();         // after an answer
    static void readHasFailed();
    // Counts the purchases that the flag stands for, also while signed out; call it before the flag is cleared.
    static void updateInAppData(const std::string& flag);

    static void readUnlessRead(const std::string& document);
    static void getGlobalData();
    static void getTruckData(int truck);
    static void getInAppData();
    static void GetTruckScores(const std::string& user, int truck);
    static void GetShareInfo(const std::string& user);

    // The two halves of a full sync.
    static void readAllData();
    static void writeAllData();

    // Merges what has come: of the player's own progress the larger value wins, a friend's is kept under friendsKey.
    // Only the keys that belong to the document count.
    using Numbers = std::map<std::string, int>;
    static void getDataResult(const std::string& user, const std::string& document, const Numbers&);
    static void getDataResultWithMAP2(const std::string& user, const std::map<std::string, Numbers>& documents);

    // The name of a truck's document. The flag of that name tells that it was read since the player signed in.
    static std::string getTruckDocName(int truck);
    // The flag that tells that the truck's scores were asked for.
    static std::string getTruckScoreLocal(int truck);
    // So that the trucks' documents are read again.
    static void forgetWhatWasRead();
    // The player comes back to the game, and may have played on another device.
    static void readAgain();

    // Asks for the snapshots of all players and teams, and for their changes from then on.
    static void LBSetBothListener();
    static void LBSaveUserFirstTime();
    static void setDefaultTRMData();
    // Only for a player whom the snapshot holds.
    static void LBUpdateUser(const std::string& user, const Texts& names, const Texts& values);

    // `values` are those of the twelve team fields. The first is the team's id, which is its leader's.
    static void LBCreateTeam(const Texts& values);
    // Founds the team again under a new leader, with its chat.
    static void LBCreateTeamRunTime(const Texts& values, const Texts& members);
    static void LBJoinTeam(const std::string& team, const std::string& user);  // two writes
    static void LBUpdateTeam(const std::string& team, const Texts& names, const Texts& values);
    static void LBRemoveMemberFromTeam(const std::string& team, const std::string& user);
    static void LBRemoveTeam(const std::string& team);
    static void LBRemoveTeamRunTime(const std::string& team);  // leaves its members' records alone
    static void LBCopyTeamChatDoc(const std::string& from, const std::string& to);

    static void LBChatSendMsg(const std::string& team, const std::string& text, const std::string& poster);
    static void LBStartTeamChatListner(const std::string& team);
    static void LBChatReadAllMsg(const std::string& team);
    static void LBChatShort(const Chat& entries);  // hands them to the chat box, behind those that still wait
    static void LBChatUpdateKey(const std::string& team, const std::string& poster, const Texts& keys,
                                const Texts& texts);
    static void LBChatReadAllHeartReqest();  // from level 11 on
};

// Enters what the foundation needs from here.
void connectCloud();
