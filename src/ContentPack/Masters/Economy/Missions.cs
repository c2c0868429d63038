/*
 * Writes the mission rows of three lists and a list of suggestions. The one-argument Add holds the
 * content; for each mission it calls the longer Add, directly or through AddLadder, which turns a
 * row of scores into steps with the same reward. The longer Add writes one MissionMaster row and a
 * chain of MissionContentsMaster rows whose ids are made from the mission's id. The suggestions at
 * the end name such step ids as plain numbers, so changing a mission's number or the order of its
 * steps also means changing them there.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;
using static Hidamari.Masters.Codes.MissionAchieveType;
using static Hidamari.Masters.Codes.MissionCategory;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Small tasks for a day, a week, and for as long as the diner stands. Those of events stand with the events.</summary>
static class Missions
{
    /// <summary>
    /// Mission numbers begin with 1 for daily, 2 for weekly and 3 for cumulative missions. A step's
    /// id is the mission's number times 100 plus its place, so 30403 in the suggestions is the
    /// third step of mission 304, 15 kinds of decorations.
    /// </summary>
    public static void Add(MasterRows rows)
    {
        // Daily is written with its type because both MissionCategory and MissionAchieveType have
        // one. Facility and Coin need the same further down, as ItemIds has members of those names
        // too.
        Add(rows, 101, MissionCategory.Daily, Login, ("お店に 来る", "Visit the diner"), [(1, Gem, 20)]);
        Add(rows, 102, MissionCategory.Daily, Gacha, ("ガチャを ひく", "Draw from the gacha"), [(1, Gem, 20)]);
        Add(rows, 103, MissionCategory.Daily, Brushing, ("ブラッシングを する", "Brush a cat"), [(1, Gem, 20)]);
        Add(rows, 104, MissionCategory.Daily, MiniGame, ("ミニゲームで あそぶ", "Play a mini-game"), [(1, Koban, 5)]);
        Add(rows, 105, MissionCategory.Daily, MissionAchieveType.Facility, ("せつびを レベルアップ", "Level up a facility"), [(1, Gem, 20)]);
        Add(rows, 106, MissionCategory.Daily, Noodle, ("麺を {0}杯 売る", "Sell {0} bowls of noodles"), [(50, Gem, 20)]);
        Add(rows, 107, MissionCategory.Daily, MissionAchieveType.Daily, ("デイリーミッションを {0}こ 達成する", "Finish {0} daily missions"), [(5, Gem, 60)]);

        Add(rows, 201, Weekly, Login, ("{0}日 あそびに くる", "Play on {0} days"), [(3, GachaTicket, 1), (5, SparklingGem, 100)]);
        Add(rows, 202, Weekly, MissionAchieveType.Daily, ("デイリーミッションを {0}こ 達成する", "Finish {0} daily missions"), [(15, Gem, 150), (30, Pouch, 1)]);
        Add(rows, 203, Weekly, MiniGame, ("ミニゲームを {0}回 あそぶ", "Play {0} mini-games"), [(5, Koban, 15), (15, Koban, 25)]);
        Add(rows, 204, Weekly, MiniGameGold, ("金メダルを {0}こ とる", "Gold medals this week: {0}"), [(1, Koban, 20), (4, SparklingGem, 50)]);
        Add(rows, 205, Weekly, Brushing, ("ブラッシングを {0}回 する", "Brush cats {0} times"), [(5, BrushingTicket, 2), (15, BrushingTicket, 3)]);
        Add(rows, 206, Weekly, Noodle, ("麺を {0}杯 売る", "Sell {0} bowls of noodles"), [(500, Gem, 100), (2000, Gem, 150)]);
        Add(rows, 207, Weekly, CoinGacha, ("コインガチャを {0}回 ひく", "Draw {0} times from the Coin Gacha"), [(5, OneStarTicket, 3), (20, TwoStarTicket, 1)]);

        // LevelUps gives 19 scores, one for each store level from 2 to 20, so step 1 (30101)
        // stands for store level 2 and step 19 (30119) for level 20. The scores come from the
        // totals in StoreLevels, less the facility levels nobody had to raise, so a change there
        // moves these goals as well.
        AddLadder(rows, 301, MissionAchieveType.Facility, ("せつびの レベルを {0}回 上げて お店レベルアップ", "Next Diner Level: {0} facility level-ups in all"), Gem, 100,
            [.. StoreLevels.LevelUps]);
        // The number right after the item is the reward of every step, here one ticket; the scores
        // begin after it, with 100.
        AddLadder(rows, 302, Noodle, ("麺を ぜんぶで {0:N0}杯 売る", "Sell {0:N0} bowls in all"), GachaTicket, 1, 100, 500, 1500, 4000, 8000, 15000, 25000, 40000, 60000, 100000);
        // Scores are int. The last one, 2,000,000,000, is near the largest an int can hold,
        // 2,147,483,647, so the ladder can't go on to three billion without a wider type.
        AddLadder(rows, 303, MissionAchieveType.Coin, ("売上を ぜんぶで {0:N0}コイン あつめる", "Earn {0:N0} Coins in all"), Gem, 100,
            50000, 300000, 1500000, 6000000, 20000000, 60000000, 150000000, 400000000, 1000000000, 2000000000);
        AddLadder(rows, 304, GetDecoType, ("かざりを {0}種類 あつめる", "Collect {0} kinds of decorations"), GachaTicket, 1, 5, 10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100);
        AddLadder(rows, 305, DecoDeck, ("かざりの いいね効果を {0}に する", "Reach a Decoration Like Bonus of {0}"), TwoStarTicket, 1, 50, 100, 200, 350, 500, 700, 900, 1200, 1500);
        AddLadder(rows, 306, Login, ("ぜんぶで {0}日 あそびに くる", "Play on {0} days in all"), SparklingGem, 100, 2, 4, 7, 14, 21, 30, 45, 60, 80, 100);
        AddLadder(rows, 307, BrushingSuccess, ("ブラッシングの だいせいこう {0}回", "Great Success brushings: {0}"), BrushingTicket, 3,
            1, 5, 15, 30, 60, 100, 150, 220, 300, 400);
        AddLadder(rows, 308, Gacha, ("ガチャ ぜんぶで {0}回", "Draw {0} times in all"), Pouch, 1, 10, 30, 60, 100, 150, 200, 300, 450, 600, 800, 1000);
        // With the first week's and those of the store levels there is a costume ticket for each cat.
        Add(rows, 309, Cumulative, MiniGameGold, ("金メダル ぜんぶで {0}こ", "Gold medals in all: {0}"),
            [(1, CostumeTicket, 1), (4, CostumeTicket, 1), (10, CostumeTicket, 1), (20, ThreeStarTicket, 1), (40, ThreeStarTicket, 2)]);
        AddLadder(rows, 310, MiniGameBronze, ("銅メダル ぜんぶで {0}こ", "Bronze medals in all: {0}"), Koban, 20, 1, 2, 3, 4);
        AddLadder(rows, 311, MiniGameSilver, ("銀メダル ぜんぶで {0}こ", "Silver medals in all: {0}"), Koban, 20, 1, 2, 4, 10);

        // What the restaurant suggests next; 0 at any time, 1 by day, 2 at night. The next store level is always a goal, down to the last one.
        (int Contents, int When)[] suggestions = [(30101, 0), (10201, 0), (10301, 2), (10401, 0), (30102, 0), (30201, 1), (30103, 0), (30403, 0),
            .. Enumerable.Range(30104, StoreLevels.Top - 4).Select(step => (step, 0))];
        // Ids follow the place in the list, so a suggestion put in the middle renumbers those
        // after it. The range adds 30104 to 30119, the 16 store levels after the three named by
        // hand: with Top at 20 that makes 24 rows.
        for (var i = 0; i < suggestions.Length; i++)
            rows.Add(new NextMissionMaster { Id = i + 1, ContentsId = suggestions[i].Contents, DayNight = suggestions[i].When });
    }

    /// <summary>
    /// Writes one mission with its steps. It needs at least one step, as the mission row points to
    /// the first by number, and no more than 99, as step 100 of mission 201 would get 20200,
    /// outside its own hundred. The text belongs to the mission and not to a step, so one wording
    /// has to suit all scores.
    /// </summary>
    public static void Add(MasterRows rows, int id, MissionCategory list, MissionAchieveType counts, Words text, (int Score, int Item, int Count)[] steps,
        int eventId = 0, string start = "", string end = "")
    {
        rows.Add(new MissionMaster
        {
            Id = id, MissionType = (int)list, EventId = eventId, AchieveType = (int)counts, Description = rows.Text(text), FirstContentsId = id * 100 + 1,
            StartAt = start, EndAt = end,
        });
        // Steps are linked by NextContentsId, and 0 ends the chain. Mission 201 gives 20101 (3
        // days, next 20102) and 20102 (5 days, next 0).
        for (var step = 1; step <= steps.Length; step++)
            rows.Add(new MissionContentsMaster
            {
                Id = id * 100 + step, MissionId = id, NextContentsId = step < steps.Length ? id * 100 + step + 1 : 0,
                ClearScore = steps[step - 1].Score, RewardItemId = steps[step - 1].Item, RewardValue = steps[step - 1].Count,
            });
    }

    /// <summary>
    /// For missions whose reward stays the same: Koban, 20 and the scores 1, 2, 3, 4 become four
    /// steps of 20 koban each. Where the reward changes from step to step, as in 309, Add is called
    /// directly.
    /// </summary>
    static void AddLadder(MasterRows rows, int id, MissionAchieveType counts, Words text, int item, int count, params int[] scores) =>
        Add(rows, id, Cumulative, counts, text, [.. scores.Select(score => (score, item, count))]);
}
