/*
 * Builds the menu scene in one go: lifetime scope, scene options, canvas and view, then the room,
 * the host cat and the card, and last the board of buttons. Build creates the MenuView, and Board
 * hangs the view's two badges on the large buttons, so that MenuView.CheckBadge switches the very
 * badges seen here. The buttons look up view.Model at the tap and not while building, because the
 * model is still null then. Large makes the two wide buttons that carry a badge; the rest are
 * ready-made tile and text buttons.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Menus.Hub;

sealed class MenuLayout : ISceneLayout
{
    /// <summary>
    /// Step between tile columns: 222 of width and 24 of gap. The large buttons keep the same gap,
    /// being 468 wide and 492 apart.
    /// </summary>
    const float Pitch = 246;

    public string Name => SceneName.Menu;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var view = new MenuView();
        // Children go from back to front, so the backdrop must come before what stands in the
        // room, and the paws after the card. The paws lie at 528, the card's upper edge: 1105 less
        // half of 1154.
        scene.Add(new SceneObject("Menu", new RectTransform())
        {
            new MenuLifetimeScope(),
            new MenuScene { Option = new() { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new BackArrow(), Tag.TitleOf(SceneText.Menu.MenuTitle),
            DinerCat.Build("Host", DinerCat.Hai, Place.Top(-256, 668, 0, 0), 1.68f),
            new SpeechBubble(SceneText.Menu.Greeting, Place.Top(114, 312, 348, 96), SpeechTail.Left, 60),
            new SceneObject("Vase", Place.Top(390, 530, 0, 0)) { Standing.At(PropSprites.Vase, 0, 0) },
            new SceneObject("Card", Place.Top(0, 1105, 1008, 1154)) { new Skin(Sprites.Card) },
            new SceneObject("Paws", Place.Top(-256, 528, 0, 0)) { Standing.At(PropSprites.Paw(DinerCat.Hai), -98, 0), Standing.At(PropSprites.Paw(DinerCat.Hai), 98, 0) },
            Board(view),
        });
    }

    static SceneObject Board(MenuView view)
    {
        // Positions are middles. Columns 0 to 3 stand at -369, -123, 123 and 369, so the outer
        // edges, 480 to either side, meet those of the large buttons; rows 0 and 1 stand at 936
        // and 1200.
        RectTransform Tile(int column, int row) => Place.Top(-369 + column * Pitch, 936 + row * 264, 222, 240);
        // Two by two: columns at -246 and 246, rows at 1446 and 1584, which leaves gaps of 24
        // across and 30 down.
        RectTransform Button(int column, int row) => Place.Top(-246 + column * 492, 1446 + row * 138, 468, 108);
        var board = new SceneObject("Board", Place.Fill())
        {
            Large(SceneText.Menu.Notice, Sprites.Bell, Sprites.TileYellow, -246, view.NoticeBadge, () => view.Model.OnNoticeButton()),
            Large(SceneText.Menu.Present, Sprites.Gift, Sprites.TilePink, 246, view.PresentBadge, () => view.Model.OnPresentButton()),
            new TileButton(SceneText.Menu.Shop, Sprites.Shop, Tile(0, 0), () => view.Model.OnShopButton()), new TileButton(SceneText.Menu.ItemList, Sprites.Pouch, Tile(1, 0), () => view.Model.OnItemListButton()),
            new TileButton(SceneText.Menu.DecoList, Sprites.Tree, Tile(2, 0), () => view.Model.OnDecoListButton()), new TileButton(SceneText.Menu.Clothing, Sprites.Clothes, Tile(3, 0), () => view.Model.OnCostumeList()),
            new TileButton(SceneText.Menu.Profile, Sprites.Profile, Tile(0, 1), () => view.Model.OnProfileButton()), new TileButton(SceneText.Menu.Ranking, Sprites.Cup, Tile(1, 1), () => view.Model.OnRankingButton()),
            new TileButton(SceneText.Menu.Archive, Sprites.Album, Tile(2, 1), () => view.Model.OnArchiveButton()), new TileButton(SceneText.Menu.Phrase, Sprites.Password, Tile(3, 1), () => view.Model.OnPhraseButton()),
            new SceneObject("Line", Place.Top(0, 1356, 936, 8)) { new Skin(Sprites.DottedLine) },
        };
        TextButton[] others =
        [
            new(SceneText.Menu.Help, ButtonLook.Paper, Button(0, 0), () => view.Model.OnHelpButton()) { Icon = Sprites.HelpIcon }, new(SceneText.Menu.Setting, ButtonLook.Paper, Button(1, 0), () => view.Model.OnSettingButton()) { Icon = Sprites.Gear },
            new(SceneText.Menu.LinkIns, ButtonLook.Paper, Button(0, 1), () => view.Model.OnLinkInsButton()) { Icon = Sprites.Transfer }, new(SceneText.Menu.Title, ButtonLook.Paper, Button(1, 1), () => view.Model.OnTitleButton()) { Icon = Sprites.Home },
        ];
        foreach (var button in others) board.Add(button);
        return board;
    }

    static SurfaceButton Large(Caption caption, string icon, string ground, float x, Badge badge, Action onClick)
    {
        var picture = Pictures.Of(icon);
        picture.KeepsShape = true;
        // The badge comes last among the children, so that neither the disc nor the picture covers
        // it.
        var button = new SurfaceButton(ground, Place.Top(x, 672, 468, 240), onClick)
        {
            new SceneObject("Disc", Place.Left(122, 0, 180, 180)) { Pictures.Of(Sprites.Disc, Color.White.WithAlpha(.5f)) }, new SceneObject("Icon", Place.Left(122, 0, 176, 176)) { picture },
            new SceneObject("Caption", Place.Right(124, 0, 220, 80)) { new Label(caption.Text, TextLook.Title(40)) }, badge,
        };
        button.Name = caption.Name;
        return button;
    }
}
