/*
 * Builds the scene about one character: the figure on its mat, the cards beside it, and a sheet
 * below with tabs over a profile and a voice list. Build creates the view together with the parts
 * that the view later fills or switches, then fills the cards, and at last hangs everything under
 * one root that also carries the lifetime scope, the scene and the canvas. Card, Words and Brush
 * make the pieces. Both the cat's and the guest's parts are built; the view decides which are seen
 * once it knows the character.
 */
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Characters;

sealed class CharacterInfoLayout : ISceneLayout
{
    /// <summary>
    /// The cards share this column, which runs from 612 to 1044.
    /// </summary>
    const float CardMiddle = 828, CardWidth = 432;

    public string Name => SceneName.CharacterInfo;
    /// <summary>
    /// Build lays PropSprites.Mat under the character.
    /// </summary>
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // A point without size into which the view copies the cat. The mat is placed at the same
        // 312, 978, so both have to move together.
        var feet = new SceneObject("Cat", Place.TopLeft(312, 978, 0, 0));
        // The scale sits on the root, so whatever is copied into it is enlarged along with it.
        feet.Transform.LocalScale = new(2.14f, 2.14f, 1);
        // Both labels are used twice: the gauge view writes them, and the friendship card gives
        // them their place.
        Label level = new("", TextLook.Title(46, TextLook.Cream)), points = new("", TextLook.Text(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Right });
        // Profile and Voices get the same place because the view shows one at a time.
        var view = new CharacterInfoView
        {
            CatRoot = feet, Guest = new FigureStage(Place.TopLeft(312, 700, 520, 560)), CatCards = new("CatCards", Place.Fill()),
            NameText = new("", ProfileLineView.Strong(60)), WorkText = new("", TextLook.Text(27, TextLook.SoftInk) with { SmallestSize = 18, Wraps = false }),
            Bowl = new("Bowl", Place.Right(76, 20, 92, 92)) { Pictures.Of(Sprites.Bowl) },
            FriendshipText = new("", ProfileLineView.Strong(32)), FriendshipGauge = new() { FriendshipGauge = new Gauge(Place.Top(0, 170, 360, 18)), FriendshipLvText = level, FriendshipPointRateText = points },
            FavoriteBrush = Brush(), TabListView = new(Place.Top(0, 1150, 960, 84), SceneText.CharacterInfo.TabCharaInfo, SceneText.CharacterInfo.TabVoice),
            Profile = new(Place.Fill(40, 1208, 40, 0), new(960, 112), ProfileLineView.Row), Voices = new(Place.Fill(40, 1208, 40, 0), new(960, 112), () => new VoiceLineView().Object),
            Friend = DinerCat.Build("Friend", DinerCat.Momo, Place.Bottom(0, -130, 0, 0), 1.7f, DinerCat.Sociable),
            NoVoices = new("NoVoices", Place.Top(0, 1400, 880, 160)) { new Label(SceneText.CharacterInfo.VoiceNone.ToText(), TextLook.Text(36, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center, Wraps = true, LineSpacing = 1.3f }) },
        };
        // The help button reads view.Model when it is pressed. The model isn't there yet while the
        // scene is built, so it mustn't be read into a variable here.
        view.CatCards.Add([
            Card("Friendship", 534, 252,
            [
                view.FriendshipGauge.FriendshipGauge.Object, new("Heart", Place.TopLeft(84, 86, 96, 96)) { Pictures.Of(Sprites.Heart) }, new("Level", Place.TopLeft(84, 83, 70, 60)) { level },
                new("Text", Place.TopLeft(270, 86, 244, 60)) { view.FriendshipText }, new("Points", Place.Top(0, 210, 360, 40)) { points },
                new RoundButton(Sprites.Help, Place.TopLeft(64, 212, 56, 56), () => view.Model.OnHelp()).Object,
            ]),
            view.FavoriteBrush.Object,
        ]);
        // The bar and labels already have their places in the card; the component that writes them
        // is attached here and so goes inactive with the cards.
        view.CatCards.Add(view.FriendshipGauge);
        // Later children lie over earlier ones: the backdrop has to come first, the mat before the
        // figures, and the sheet before the tabs and lists on it.
        scene.Add(new SceneObject("Character", new RectTransform())
        {
            new CharacterInfoLifetimeScope(), new CharacterInfoScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Restaurant", Place.Fill()) { new Backdrop(Backgrounds.Portrait) }, new SceneObject("Mat", Place.TopLeft(312, 978, 0, 0)) { Standing.At(PropSprites.Mat, 0, 0, .8f) },
            feet, view.Guest, new BackArrow(), Tag.TitleOf(SceneText.CharacterInfo.Title),
            Card("Name", 294, 180, [Words(view), view.Bowl]), view.CatCards,
            new SceneObject("Sheet", Place.Fill(0, 1068, 0, -100)) { new Skin(Sprites.Sheet) }, view.Friend, view.TabListView, view.Profile, view.Voices, view.NoVoices,
        });
    }

    /// <summary>
    /// The name is 262 wide and ends at 298 in the card, just before the bowl, which begins at 310.
    /// Without a bowl the view widens the name.
    /// </summary>
    static SceneObject Words(CharacterInfoView view) => new("Words", Place.Fill(36, 0, 24, 0))
    {
        new Column { Align = new(0, .5f), KeepSizes = true },
        new SceneObject("Work", Place.Sized(360, 40)) { view.WorkText }, new SceneObject("Text", Place.Sized(262, 84)) { view.NameText },
    };

    /// <summary>
    /// The middle is measured from the top of the screen. Name covers 204 to 384, Friendship 408 to
    /// 660 and Brush 684 to 924, so a card that changes its height needs new middles to keep the
    /// gaps of 24.
    /// </summary>
    static SceneObject Card(string name, float middle, float height, SceneObject[] parts) => new(name, Place.TopLeft(CardMiddle, middle, CardWidth, height)) { new Skin(Sprites.Card), parts };

    /// <summary>
    /// Shows the favorite brush with the same view as a profile row, in the shape of a card. Drop
    /// is left at 0, so the name stays where it is when the line is locked.
    /// </summary>
    static ProfileLineView Brush()
    {
        var view = new ProfileLineView
        {
            NameText = new("", TextLook.Text(30, TextLook.SoftInk) with { SmallestSize = 22, Wraps = false }), ContentText = new("", ProfileLineView.Strong(36)),
            LevelText = new("", TextLook.Text(30) with { Wraps = true, SmallestSize = 22 }), Open = new("Open", Place.Fill()), Locked = new("Locked", Place.Fill()),
        };
        view.Open.Add([Picture(Sprites.Brush, 156), new("Content", Place.Fill(186, 84, 36, 30)) { view.ContentText }]);
        view.Locked.Add([Picture(Sprites.Locked, 84), new("Level", Place.Fill(186, 84, 36, 30)) { view.LevelText }]);
        // Adding the view to the card makes the card its Object, which Build relies on. The name
        // has a box of its own because UpdateContent sets the label's position, which counts from
        // that box.
        Card("Brush", 804, 240, [new("Name", Place.Top(0, 46, 360, 44)) { new SceneObject("Text", Place.Fill()) { view.NameText } }, view.Open, view.Locked]).Add(view);
        return view;

        // The size is that of the sprite, not of the tile: at 156 the brush stands out 15 on each
        // side of the 126 tile, while the lock at 84 stays inside.
        static SceneObject Picture(string sprite, float size) => new("Picture", Place.TopLeft(100, 147, 126, 126))
        {
            new Skin(Sprites.IconTile) { TakesTouches = false },
            new SceneObject("Sprite", Place.Center(size, size))
            {
                new Image(World.Current.Content.Sprite(sprite)) { TakesTouches = false, KeepsShape = true, HidesWithoutSprite = true },
            },
        };
    }
}
