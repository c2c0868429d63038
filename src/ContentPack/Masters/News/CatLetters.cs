/*
 * Writes the weekly letters for the notice board. Letters are numbered by the weeks since
 * EventCalendar.FirstMonday, and the number alone decides the id, the dates, the cat and the
 * pictures, so nothing has to be stored. Around turns the given day into the latest number and has
 * Write make that letter and the one before it. NewsDesk puts both on the board without checking
 * their dates again, so Around has to choose the right ones itself.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Masters.Economy;
using static Hidamari.ContentPack.Masters.News.Block;

namespace Hidamari.ContentPack.Masters.News;

/// <summary>Every Monday another cat of the crew writes to the boss. A letter hangs on the board for two weeks.</summary>
static class CatLetters
{
    /// <summary>
    /// Letters start 7 days apart and hang for 14, so two overlap at a time. Around returns exactly
    /// two for that reason; a longer Shown would need more letters there. Ids count up from
    /// FirstId, which keeps them apart from the festivals, numbered from 10000, and the house
    /// notices 1 and 2.
    /// </summary>
    const int FirstId = 20000, Shown = 14;

    /// <summary>
    /// The position is the cat's number less one, and the picture names are made from that number,
    /// so the order must match the pictures. The length sets the rhythm: with six entries letter 6
    /// starts over with the first cat, with seven it would go to the new one. Adding an entry
    /// therefore also changes the text behind numbers from 6 on, and needs a letter_7 banner and
    /// photo.
    /// </summary>
    static readonly (Words Title, Block[] Body)[] letters =
    [
        (("モモだより：スープの ひみつ", "Momo Writes: The Secret of the Soup"),
        [
            Say("店長へ\nスープの あじは、火かげんで きまります。ぐつぐつ させたら だめ。ことこと、が ちょうどいいんだ。", "Dear boss,\nsoup is all about the flame. Never let it boil. A quiet little bubble now and then, that's the way."),
            Say("こないだ ユズが「ふつうの おゆと なにが ちがうの」って きくから、ひとくち あげました。そしたら おなべの前から うごかなくなって、レジが るすに。",
                "The other day Yuzu asked how it's any different from hot water, so I let her try a spoonful. She wouldn't leave the pot after that, and nobody was at the till."),
            Head("モモの ひとこと", "Momo's Tip"),
            Say("まよったら スープなべを レベルアップしてね。せつびの レベルの 合計で、お店レベルが 上がるよ。", "Can't decide what to level up? Take the soup pots. Your Diner Level counts the levels of all facilities together."),
        ]),
        (("ユズだより：おつりは 3回 かぞえます", "Yuzu Writes: Always Count Three Times"),
        [
            Say("店長さま\nきのうの売上、ぴったり 合いました。3回 かぞえたので まちがいありません。4回めは モモに とめられました。",
                "Dear boss,\nyesterday's takings were correct to the last coin. I counted three times. Momo stopped me before the fourth."),
            Say("売上は「お代」と「いいね × いいね効果」の 合計です。つまり、かざりが ふえるほど、おなじ 一杯でも お店が もうかるのです。わたし、この計算が だいすき。",
                "What we earn is the price of the food plus likes times your Like Bonus. So with more decorations the same bowl of noodles earns more. I do love that sum."),
            Head("ユズの ひとこと", "Yuzu's Tip"),
            Say("プロフィールを ひらくと、いいね効果の うちわけが ぜんぶ 見られます。", "Your profile shows where every point of your Like Bonus comes from."),
            Link(SceneName.Profile, "プロフィールを 見る", "See Your Profile"),
        ]),
        (("クロだより：……よる", "Kuro Writes: ...Night"),
        [
            Say("店長\n……よるは いい。しずか。\nみんなが ねたあと、まどから 月を 見る。", "Boss.\n...I like the night. It's quiet.\nWhen everyone's asleep I look at the moon."),
            Say("ハイが ボールを もってきた。\nしかたないから、あそんでやった。\nたのしかった わけじゃない。……すこし。", "Hai brought a ball.\nSo I played. Had to.\nIt wasn't fun. ...A little."),
            Head("クロの ひとこと", "Kuro's Tip"),
            Say("ブラシは スリッカー。ほかのは いい。……ねこに よって、すきな ブラシが ちがう。", "The slicker brush. No other. ...Every cat likes a different one."),
        ]),
        (("ソラだより：いちばん いい席", "Sora Writes: The Best Seat in the House"),
        [
            Say("店長さんへ\nお客さんに「いちばん いい席は どこ」と きかれました。ぼくは 入口の マットだと おもいます。日が あたるので。", "Dear boss,\na guest asked me for the best seat in the house. I said the mat by the door. It gets the sun."),
            Say("でも お客さんは まどぎわが すきみたいです。お店レベルが 上がると、席も ふえますよ。ぼくの マットは そのままで おねがいします。",
                "Guests seem to prefer the window, though. We get more tables as the Diner Level rises. Please leave my mat where it is."),
            Head("ソラの ひとこと", "Sora's Tip"),
            Say("もちものに 入りきらなかった ごほうびは、プレゼントに とどいています。", "Rewards that didn't fit in your bag are waiting among your presents."),
            Link(SceneName.Present, "プレゼントを 見る", "See Your Presents"),
        ]),
        (("ラテだより：ふわぁ", "Latte Writes: Yaaawn"),
        [
            Say("てんちょう〜\n麺を こねるのと ねるのは、にています。どっちも、やすませると おいしくなります。", "Dear booosss,\nmaking noodles is like sleeping. Both get better if you let them rest."),
            Say("けさ こねながら ねていたら、いつもより なが〜い 麺が できました。お客さんは よろこんでいました。あしたも そうします。", "This morning I fell asleep while kneading and the noodles came out extra looong. The guests loved them. I'll do it again tomorrow."),
            Head("ラテの ひとこと", "Latte's Tip"),
            Say("おるすの あいだも お店は やっています。だから てんちょうも よく ねてね。", "The diner stays open while you're away. So do get enough sleep, boss."),
        ]),
        (("ハイだより：オレが 店長になったら", "Hai Writes: When I'm the Boss"),
        [
            Say("てんちょう！\nオレが 店長になったら、まいにち かけっこ大会を やります。1位は にぼし 10ぴき。2位も にぼし 10ぴき。", "Hey boss!\nWhen I'm the boss we'll have races every day. First prize: ten dried fish. Second prize: ten dried fish."),
            Say("きのう ソラに いったら「すてきですね」って。クロは「うるさい」って いったけど、はしる れんしゅうを してた。オレ 見た。", "I told Sora, who thinks it's a lovely idea. Kuro said to keep it down. But Kuro's been practising. I saw it."),
            Head("ハイの ひとこと", "Hai's Tip"),
            Say("ミニゲームで メダルを とったら、ミッションを 見ろ！ こばんが もらえるぞ！", "Won a medal in a mini-game? Then look at your missions. Koban!"),
            Link(SceneName.MiniGameSelect, "ミニゲームで あそぶ", "Play a Mini-Game"),
        ]),
    ];

    /// <summary>The letters that can be read from this week on until the next.</summary>
    public static IEnumerable<Article> Around(DateOnly week)
    {
        // Whole weeks since the first Monday; the division drops the days after the last Monday.
        // On day 15 this gives 15 / 7 = 2, so letters 1 and 2 are written: one hangs from day 7 to
        // 21, the other from day 14 to 28.
        var latest = (week.DayNumber - EventCalendar.FirstMonday.DayNumber) / 7;
        // In the very first week latest is 0, so the older letter is number -1, dated a week
        // before FirstMonday. The board thus has two letters from the start.
        return [Write(latest - 1), Write(latest)];
    }

    static Article Write(int number)
    {
        // Abs keeps the index valid for number -1, since % keeps the sign in C#. Letter -1 gives 1
        // % 6 + 1 = 2, letter 8 gives 3 and letter 12 gives 1 again.
        var cat = Math.Abs(number) % letters.Length + 1;
        var monday = EventCalendar.FirstMonday.AddDays(7 * number);
        // The photo goes before the text. The banner name gets a suffix for the language when the
        // article is printed, but the photo does not, so one photo serves both languages.
        return new(FirstId + number, 4, EventCalendar.Morning(monday), EventCalendar.Morning(monday.AddDays(Shown)), $"letter_{cat}",
            letters[cat - 1].Title, [Show($"letter_{cat}_photo"), .. letters[cat - 1].Body]);
    }
}
