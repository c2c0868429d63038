/*
 * Builds the object tree of the event's decoration list. The labels, the point picture, the cat,
 * the buttons and the list are created first, handed to the view as its required parts, and then
 * placed in the tree, so the view fills the very objects that are on show. The buttons only call
 * the model, whose changes come back to the list through the view.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Events.Street;

namespace Hidamari.Game.Events.Decorations;

sealed class EventDecorationListLayout : ISceneLayout
{
    /// <summary>
    /// Top edge of the sheet. The owned text and both buttons hang 74 below it, at 454, while the
    /// list has its own fixed top of 500 and does not follow when this changes.
    /// </summary>
    const float SheetTop = 380;

    static readonly Color light = Color.Hex("#fff0cf");

    public string Name => SceneName.EventDecorationList;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        Label total = new("", TextLook.Title(84, TextLook.Price) with { Horizontal = HorizontalAlignment.Right }), owned = new("", TextLook.Title(31) with { Horizontal = HorizontalAlignment.Left });
        Image point = new() { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        var idle = new SceneObject("Idle", Place.Fill()) { new EventCat(DinerCat.Yuzu, Place.Bottom(0, -150, 0, 0), 1.6f, DinerCat.Sociable) };
        // Declared before it is built, because the button actions capture the variable. They read
        // it, and its Model, only at a tap, when both must be set.
        EventDecorationListView view = null!;
        // Three columns of 288 with gaps of 36 make the cells 936 wide.
        view = new()
        {
            EventDecorationEffectText = total, RankingPointIcon = point, OwnedText = owned, IdleCat = idle,
            List = new(Place.Fill(30, 500, 30, 0), new(EventDecorationItemIconView.Width, EventDecorationItemIconView.Height), () => new EventDecorationItemIconView().Object, columns: 3, gap: new(36, 30)) { Margin = 16 },
            SortButton = new("", ButtonLook.Paper, Place.TopRight(422, SheetTop + 74, 236, 72), () => view.Model.Sort()) { Name = "Sort", Icon = Sprites.Sort },
            OrderButton = new("", ButtonLook.Paper, Place.TopRight(170, SheetTop + 74, 236, 72), () => view.Model.Order()) { Name = "Order" },
        };
        scene.Add(new SceneObject("EventDecorations", new RectTransform())
        {
            new EventDecorationListLifetimeScope(), new EventDecorationListScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            EventStreet.Soft(),
            new BackArrow(), Tag.TitleOf(SceneText.EventDecorationList.Title), RoundButton.Help(() => view.Model.OnHelpButton()),
            new SceneObject("Total", Place.Top(0, 260, 1008, 168))
            {
                new Skin(Sprites.Card), new SceneObject("Disc", Place.Left(96, 0, 120, 120)) { Pictures.Of(Sprites.Disc, light) }, new SceneObject("Point", Place.Left(96, 0, 96, 96)) { point },
                new SceneObject("Caption", Place.Left(420, 0, 472, 60)) { new Label(SceneText.EventDecorationList.EffectTitle.ToText(), TextLook.Title(38) with { Horizontal = HorizontalAlignment.Left }) },
                new SceneObject("Value", Place.Right(198, 0, 300, 110)) { total },
            },
            new SceneObject("Sheet", Place.Fill(0, SheetTop, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("Owned", Place.TopLeft(250, SheetTop + 74, 388, 50)) { owned }, idle, view.SortButton, view.OrderButton, view.List,
        });
    }
}
