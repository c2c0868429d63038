/*
 * Lays out parts of the interface kit at fixed places, so that their looks can be compared in one
 * picture. KitExhibit opens an empty screen and hands it to Fill, which each subclass overrides;
 * In picks the words for the current language. ButtonsExhibit sends its buttons through Row to get
 * three states of each, while ControlsExhibit gathers tabs, switches, boxes, bubbles and lists,
 * with SampleCell as the row of its long list.
 */
using Hidamari.Client.Ui.Dropdowns;
using Hidamari.Client.Ui.Kit;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Engine.Ui.Scrolling;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery;

/// <summary>Parts of the interface on a plain wall.</summary>
abstract class KitExhibit(string name) : IExhibit
{
    /// <summary>
    /// The shared beginning lets "kit" choose all of these at once, since exhibits are looked up by
    /// the beginning of their names.
    /// </summary>
    public string Name => $"kit-{name}";
    public virtual double Seconds => 1;

    public async Task BuildAsync(GameHost host) => Fill(await EmptyScreen.OpenWithAsync(host.World));

    protected abstract void Fill(SceneObject screen);

    protected string In(string japanese, string english) => AppFacts.IsJapanese ? japanese : english;
}

/// <summary>Every button of the interface: as it is, under a finger, switched off.</summary>
sealed class ButtonsExhibit() : KitExhibit("buttons")
{
    protected override void Fill(SceneObject screen)
    {
        // The four looks start at 90, 320, 550 and 780, each with its smaller button 120 further
        // down. The last of those is at 900, which leaves room before the priced buttons at 1030.
        var y = 90f;
        foreach (var look in new[] { ButtonLook.Teal, ButtonLook.Coral, ButtonLook.Mustard, ButtonLook.Paper })
        {
            // Row calls the function once for each state, so it has to make a new button each
            // time; here they stand at 190, 540 and 890.
            Row(screen, y, i => new TextButton(In("受け取る", "Collect"), look, Place.TopLeft(190 + i * 350, y, 320, 108)));
            Row(screen, y + 120, i => new TextButton(In("交換する", "Exchange"), look, Place.TopLeft(190 + i * 350, y + 120, 250, 72)));
            y += 230;
        }
        screen.Add(new TextButton(In("交換する", "Exchange"), ButtonLook.Coral, Place.Top(-250, 1030, 480, 108)) { Price = (Sprites.Gem, "150") });
        // The fullest case: a long caption, a price and an icon in the same space that its
        // neighbour has for a short caption and a price.
        screen.Add(new TextButton("Exchange everything", ButtonLook.Teal, Place.Top(270, 1030, 480, 108)) { Price = (Sprites.Coin, "1,250"), Icon = Sprites.Gift });
        string[] round = [Sprites.Back, Sprites.Close, Sprites.Pause, Sprites.Help, Sprites.Previous, Sprites.Next, Sprites.Plus, Sprites.Minus, Sprites.Edit, Sprites.SmallHelp];
        for (var i = 0; i < round.Length; i++) screen.Add(new RoundButton(round[i], Place.TopLeft(80 + i * 102, 1170, 0, 0)));
        Row(screen, 1310, i => new RingButton(In("かざる", "Decorate"), Sprites.RingCoral, Sprites.Sofa, Place.TopLeft(120 + i * 170, 1320, 146, 146)));
        // Stands at 640, to the right of the three that Row puts at 120, 290 and 460. It shows the
        // selected state, which Row does not make, together with a badge.
        var chosen = new RingButton(In("メニュー", "Menu"), Sprites.RingSky, Sprites.Menu, Place.TopLeft(640, 1320, 146, 146)) { Badge = { Count = 3 } };
        screen.Add(chosen);
        // Only the first of the three shows its badge, so tiles with and without one can be
        // compared.
        Row(screen, 1520, i => new TileButton(In("プレゼント", "Presents"), Sprites.Gift, Place.TopLeft(150 + i * 250, 1540, 230, 230)) { Badge = { IsShown = i == 0 } });
        // The count of 120 shows how the badge copes with three digits.
        screen.Add(new TileButton(In("おしらせ", "News"), Sprites.Bell, Place.TopLeft(900, 1540, 230, 230), ground: Sprites.TileYellow) { Badge = { Count = 120 } });
        screen.Add(new SurfaceButton(Sprites.RowReady, Place.Top(0, 1770, 960, 130))
        {
            new SceneObject("Text", Place.Fill(40, 0, 340)) { new Label(In("しょうゆ麺を10杯つくる", "Cook 10 bowls of soy noodles"), TextLook.Text(32)) },
            new TextButton(In("受け取る", "Collect"), ButtonLook.Coral, Place.Right(150, 0, 240, 72)),
        });
        chosen.SetSelected(true);
    }

    /// <summary>The three states side by side.</summary>
    static void Row(SceneObject screen, float y, Func<int, SurfaceButton> make)
    {
        // The first button stays as it was made, the second is pressed and the third switched off.
        // The pressed look is set on the face itself, without a pointer event, so no finger has to
        // stay down until the picture is taken.
        for (var i = 0; i < 3; i++)
        {
            var button = make(i);
            screen.Add(button);
            if (i == 1) button.Object.GetBelow<ButtonFace>()!.State = ButtonState.Pressed;
            if (i == 2) button.IsEnable = false;
        }
    }
}

