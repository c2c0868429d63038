/*
 * Builds the object tree of the selection scene in code. The view is created first with the cards,
 * list and buttons it controls, and the same instances are then placed in the tree, so what the
 * view changes is what the player sees. Cell is handed to the list as the factory for its cells
 * and wires each BrushingSelectItemView in the same way.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Select;

sealed class BrushingSelectLayout : ISceneLayout
{
    /// <summary>
    /// Sets the list's cell size, the size of each cell object and the scale of the icon, so all
    /// three change together.
    /// </summary>
    const float CellSize = 300;

    public string Name => SceneName.BrushingSelectScene;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // This one label goes both to the view, which writes the question into it, and into the
        // "Question" object, which gives it its place.
        var caption = new Label("", TextLook.Title(42));
        var (face, faceView) = CharacterFace.Build(Place.Top(0, 248, 148, 148), Color.Hex("#f2b84b"));
        var view = new BrushingSelectView
        {
            PostureCard = new(SceneText.Brushing.Posture, Place.Top(-258, 464, 492, 536)), BrushCard = new(SceneText.Brushing.Brush, Place.Top(258, 464, 492, 536)),
            CharacterIconView = faceView, ChoiceText = caption, List = new(Place.Fill(40, 912, 40, 200), new(CellSize, CellSize), Cell, columns: 3, gap: new(30, 40)) { Margin = 38 },
            ShopButton = new(SceneText.BrushingBuyBrush.BuyBrushButton, ButtonLook.Mustard, Place.Top(258, 676, 288, 72)) { Icon = Sprites.Coin },
            OkButton = new(SceneText.Brushing.Start, ButtonLook.Teal, Place.Bottom(0, 130, 570, 108)),
        };
        scene.Add(new SceneObject("BrushingSelect", new RectTransform())
        {
            new BrushingSelectLifeTimeScope(), new BrushingSelectScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.RoomWithCounter) },
            new BackArrow(), Tag.TitleOf(SceneText.Brushing.BrushingTop),
            new SceneObject("Sheet", Place.Fill(0, 800, 0, -100)) { new Skin(Sprites.Sheet) },
            view.PostureCard, view.BrushCard, face, view.ShopButton,
            new SceneObject("Question", Place.Top(0, 878, 900, 70)) { caption },
            view.List, view.OkButton,
        });
    }

    /// <summary>
    /// Makes a new set of objects on each call, as every cell needs its own icon, lock and label.
    /// </summary>
    static SceneObject Cell()
    {
        var icon = new ItemIconView(Place.Center(0, 0), new() { EnableQuantity = false });
        // Scales the icon from its own side length to the cell: a side of 200 would give 300 / 200
        // = 1.5.
        icon.Transform.LocalScale = new(CellSize / ItemIconView.Side, CellSize / ItemIconView.Side, 1);
        var level = new Label("", TextLook.Title(32));
        var closed = new SceneObject("Closed", Place.Fill())
        {
            new Skin(Sprites.Frame(0)) { TakesTouches = false },
            new SceneObject("Lock", Place.Center(0, -40, 110, 130)) { Pictures.Of(Sprites.Locked) },
            new SceneObject("Level", Place.Center(0, 76, 176, 64))
            {
                new Skin(Sprites.TagPaper) { TakesTouches = false }, new SceneObject("Heart", Place.Left(36, 0, 44, 44)) { Pictures.Of(Sprites.Heart) },
                new SceneObject("Text", Place.Fill(62, 0, 12, 2)) { level },
            },
        };
        // Icon and lock are siblings that fill the same cell, which lets the view show one and
        // hide the other without touching the cell itself.
        return new("Choice", Place.Sized(CellSize, CellSize)) { new BrushingSelectItemView { ItemIconView = icon, Unreleased = closed, ReleaseLevelText = level }, icon, closed };
    }
}

public sealed class BrushingSelectLifeTimeScope : LifetimeScopeBase<BrushingSelectModel>;
