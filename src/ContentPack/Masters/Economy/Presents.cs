/*
 * Writes the texts that go with presents, the cats' greetings and the two cards of daily gifts.
 * Add first numbers the texts and greetings by their place in the arrays, then calls AddBonus for
 * each card, whose rows point back to those numbers. So the order of both arrays is part of the
 * data: moving an entry changes what a present says or which cat speaks.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.ContentPack.Masters.Economy.ItemIds;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Why a present comes, and the daily gifts: seven that repeat, seven for a new player's first week.</summary>
static class Presents
{
    /// <summary>
    /// These are places in the reasons below, counted from 1: the second is the Daily Gift, the
    /// third Your First Week. They have to move along with the list.
    /// </summary>
    const int DailyGift = 2, FirstWeek = 3;

    static readonly (Words Title, Words Text)[] reasons =
    [
        (("ようこそ！", "Welcome!"), ("はじめての プレゼントです。", "A little something to start with.")),
        (("ログインボーナス", "Daily Gift"), ("来てくれて ありがとう！", "Thank you for coming by!")),
        (("はじめての1週間", "Your First Week"), ("まいにち ごほうびが あります。", "A present on each of the first seven days.")),
        (("ミッション達成", "Mission Complete"), ("持ちきれなかった ごほうびです。", "A reward that didn't fit in your bag.")),
        (("ランキングの ごほうび", "Ranking Reward"), ("イベント おつかれさまでした！", "Well done at the event!")),
        (("ごほうびの おとどけ", "Reward Delivery"), ("受け取っていなかった ごほうびです。", "A reward you hadn't collected yet.")),
    ];

    /// <summary>
    /// One for each cat, in the order of the cats' numbers. AddBonus uses a cat's number as the id
    /// of its greeting, so a new cat needs a line here too.
    /// </summary>
    static readonly Words[] greetings =
    [
        ("きょうも おいしく いくよ！", "Let's cook up a good day!"), ("来てくれて うれしいな", "So glad you came!"), ("……まってた", "...I was waiting."),
        ("きょうも のんびり いこうね", "Take your time today."), ("ふわぁ……おきてるよ〜", "Yaaawn... I'm awake!"), ("おそいぞ、てんちょう！", "You're late, boss!"),
    ];

    public static void Add(MasterRows rows)
    {
        for (var id = 1; id <= reasons.Length; id++)
            rows.Add(new PresentTextMaster { Id = id, TitleText = rows.Text(reasons[id - 1].Title), DescriptionText = rows.Text(reasons[id - 1].Text) });
        // The recording is found by the cat's number in three digits: cat 3 has voice_chara003.
        for (var cat = 1; cat <= greetings.Length; cat++)
            rows.Add(new LoginBonusSheetVoiceMaster
            {
                Id = cat, Text = rows.Text(greetings[cat - 1]), CueSheetName = $"LoginBonus/voice_chara{cat:000}_loginBonus", CueName = "reward", LipSyncCount = 3,
            });
        AddBonus(rows, 1, DailyGift, repeats: true,
            [(Gem, 50), (BrushingTicket, 2), (Gem, 70), (GachaTicket, 3), (Koban, 15), (Gem, 100), (SparklingGem, 50)]);
        AddBonus(rows, 2, FirstWeek, repeats: false,
            [(Gem, 300), (GachaTicket, 3), (Gem, 300), (BrushingTicket, 5), (CostumeTicket, 1), (GachaTicket, 5), (Decoration(1083), 1)]);
    }

    /// <param name="days">One gift each: the card shows no second one.</param>
    static void AddBonus(MasterRows rows, int bonus, int reason, bool repeats, (int Item, int Count)[] days)
    {
        rows.Add(new LoginBonusMaster
        {
            Id = bonus, PresentTextId = reason, LogoId = bonus, IsLoop = repeats, ViewableCharacterPos = (int)LoginBonusCharacterPositionType.Left, StartAt = "",
            EndAt = "",
        });
        // The place in the array is the day, so seven gifts make a card of seven days.
        for (var day = 1; day <= days.Length; day++)
        {
            // The cats take turns, and the second card begins one cat later. With six cats, card 1
            // shows cat 1 on day 1 and again on day 7; card 2 begins with cat 2 and comes to cat 1
            // on day 6.
            var cat = (day + bonus - 2) % Cats.All.Count + 1;
            // Day 7 of card 1 is 170 and day 1 of card 2 is 210. A card can have ten days at most,
            // as an eleventh on card 1 would also be 210.
            rows.Add(new LoginBonusSheetMaster
            {
                Id = bonus * 100 + day * 10, LoginBonusId = bonus, Day = (byte)day, RigResourceId = Cat(cat), LoginBonusSheetVoiceId = cat, BackgroundId = 1,
                ItemId = days[day - 1].Item, Value = days[day - 1].Count,
            });
        }
    }
}
