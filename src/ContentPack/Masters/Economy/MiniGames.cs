/*
 * Writes the mini-games and their medals from one table of names, texts and scores. The short Add
 * opens each game once for every day, with its kind as its id; Festivals calls the longer one with
 * its own ids and dates, and gets the same texts and medal scores.
 */
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Four small games, each open every day and some once more during events.</summary>
static class MiniGames
{
    /// <summary>
    /// The place in the list is the MiniGameType less one, so the order must follow that enum.
    /// Scores rise from medal 1 to medal 3.
    /// </summary>
    static readonly (Words Name, Words About, int[] MedalScores)[] games =
    [
        (("なかよしパズル", "Cosy Jigsaw"), ("ピースを 上へ ひいて はめよう。\n早く できるほど 高得点！", "Pull the pieces up and into place.\nThe quicker, the higher the score."), [480, 1200, 1500]),
        (("おとどけダッシュ", "Delivery Run"), ("スープを こぼさず はしれ！\nじゃまものは ジャンプで こえよう。", "Don't spill the soup! Press Jump\nwhen something is in the way."), [300, 700, 1200]),
        (("せいろタワー", "Steamer Tower"), ("よこから くる せいろに、\nジャンプで とびのろう。", "Steamers slide in from the side.\nJump, and land on top of them."), [8, 16, 30]),
        (("あつあつクッキング", "Piping Hot Cooking"), ("しるしが かさなったら タップ！\nぴったりなほど 高得点。", "Tap when the marks line up.\nSpot on scores highest."), [120, 200, 270]),
    ];

    public static void Add(MasterRows rows)
    {
        for (var kind = 1; kind <= games.Length; kind++) Add(rows, kind, (MiniGameType)kind);
    }

    /// <summary>
    /// Priorities fall from 40 for the first kind to 10 for the fourth; a sixth kind would go below
    /// 0, which a byte can't hold.
    /// </summary>
    public static void Add(MasterRows rows, int id, MiniGameType kind, int eventId = 0, string start = "", string end = "")
    {
        var (name, about, scores) = games[(int)kind - 1];
        rows.Add(new MiniGameMaster
        {
            Id = id, GameType = (int)kind, EventId = eventId, Name = rows.Text(name), Description = rows.Text(about), IconPath = $"Images/MiniGame/icon_{(int)kind}",
            StartAt = start, EndAt = end, Priority = (byte)(50 - 10 * (int)kind),
        });
        // Game 2 gets the medals 21 to 23, and festival game 112 gets 1121 to 1123. The icon path
        // isn't interpolated, so its {0} is stored as it stands.
        for (var medal = 1; medal <= scores.Length; medal++)
            rows.Add(new MiniGameMedalMaster { Id = id * 10 + medal, MiniGameId = id, MedalType = (byte)medal, IconImagePath = "Images/MiniGame/medal_{0}",
                Score = scores[medal - 1] });
    }
}
