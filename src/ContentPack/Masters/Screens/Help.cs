/*
 * Builds the tree of help entries. Add writes chapters, pages that stand alone, entries that have
 * no page, and three pages for each festival. All of them end in Entry, which writes one
 * HelpMaster row with its parent; Page calls it and then adds one HelpContentMaster row for each
 * block. Entry ids are given by hand and tie the rows together, so each must be unique, and the
 * ids of the contents are computed from them. Some numbers in the texts come from Balance.Rules.
 */
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Screens;

/// <summary>
/// The help pages: chapters, their pages, and what each page shows from top to bottom. A block is a picture or a text, never both.
/// </summary>
static class Help
{
    /// <summary>
    /// GameSettings passes ids from this line on as settings, so a number changed here reaches them
    /// too. A page inside a chapter begins with the chapter's id: CoinUses, 21, lies under Coins,
    /// 2.
    /// </summary>
    public const int Coins = 2, Decorations = 3, Costumes = 4, Friendship = 5, CoinUses = 21;
    /// <summary>
    /// These share one set of numbers with the constants above: 1 to 9 are the fixed entries at the
    /// top, and the pages inside chapters start at 11.
    /// </summary>
    const int Diner = 1, MoreToDo = 6, FirstMovie = 7, Contact = 8, CopyId = 9;
    const int Top = 0;
    /// <summary>
    /// Each is added to a festival's id, so festival 3 gets the pages 103, 203 and 1003. Festival
    /// ids must stay below 100, or the first range runs into the second.
    /// </summary>
    const int FirstOfEvents = 100, FirstRankings = 200, FirstEventDecorations = 1000;

    /// <summary>
    /// A day and a night of ten minutes each make 20 minutes of real time. The product comes first,
    /// and the division drops the remainder: 72 days would give 1440 / 60 = 24 hours, and 73 days
    /// 24 as well.
    /// </summary>
    static readonly int awayHours = Balance.Rules.AwayMaxDays * 20 / 60;

    /// <summary>
    /// Shown on pages 12 and 21, so a change of wording reaches both.
    /// </summary>
    static readonly Block salesOfToday =
        ("ひるのあいだ 左上に 出ているのは\nきょうの売上です。つかえるのは 閉店してから。", "What you see at the top left by day\nare today's sales. You can spend them after closing.");

    public static void Add(MasterRows rows)
    {
        AddDiner(rows);
        AddCoins(rows);
        AddDecorations(rows);
        // Needs no Entry call before it: the page is itself the entry at the top, under the id
        // that the settings refer to.
        Page(rows, Costumes, ("いしょう", "Costumes"), Top, Picture("costumes"),
            ("ねこが 着ている いしょうのぶん、\nいいね効果が 上がります。", "What your cats are wearing\nadds to the value of your likes."),
            ("いしょうは ショップで 交換できます。\nねこと なかよくなると もらえることも あります。", "Trade for costumes in the shop,\nor get them as presents from your best friends."));
        Page(rows, Friendship, ("なかよしレベル", "Friendship Level"), Top, Picture("friendship"),
            ("ブラッシングすると なかよしになります。\nレベルが 上がるたびに ごほうびが あります。", "Brushing makes friends.\nEvery level brings a reward."),
            ("ねこには おきにいりの ブラシと\nおきにいりの 場所が あります。", "Every cat has a favourite brush\nand favourite spots."));
        AddMore(rows);

        // This entry, Contact and CopyId get no content rows; their content type alone tells the
        // game what they are.
        Entry(rows, FirstMovie, ("はじめての ガイド", "Beginner's Guide"), HelpContentType.PlayTutorialMovie);
        // Repeats the id of the entry above and points to a movie row that Tutorial.Add writes, so
        // the two must be kept in step.
        rows.Add(new HelpTutorialMovieMaster { Id = FirstMovie, TutorialMovieId = Tutorial.BeginnerMovie });
        Entry(rows, Contact, ("お問い合わせ", "Contact Us"), HelpContentType.ContactUs);
        Entry(rows, CopyId, ("プレイヤーIDを コピー", "Copy Player ID"), HelpContentType.CopyId);
        foreach (var festival in Festivals.All) AddFestival(rows, festival);
    }