/// <summary>Everything else that can be touched or read.</summary>
sealed class ControlsExhibit() : KitExhibit("controls")
{
    protected override void Fill(SceneObject screen)
    {
        var tabs = new TabListView(Place.Top(0, 220, 1000, 84), In("デイリー", "Daily"), In("ウィークリー", "Weekly"), In("チャレンジ", "Challenges"));
        var icons = new TabListView(Place.Top(0, 330, 1000, 84), In("ガチャ", "Gacha"), In("コイン", "Coins"), In("ジェム", "Gems"), In("おまつり", "Festival"));
        string[] pictures = [Sprites.GachaPoint, Sprites.Coin, Sprites.Gem, Sprites.Stall];
        // Needs one picture for each tab label given above; the loop runs over four of both.
        for (var i = 0; i < 4; i++) icons.Tabs[i].Icon = pictures[i];
        var choice = new ChoiceSwitch(Place.Top(260, 640, 430, 84), In("きれい", "Pretty"), In("かるい", "Light"));
        var dropdown = new AppDropdown(Place.Top(260, 760, 430, 84));
        // The first numbers match the labels passed to the constructors: three tabs, four tabs and
        // two choices. A label more or less has to be followed here.
        tabs.Prepare(new(3));
        icons.Prepare(new(4, 1));
        choice.Prepare(new(2));
        tabs.Tabs[1].Badge.Count = 2;
        dropdown.Initialize(["日本語", "English"], 0);
        var off = new CheckBox(In("えらべない", "Not to be chosen"), Place.Top(-250, 1010, 420, 90), isOn: true) { IsEnable = false };
        // Holds ordinary and extreme cases side by side: a gauge at .6 and one nearly empty at
        // .02, an input box with only a hint and one with text and a complaint. Both boxes at the
        // foot have more than they can show: 200 guests in rows of 110 need 22000 in height, and
        // the five parts of 80 to 160 add up to 600, against the 440 there is.
        screen.Add(new SceneObject("Controls", Place.Fill())
        {
            new BackArrow(), Tag.TitleOf(In("ミッション", "Missions")),
            tabs, icons,
            new SceneObject("Card", Place.Top(0, 620, 1020, 400)) { new Skin(Sprites.Card) },
            new ValueSlider(Place.Top(-250, 520, 400, 24)) { Value = .7f }, new Gauge(Place.Top(-250, 640, 400, 18), .6f), new Gauge(Place.Top(-250, 690, 400, 18), .02f),
            choice, dropdown,
            new CheckBox(In("つぎから確認しない", "Don't ask again"), Place.Top(-250, 890, 420, 90)), new CheckBox(In("えらんだもの", "Chosen"), Place.Top(230, 890, 420, 90), isOn: true), off,
            new Tag(In("イベント", "Event"), Sprites.TagCoral, Place.Top(100, 1010, 0, 40)), new Tag("×3", Sprites.TagInk, Place.Top(250, 1010, 0, 36)), new Tag(In("おすすめ", "Best"), Sprites.TagMustard, Place.Top(390, 1010, 0, 40)),
            new InputBox(Place.Top(-250, 1150, 460, 104), In("なまえ", "Name")), new InputBox(Place.Top(250, 1150, 460, 104)) { Text = In("おひさまねこ", "Captain Sunshine"), Complaint = In("8文字以内で入力してください", "Up to 16 letters, please") },
            new SpeechBubble(In("なにを しよう？", "What shall we do?"), Place.Top(-250, 1320, 400, 110), SpeechTail.Left, 55), new SpeechBubble(In("いらっしゃい！", "Welcome!"), Place.Top(250, 1320, 400, 110), SpeechTail.Down, 110),
            new ListBox<string>(Place.Top(-260, 1640, 470, 440), new(440, 110), () => new SampleCell().Object) { Items = [.. Enumerable.Range(1, 200).Select(i => $"{In("おきゃくさん", "Guest")} {i}")] },
            new ScrollBox(Place.Top(250, 1640, 470, 440))
            {
                Enumerable.Range(1, 5).Select(i => new SceneObject("Part", Place.Sized(100, 60 + i * 20)) { new Skin(Sprites.RowPlain) { TakesTouches = false } }),
            },
        });
    }

    sealed class SampleCell : Component, ICompound, IListCell<string>
    {
        readonly Label label = new("", TextLook.Text());

        /// <summary>
        /// Adding the cell itself to the new object ties the two together. That is why the result
        /// can be dropped here and the list's factory can still reach it through Object.
        /// </summary>
        public SampleCell() => _ = new SceneObject("Cell", Place.Sized(1, 1)) { this, new Skin(Sprites.RowPlain) { TakesTouches = false }, new SceneObject("Text", Place.Fill(30)) { label } };
        /// <summary>
        /// The name is all that differs between rows, so nothing else needs setting when a cell
        /// gets another item.
        /// </summary>
        public void UpdateContent(string item, int index) => label.Text = item;
    }
}
