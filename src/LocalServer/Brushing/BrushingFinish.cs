/*
 * Settles a brushing that the client reports as finished. Answer first checks cat, brush and
 * points against the player's records and the master data, then charges the right through
 * BrushingRights.Use, counts missions and leaves the points to Friendship, whose response it
 * returns. The client names the points itself; this code only holds them within the range that the
 * posture allows.
 */
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.Missions;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Brushing;

/// <summary>Takes a finished brushing: uses up its right and brings player and cat closer to each other.</summary>
static class BrushingFinish
{
    /// <summary>A great success earns this many times the reward of its posture.</summary>
    const int HighestGrade = 3;

    public static BrushingFinishResponse Answer(Call call)
    {
        var done = call.Read<BrushingFinishRequest>();
        var cat = call.Player.Characters.Find(Inventory.CharacterRecord(done.CharacterId)) ?? throw new Refusal(StatusCode.CHARACTER_NOT_FOUND);
        if (!call.Player.Brushes.Any(owned => owned.BrushId == done.SelectBrushId)) throw new BadRequest("the player has no such brush");
        // With a RewardCoefficient of 10, reports from 0 to 30 pass, and exactly 30 also counts
        // for the BrushingSuccess mission.
        var most = HighestGrade * Reward(call, cat, done.SelectPostureType);
        if (done.AcquiredFriendshipPoint < 0 || done.AcquiredFriendshipPoint > most) throw new BadRequest("no brushing in this posture earns so many points");

        BrushingRights.Use(call, done.ConsumeType, done.TicketId);
        var missions = new MissionBook(call);
        missions.Count(MissionAchieveType.Brushing);
        if (done.AcquiredFriendshipPoint == most) missions.Count(MissionAchieveType.BrushingSuccess);
        return new Friendship(call, cat).Grow(done.AcquiredFriendshipPoint);
    }

    /// <summary>
    /// A posture without a row for this cat and one that needs a higher friendship level both give
    /// null here, and so the same BadRequest.
    /// </summary>
    static int Reward(Call call, UserCharacter cat, int postureType) =>
        call.Masters.BrushingPostureMasterTable.FindByPlayableCharacterId(cat.PlayableCharacterId)
            .FirstOrDefault(row => row.PostureType == postureType && row.RequiredFriendshipLv <= cat.FriendshipLv)?.RewardCoefficient
        ?? throw new BadRequest("the cat does not take this posture yet");
}