    static void AddDiner(MasterRows rows)
    {
        Entry(rows, Diner, ("お店の 一日", "A Day at the Diner"), HelpContentType.Help);
        Page(rows, 11, ("ひると よる", "Day and Night"), Diner, Picture("day"),
            ("ひるは お客さんが やってきます。\n席に すわって、麺を たべて、お代を はらいます。", "By day the guests come in,\nfind a seat, eat and pay."), Picture("night"),
            ("10分たつと 閉店して、ねこの時間に なります。\nつぎの開店まで 10分、ねこたちは のんびりです。",
                "After ten minutes the diner closes.\nThen it's cat time, until the doors open again\nten minutes later."));
        Page(rows, 12, ("売上は いつ 入る？", "When Do I Get the Day's Coins?"), Diner, Picture("sales"),
            ("閉店すると、その日の売上と「いいね」が\nまとめて コインになります。", "When the diner closes, the day's sales and likes\nturn into Coins, all at once."),
            salesOfToday);
        Page(rows, 13, ("おるすの あいだ", "While You're Away"), Diner, Picture("absence"),
            ($"お店を はなれていても、ねこたちが\n{awayHours}時間ぶんまで 売上を ためておきます。\nもどってきたら 受け取りましょう。",
                $"The cats run the diner without you\nand save up to {awayHours} hours of sales.\nCollect your Coins when you come back."));
        Page(rows, 14, ("お客さんの「いいね」", "Thumbs-Up from Your Guests"), Diner, Picture("likes"),
            ("ごきげんな お客さんの上に「いいね」が 出ます。\nタップすると、その日の「いいね」が ふえます。", "Happy guests give a thumbs-up.\nTap it, and the day brings more likes."));
        Page(rows, 15, ("青い ふきだしは なに？", "What Are the Blue Bubbles?"), Diner, Picture("festival"),
            ("イベントの「いいね」です。タップすると\n「まつりこばん」と ランキングのポイントが\nもらえます。", "They are event likes. Each one you tap\nbrings a Festival Koban and points\nfor the event's ranking."),
            ($"イベントのあいだ、ひるも よるも 出てきます。\n1日に {Balance.Rules.EventSignsPerDay}こまでです。", $"While an event is on, they appear day and night,\nup to {Balance.Rules.EventSignsPerDay} each day."));
        Page(rows, 16, ("「ついていく」って？", "What Does \"Follow\" Do?"), Diner, Picture("follow"),
            ("「キャラ」で ねこを えらんで「ついていく」を\nおすと、その子を ずっと 見ていられます。", "Open \"Cats\", choose one and press \"Follow\":\nnow you stay with that cat wherever it goes."),
            ("フロアを うごかすと もとに もどります。", "Move the floor to look around again."));
    }

    static void AddCoins(MasterRows rows)
    {
        Entry(rows, Coins, ("コインと「いいね」", "Coins and Likes"), HelpContentType.Help);
        // Can be reached in two ways: as a page of this chapter, and by the id that GameSettings
        // stores under header_coin_help_id.
        Page(rows, CoinUses, ("コインの つかいみち", "What Coins Are For"), Coins, Picture("sales"),
            ("コインは お店の売上です。\nせつびの レベルアップと、コインガチャに\nつかえます。", "Coins are what the diner earns.\nSpend them on facility levels\nand on the Coin Gacha."), salesOfToday);
        Page(rows, 22, ("いいね効果", "The Like Bonus"), Coins, Picture("likes"),
            ("売上に、「いいね」の数 × いいね効果を たすと、\nその日の コインになります。", "Each like is worth as many Coins\nas your Like Bonus says."),
            ("いいね効果は、せつび、かざり、いしょうで\n上がります。", "Facilities, decorations and costumes\nall add to the bonus."));
        Page(rows, 23, ("お店レベル", "Diner Level"), Coins, Picture("day"),
            ("せつびを レベルアップしていくと、\nお店レベルも 上がります。どれを 上げても 大丈夫。", "Keep levelling up your facilities,\nand the Diner Level rises too.\nIt doesn't matter which ones."),
            ("席や 料理、なかまが ふえます。", "It brings new seats, new dishes\nand new friends."));
    }

    static void AddDecorations(MasterRows rows)
    {
        Entry(rows, Decorations, ("かざり", "Decorations"), HelpContentType.Help);
        Page(rows, 31, ("かざりデッキ", "The Decoration Deck"), Decorations, Picture("decorations"),
            ("場所ごとに いちばん いい かざりが\nデッキに 入ります。かざっていなくても 大丈夫。", "The best decoration for each place\njoins your deck, even when it isn't on display."));
        Page(rows, 32, ("上限突破", "Upgrades"), Decorations, Picture("gacha"),
            ("同じ かざりが かさなると 上限突破。\nいいね効果が 上がります。", "A second copy is an upgrade:\nthe decoration counts for more."),
            ("MAXに なったあとは、\nショップで つかえる 券に かわります。", "Once it is at MAX, further copies\nturn into tickets for the shop."));
        Page(rows, 33, ("部屋の かざりつけ", "Decorating the Rooms"), Decorations, Picture("night"),
            ("フロアと 製麺室は よるに、\nほかの部屋は ひるに かざりつけ できます。", "The Main Floor and the Noodle Room\ncan be changed at night, all other rooms by day."));
    }

