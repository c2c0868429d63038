/*
 * Turns a festival and the calendar into its notice. The words written for that festival alone, a
 * title, an opening and a closing boast, are looked up by its id and set into a frame that all
 * festivals share. NewsDesk calls About for every festival and only then drops those whose dates
 * are not near its week, so a festival needs its words and pictures even when it is far off.
 */
using Hidamari.Client.Screens.Navigation;
using Hidamari.ContentPack.Masters.Economy;
using static Hidamari.ContentPack.Masters.News.Block;

namespace Hidamari.ContentPack.Masters.News;

/// <summary>Invites to a festival as soon as it begins.</summary>
static class FestivalNews
{
    /// <summary>
    /// Keyed by the festival's id, which also names the pictures. A festival without an entry makes
    /// the lookup in About throw, and with it the whole notice board fails, whatever the week.
    /// </summary>
    static readonly Dictionary<int, (Words Title, Words Opening, Words Pride)> words = new()
    {
        [1] = (("あかりまつりが はじまりました", "The Lantern Festival Begins"),
            ("日が くれると、広場に ちょうちんが ともります。\nモモは ひるまから はちまきを しめて 待っています。",
                "At dusk the lanterns come on all over the square.\nMomo has been wearing the festival headband since noon."),
            ("ちょうちんの木を かざると、お店の中まで まつりの夜になります。", "Put up the lantern tree, and the festival comes right into your diner.")),
        [2] = (("はなみの会へ どうぞ", "You're Invited to a Blossom Picnic"),
            ("さくらが 満開です。\nラテは もう 木の下で ねています。花より おひるね。", "The cherry trees are in full bloom.\nLatte is already asleep under one of them."),
            ("さくらの かざりは、花びらが 床に おちても おそうじ いらず。", "Blossom decorations never need sweeping up.")),
        [3] = (("ほしまつりの 夜です", "It's the Star Festival"),
            ("ささに ねがいごとを むすびましょう。\nクロの たんざくは うらがえし。だれにも ひみつ だそうです。", "Tie your wishes to the bamboo.\nKuro hung theirs back to front. It's a secret, apparently."),
            ("ささかざりの そばの席は、いつも いちばんに うまります。", "The table next to the wishing bamboo is always the first to go.")),
        [4] = (("ゆきみ市が たちました", "The Snow Market Is Open"),
            ("ひと晩で 広場が まっ白。\nハイは ゆきだるまに「店長」と 名前を つけました。", "The square turned white overnight.\nHai built a snowman and named it Boss."),
            ("かまくらの中は ふしぎと あたたか。スープも さめません。", "It's surprisingly warm in a snow hut. Even the soup stays hot.")),
    };

    public static Article About(Festivals.Festival festival, EventCalendar events)
    {
        var (id, name, point, _) = festival;
        // NewsDesk compares these as plain text to find the festivals near its week, so they must
        // have the same form as EventCalendar.Morning gives, one that sorts by time. The end comes
        // from the same Days that the text below names, so the two cannot drift apart.
        var (start, end) = (events.Noon(id, 0), events.Noon(id, EventCalendar.Days));
        var (title, opening, pride) = words[id];
        // The id is built from the calendar's run and not from the festival's own id: run 12 would
        // give 10012. Runs have to stay well below 10000, where the ids of the cats' letters lie.
        // Genre 1 marks an event.
        return new(10000 + events.Run(id), 1, start, end, $"festival_{id}", title,
        [
            new(opening),
            Show($"festival_{id}_square"),
            Head("開催期間", "When"),
            // The head shows its date in the reader's own time; a second one would be in Japan's.
            Say($"上の 日時から {EventCalendar.Days}日間。のこり時間は イベントの 画面に 出ています。", $"{EventCalendar.Days} days, from the time at the top. The event screen counts what is left."),
            Head("イベントの たのしみかた", "Three Things to Do"),
            Say($"1. お店に うかぶ イベントの「いいね」を タップ。まつりこばんが もらえます。\n2. まつりこばんは 屋台で かざりや 券と 交換できます。\n3. イベントの ミッションで「{point.Ja}」を あつめると、ごほうびが つぎつぎに とどきます。",
                $"1. Tap the event likes that float up in your diner. Each one brings a Festival Koban.\n2. Trade them for decorations and tickets at the stall.\n3. Event missions bring {point.En}, and those bring one reward after another."),
            new(pride),
            Link(SceneName.MainFieldScene, "お店で「いいね」を さがす", "Look for Likes in Your Diner"),
            Head("イベントが おわったら", "When It's Over"),
            Say($"{name.Ja}の 屋台は、イベントと いっしょに しまります。交換は お早めに。受け取っていない ごほうびは プレゼントに とどきます。のこった まつりこばんは、つぎの イベントでも つかえます。",
                "The stall closes with the event, so trade in time. Rewards you haven't collected come to your presents. Any Festival Koban you have left keep for the next one."),
        ]);
    }
}
