/*
 * Works out where the player stands in a chain of mission steps. A record holds just a running
 * score and the id of the last step whose reward was received; the current step and its state are
 * derived from these and the master tables. The CreateMissionData overloads lead to the one that
 * takes a MissionInfo, which lists use too. The questions about single steps and the hints read
 * the records in userData instead.
 */
using System.Globalization;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Missions;

/// <summary>Missions are chains of steps: the next one opens when the reward of the last is received.</summary>
public sealed class MissionFactory(MasterContainer masterContainer, ItemFactory itemFactory, UserData userData)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public Mission CreateMissionData(int missionId) => CreateMissionData(new MissionInfo { MissionId = missionId });

    public Mission CreateMissionData(UserMission record) =>
        CreateMissionData(new MissionInfo { MissionId = record.MissionId, Score = record.Score, ReceivedContentsId = record.ReceivedContentsId });

    /// <summary>
    /// The score is not reset between steps. With steps that ask for 10, 30 and 60, a score of 35
    /// and the first reward received, the second step can be received; after that the third is
    /// ongoing at 35 of 60.
    /// </summary>
    public Mission CreateMissionData(MissionInfo info)
    {
        var mission = FindMission(info.MissionId);
        // An id of 0 means that no reward was received yet, so the chain starts at the mission's
        // first step.
        var received = info.ReceivedContentsId == 0 ? null : FindStep(info.ReceivedContentsId);
        var score = ToScore(info.Score);
        // A received step with no next one ends the chain. This must come before the lookup below,
        // which would otherwise search for a step with id 0.
        if (received is { NextContentsId: 0 }) return Create(mission, received, score, MissionReceiveState.Received);
        var step = FindStep(received?.NextContentsId ?? mission.FirstContentsId);
        return Create(mission, step, score, score >= step.ClearScore ? MissionReceiveState.CanReceive : MissionReceiveState.Ongoing);
    }

    /// <summary>The lists of the mission screen; missions of events are in none of them.</summary>
    public Dictionary<MissionCategory, Mission[]> CreateMissionDataList(IReadOnlyCollection<MissionInfo> infos) =>
        new[] { MissionCategory.Daily, MissionCategory.Weekly, MissionCategory.Cumulative }.ToDictionary(
            category => category, category => CreateEventMissionList(infos.Where(info => Masters.MissionMasterTable.FindById(info.MissionId)?.MissionType == (int)category)));

    /// <summary>All of them, the finished ones last.</summary>
    public Mission[] CreateEventMissionList(IEnumerable<MissionInfo> infos) =>
        [.. infos.CreateEach(CreateMissionData).OrderBy(mission => mission.ReceiveState == MissionReceiveState.Received)];

    /// <summary>Whether the score is reached, with its reward received or not.</summary>
    public bool IsClearedMissionContents(int contentsId) =>
        FindStep(contentsId) is var step && FindRecord(step.MissionId) is { } record && ToScore(record.Score) >= step.ClearScore;

    /// <summary>
    /// Only the last received step is recorded, so earlier ones are found by walking the chain. If
    /// 11 leads to 12 and 12 to 13, and 12 was received last, then 11 and 12 give true and 13 gives
    /// false.
    /// </summary>
    public bool IsReceivedMissionContents(int contentsId)
    {
        var missionId = FindStep(contentsId).MissionId;
        if (FindRecord(missionId) is not { ReceivedContentsId: not 0 } record) return false;
        if (record.ReceivedContentsId == contentsId) return true;
        // Stops before the last received step, which is why that one is compared above.
        for (var at = FindMission(missionId).FirstContentsId; at != 0 && at != record.ReceivedContentsId; at = FindStep(at).NextContentsId)
            if (at == contentsId) return true;
        return false;
    }

    /// <summary>What the player might do next at this time of day; none when all hints are done.</summary>
    public Mission? GetNextMission(TimeCycle timeCycle)
    {
        // Only Night counts as night. Rows with a DayNight other than 1 or 2 pass at both times.
        const int onlyByDay = 1, onlyAtNight = 2;
        var excluded = timeCycle == TimeCycle.Night ? onlyByDay : onlyAtNight;
        // Steps already cleared turn into null and are passed over, so the first open row in table
        // order becomes the hint.
        return Masters.NextMissionMasterTable.All.Where(row => row.DayNight != excluded)
            .CreateEach(row => IsClearedMissionContents(row.ContentsId) ? null : CreateHint(FindStep(row.ContentsId))).FirstOrDefault(hint => hint != null);
    }

    /// <summary>
    /// Shows the step that the hint row names, even if the player's current step in that mission is
    /// another. Ongoing fits because the caller has ruled out cleared steps.
    /// </summary>
    Mission CreateHint(MissionContentsMaster step) =>
        Create(FindMission(step.MissionId), step, ToScore(FindRecord(step.MissionId)?.Score), MissionReceiveState.Ongoing);

    /// <summary>
    /// The step's target fills {0} of the description: "Serve {0} guests" with 30 reads "Serve 30
    /// guests".
    /// </summary>
    Mission Create(MissionMaster mission, MissionContentsMaster step, decimal score, MissionReceiveState state) => new(
        mission.Id, itemFactory.CreateItemData(step.RewardItemId, step.RewardValue), step.RewardValue,
        string.Format(CultureInfo.InvariantCulture, mission.Description, step.ClearScore), score, step.ClearScore, (MissionAchieveType)mission.AchieveType, state);

    /// <summary>
    /// Missing or unreadable text counts as 0 instead of failing. The invariant culture keeps
    /// "1234.5" the same number whatever the device's language.
    /// </summary>
    static decimal ToScore(string? text) => decimal.TryParse(text, NumberStyles.Number, CultureInfo.InvariantCulture, out var score) ? score : 0;

    UserMission? FindRecord(int missionId) => userData.UserMissions.Values.FirstOrDefault(record => record.MissionId == missionId);
    MissionMaster FindMission(int id) => Masters.MissionMasterTable.FindById(id).Found(id);
    MissionContentsMaster FindStep(int id) => Masters.MissionContentsMasterTable.FindById(id).Found(id);
}