    static void AddMore(MasterRows rows)
    {
        Entry(rows, MoreToDo, ("ガチャと ミニゲーム", "Gacha and Mini-Games"), HelpContentType.Help);
        Page(rows, 61, ("ガチャ", "Gacha"), MoreToDo, Picture("gacha"),
            ("ガチャからは かざりが 出てきます。\n1日1回は 無料です。", "The gacha is full of decorations.\nOne draw a day is free."),
            ("「いつもの」と イベントの ガチャでは ポイントも\nたまります。ショップで かざりと 交換しましょう。", "Everyday and event draws also bring\nGacha Points. Trade them in the shop\nfor the decoration you are hoping for."));
        Page(rows, 62, ("ミニゲーム", "Mini-Games"), MoreToDo, Picture("games"),
            ("メダルは、スコアで きまります。\n月曜日に 新しい週が はじまると、\nまた いちから あつめられます。", "Your score decides which medal you win.\nEvery Monday a new week begins,\nand you can win them all again."));
    }

    /// <summary>
    /// Writes three pages for one festival, all at the top and marked with its id as EventId, which
    /// the other entries leave at 0. The festival's name and its points are used on the first page
    /// only.
    /// </summary>
    static void AddFestival(MasterRows rows, Festivals.Festival festival)
    {
        var (id, name, point, _) = festival;
        Page(rows, FirstOfEvents + id, ($"{name.Ja}の あそびかた", $"How the {name.En} Works"), Top, id, Picture("festival"),
            ("青い ふきだしは イベントの「いいね」。\nタップすると ランキングの順位が 上がります。", "The blue bubbles are event likes.\nTap them to climb the ranking."),
            ($"イベントの ミッションで「{point.Ja}」を あつめると、\nミッションパスが すすみます。\nのこった ごほうびは プレゼントに とどきます。", $"Event missions bring {point.En}\nand move your Mission Pass along.\nThe rest comes to your presents."),
            ("「まつりこばん」は 屋台で 交換しましょう。\nのこりは つぎのイベントでも つかえます。", "Trade your Festival Koban at the stall.\nWhat is left keeps for the next event."));
        // The points in the text are read from the balance rules, so the page follows a change
        // made there.
        Page(rows, FirstRankings + id, ("ランキング", "The Ranking"), Top, id, Picture("ranking"),
            ($"イベントの「いいね」を タップするたびに、\nランキングの ポイントが {Balance.Rules.EventSignPoint} ふえます。\nボーナスかざりが あると もっと ふえます。",
                $"Each event like brings {Balance.Rules.EventSignPoint} ranking points,\nand more with bonus decorations."),
            ("イベントが おわったら、1時間 集計します。\nそのあと ごほうびが プレゼントに とどきます。", "After the event we count for an hour.\nThen the reward for your rank arrives\namong your presents."),
            ("順位を きそう 相手は、この町の お店です。\nゲームの中の お店で、ほかの人では ありません。\nのんびり 楽しんでくださいね。",
                "Your rivals are the other diners in town.\nThey are part of the game, not real people,\nso take your time and enjoy the event."));
        Page(rows, FirstEventDecorations + id, ("ボーナスかざり", "Bonus Decorations"), Top, id, Picture("decorations"),
            ("このかざりを もっていると、\nイベントの「いいね」の ポイントが ふえます。", "While you own these decorations,\nevent likes count for more."));
    }

    /// <summary>
    /// Leaves both texts empty, which keeps to the rule that a block is one or the other; a text
    /// block in turn has an empty Image.
    /// </summary>
    static Block Picture(string name) => new("", "", $"Images/Help/{name}");

    /// <summary>
    /// Chosen when blocks follow the chapter; a number in that place selects the overload that
    /// takes an event. The 0 passed on means no event.
    /// </summary>
    static void Page(MasterRows rows, int id, Words title, int chapter, params Block[] blocks) => Page(rows, id, title, chapter, 0, blocks);

    static void Page(MasterRows rows, int id, Words title, int chapter, int eventId, params Block[] blocks)
    {
        Entry(rows, id, title, HelpContentType.Help, chapter, eventId);
        // Numbers the blocks from 1 behind the page's id, from top to bottom: the four blocks of
        // page 11 become 111 to 114. A page can hold ten at most, since an eleventh on page 11
        // would get 121, which is the first block of page 12.
        for (var i = 0; i < blocks.Length; i++)
            rows.Add(new HelpContentMaster { Id = id * 10 + i + 1, HelpId = id, Text = rows.Text((blocks[i].Ja, blocks[i].En)), ImagePath = blocks[i].Image });
    }

    /// <summary>
    /// HelpMaster rows are made only here. The defaults give an entry at the top that belongs to no
    /// event, which is what the chapters need.
    /// </summary>
    static void Entry(MasterRows rows, int id, Words title, HelpContentType kind, int chapter = Top, int eventId = 0) =>
        rows.Add(new HelpMaster { Id = id, EventId = eventId, ParentHelpId = chapter, Text = rows.Text(title), ContentType = (int)kind, StartAt = "", EndAt = "" });

    /// <summary>A text in both languages, or a picture.</summary>
    sealed record Block(string Ja, string En, string Image = "")
    {
        /// <summary>
        /// Lets the pages list plain pairs of Japanese and English beside Picture calls; Image then
        /// keeps its empty default.
        /// </summary>
        public static implicit operator Block((string Ja, string En) text) => new(text.Ja, text.En);
    }
}
