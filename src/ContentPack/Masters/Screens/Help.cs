using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Screens;

/// <summary>The help pages. Pictures are those that the game has anyway.</summary>
internal static class Help
{
    public const int Coins = 2, Decorations = 3, Costumes = 4, Friendship = 5;
    private const int Diner = 1, FirstMovie = 6, Contact = 7, CopyId = 8;
    private const int FirstOfEvents = 100, FirstEventDecorations = 1000;

    public static void Add(MasterRows rows)
    {
        Page(rows, Diner, ("お店の 一日", "A Day at the Diner"),
            (("ひるは お客さんが やってきます。\n席に すわって、麺を たべて、お代を はらいます。", "By day the guests come in,\nfind a seat, eat and pay."), ""),
            (("10分たつと 閉店です。\n売上と「いいね」が まとめて 入ります。", "After ten minutes the diner closes,\nand you get the day's sales and likes."), ""),
            (("よるは ねこの時間。\nフロアの かざりつけは このあいだに。", "At night it's cat time:\nthe moment to decorate the Main Floor."), ""));
        Page(rows, Coins, ("コインと「いいね」", "Coins and Likes"),
            (("コインは お店の売上です。\nせつびを レベルアップすると、\nいいね効果が 上がります。", "Coins are what the diner earns.\nEach facility level makes\nevery like worth more."),
            Icon(ItemIds.Coin)),
            (("おるすの あいだも お店は ひらいています。\nもどってきたら 売上を 受け取りましょう。", "The diner stays open while you're away.\nCollect your Coins when you come back."), ""));
        Page(rows, Decorations, ("かざりと かざりデッキ", "Decorations and the Deck"),
            (("場所ごとに いちばん いい かざりが\nデッキに 入ります。\nかざっていなくても 大丈夫。", "The best decoration for each place\njoins your deck,\neven when it isn't on display."),
            Icon(ItemIds.Decoration(1083))),
            (("同じ かざりが かさなると 上限突破。\nいいね効果が 上がります。", "A second copy is an upgrade:\nthe decoration counts for more."), ""));
        Page(rows, Costumes, ("いしょう", "Costumes"),
            (("ねこが 着ている いしょうのぶん、\nいいね効果が 上がります。", "What your cats are wearing\nadds to the value of your likes."), Icon(ItemIds.Costume(1, 4))));
        Page(rows, Friendship, ("なかよしレベル", "Friendship Level"),
            (("ブラッシングすると なかよしになります。\nレベルが 上がるたびに ごほうびが あります。", "Brushing makes friends.\nEvery level brings a reward."), Icon(ItemIds.Brush(1))),
            (("ねこには おきにいりの ブラシと\nおきにいりの 場所が あります。", "Every cat has a favourite brush\nand favourite spots."), ""));

        Entry(rows, FirstMovie, ("はじめての ガイド", "Beginner's Guide"), HelpContentType.PlayTutorialMovie);
        rows.Add(new HelpTutorialMovieMaster { Id = FirstMovie, TutorialMovieId = Tutorial.BeginnerMovie });
        Entry(rows, Contact, ("お問い合わせ", "Contact Us"), HelpContentType.ContactUs);
        Entry(rows, CopyId, ("プレイヤーIDを コピー", "Copy Player ID"), HelpContentType.CopyId);

        foreach (var festival in Festivals.All)
        {
            var (id, name, point, _) = festival;
            Page(rows, FirstOfEvents + id, ($"{name.Ja}の あそびかた", $"How the {name.En} Works"), id, 0,
                ((($"イベントの ミッションで「{point.Ja}」を あつめると、\nミッションパスが すすみます。", $"Event missions bring {point.En}\nand move your Mission Pass along."),
                    Icon(ItemIds.EventPoint(id)))));
            Page(rows, FirstEventDecorations + id, ("イベントの かざり", "Event Decorations"), id, FirstOfEvents + id,
                ((("このかざりを もっていると、\nイベントの「いいね」が ふえます。", "While you own these decorations,\nevent likes count for more."), "")));
        }
    }

    private static string Icon(int item) => $"Images/Items/{item}";

    private static void Page(MasterRows rows, int id, Words title, params (Words Text, string Picture)[] blocks) => Page(rows, id, title, 0, 0, blocks);

    private static void Page(MasterRows rows, int id, Words title, int eventId, int parent, params (Words Text, string Picture)[] blocks)
    {
        Entry(rows, id, title, HelpContentType.Help, eventId, parent);
        for (var i = 0; i < blocks.Length; i++)
            rows.Add(new HelpContentMaster { Id = id * 10 + i + 1, HelpId = id, Text = rows.Text(blocks[i].Text), ImagePath = blocks[i].Picture });
    }

    private static void Entry(MasterRows rows, int id, Words title, HelpContentType kind, int eventId = 0, int parent = 0) =>
        rows.Add(new HelpMaster { Id = id, EventId = eventId, ParentHelpId = parent, Text = rows.Text(title), ContentType = (int)kind, StartAt = "", EndAt = "" });
}
