using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Economy;

/// <summary>Four small games, each open every day and some once more during events.</summary>
static class MiniGames
{
    static readonly (Words Name, Words About, int[] MedalScores)[] games =
    [
        (("なかよしパズル", "Friendly Puzzle"), ("ピースを はめて 絵を つくろう。", "Put the pieces together."), [480, 1200, 1500]),
        (("おとどけダッシュ", "Delivery Dash"), ("スープを こぼさず はしれ！", "Run, and don't spill the soup!"), [300, 700, 1200]),
        (("せいろタワー", "Steamer Tower"), ("ジャンプで せいろを つみあげよう。", "Jump from steamer to steamer."), [8, 16, 30]),
        (("あつあつクッキング", "Piping Hot Cooking"), ("タイミングよく しあげよう。", "Finish each bowl at the right moment."), [120, 200, 270]),
    ];

    public static void Add(MasterRows rows)
    {
        for (var kind = 1; kind <= games.Length; kind++) Add(rows, kind, (MiniGameType)kind);
    }

    public static void Add(MasterRows rows, int id, MiniGameType kind, int eventId = 0, string start = "", string end = "")
    {
        var (name, about, scores) = games[(int)kind - 1];
        rows.Add(new MiniGameMaster
        {
            Id = id, GameType = (int)kind, EventId = eventId, Name = rows.Text(name), Description = rows.Text(about), IconPath = $"Images/MiniGame/icon_{(int)kind}",
            StartAt = start, EndAt = end, Priority = (byte)(50 - 10 * (int)kind),
        });
        for (var medal = 1; medal <= scores.Length; medal++)
            rows.Add(new MiniGameMedalMaster { Id = id * 10 + medal, MiniGameId = id, MedalType = (byte)medal, IconImagePath = "Images/MiniGame/medal_{0}",
                Score = scores[medal - 1] });
    }
}
