/*
 * Holds the notices that do not depend on the week. Their dates are fixed text and they end at
 * EventCalendar.Forever, while festivals and letters get theirs from the calendar. NewsDesk adds
 * them after the others and does not filter them by date, so an entry here is on the board of
 * every week it is asked for.
 */
using Hidamari.Client.Screens.Navigation;
using static Hidamari.ContentPack.Masters.News.Block;

namespace Hidamari.ContentPack.Masters.News;

/// <summary>What stays on the board: a welcome, and what is new in the diner.</summary>
static class HouseNews
{
    /// <summary>
    /// Builds new articles at each call; NewsDesk keeps the list it makes from them. Ids are given
    /// by hand and must stay unique and below the festivals' 10000. Figures in the text, such as 10
    /// minutes, 40 Koban or 100 points, are plain words that do not follow the master rows, so a
    /// change of balance or prices has to be repeated here in both languages.
    /// </summary>
    public static IEnumerable<Article> All =>
    [
        new(1, 4, "2026/01/05 06:00:00", EventCalendar.Forever, "welcome", ("ひだまり食堂へ ようこそ", "Welcome to Hidamari Diner"),
        [
            Say("この お店の 店長は、あなたです。\nねこたちが お店を まわします。あなたは のんびり ながめて、ときどき 手を かしてください。\nモモから ひとこと：あいことばは「MOMO」。ないしょだよ。",
                "You are the boss here.\nThe cats run the diner. You can sit back and watch, and lend a paw now and then.\nMomo whispers: the secret word is MOMO. Keep it to yourself!"),
            Show("welcome_noon"),
            Head("ひるは 10分の 営業", "Ten Minutes of Business"),
            Say("お客さんの 頭の上に「いいね」が うかんだら タップ。そのぶん 売上が ふえて、よるに まとめて とどきます。",
                "When a thumb pops up over a guest, tap it. Likes add Coins to your sales, and it all arrives when night falls."),
            Head("よるは 10分の ねこの時間", "Ten Minutes of Cat Time"),
            Say("お客さんが 帰ったら、フロアの かざりつけが できます。ねこたちが 何をしているかも 見てみてください。", "Once the guests have gone home you can decorate the Main Floor. Do watch what the cats get up to."),
            Link(SceneName.DecoEdit, "お店を かざる", "Decorate the Diner"),
            Head("おるすの あいだも 大丈夫", "Don't Worry When You're Away"),
            Say("お店は ひとりでに つづきます。もどってきたら、たまった売上を 受け取ってくださいね。", "The diner carries on without you. Your sales will be waiting when you come back."),
            Link(SceneName.Help, "くわしい あそびかた", "How Everything Works"),
        ]),
        new(2, 2, "2026/03/23 12:00:00", EventCalendar.Forever, "exchange", ("ショップが ひらきました", "The Shops Are Open"),
        [
            Say("あつめた こばんや 券が、ようやく つかえます。ソラが いっしょうけんめい 棚を ならべました。", "Your Koban and tickets finally have somewhere to go. Sora spent all week arranging the shelves."),
            Show("exchange_front"),
            Head("何と 交換できるの？", "What Can I Get?"),
            Say("・いしょう：こばん 40枚から まつりの はっぴ\n・ブラシ：ねこには それぞれ おきにいりが あります\n・かざり：あまった ぶんは 券に なり、ほしい かざりと 交換できます\n・ガチャポイント：100ポイントで ★3を ひとつ",
                "- Costumes: a Festival Happi from 40 Koban\n- Brushes: every cat has a favourite\n- Decorations: spare ones turn into tickets\n- Gacha Points: 100 of them buy any ★3"),
            Link(SceneName.Shop, "ショップへ 行く", "Go to the Shop"),
        ]),
    ];
}
