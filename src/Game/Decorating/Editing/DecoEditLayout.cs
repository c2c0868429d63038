/*
 * Builds the scene for furnishing the restaurant: the field, and over it the interface with its
 * menu. Build first makes the field and the effects that live in it, then has Menu create the
 * controls and a view that refers to both. The view and the field go to the lifetime scope, while
 * the view also becomes a component of the interface object. Nothing here reacts to input; the
 * code only creates objects and connects them.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Decorating.Editing;

sealed class DecoEditLayout : ISceneLayout
{
    /// <summary>The footer lies over the lowest part of the menu.</summary>
    const float MenuHeight = 720;
    const float Gap = 24;

    /// <summary>The menu comes up with the screen.</summary>
    static readonly AnimatorPlan rise = AnimatorPlan.Of(new AnimatorState("Rise", new Clip("Rise", .5f) { ClipTrack.MoveY("", (0, -420), (.15f, -420), (.4f, 14), (.5f, 0)) }));

    public string Name => SceneName.DecoEdit;
    /// <summary>
    /// The same path as the field stage in Build uses; the two have to change together.
    /// </summary>
    public IEnumerable<string> Needs => [FloorPlan.RestaurantPath];

    public void Build(Scene scene)
    {
        var field = new FieldStage(FloorPlan.RestaurantPath);
        PlaceMark mark = new();
        LandingPuffs puffs = new();
        LeavingPieces leaving = new();
        // The mark and the effects hang below the root of the field, not in the interface, so they
        // share its space and move with it.
        field.Root.Add(new SceneObject("PlaceMark") { mark });
        field.Root.Add(new SceneObject("Puffs") { puffs, leaving });
        var (view, menu) = Menu(mark, puffs, leaving);
        scene.Add(new SceneObject("DecoEdit")
        {
            new DecoEditLifetimeScope { View = view, Field = field },
            new DecoEditScene { Option = new SceneOption { IsShowFooter = true, FooterButtonType = FooterButtonType.Deco } },
            field.Root,
            new SceneObject("Interface", new RectTransform())
            {
                new Canvas { Order = CanvasOrder.Screen + 1 }, view,
                new BackArrow(), Tag.TitleOf(SceneText.Decoration.EditTitle), menu,
            },
        });
    }

    static (DecoEditView, SceneObject) Menu(PlaceMark mark, LandingPuffs puffs, LeavingPieces leaving)
    {
        Label sortText = new("", TextLook.Title(30)), orderText = new("", TextLook.Title(30)), name = new("", TextLook.Title(38) with { Horizontal = HorizontalAlignment.Left }),
            hint = new("", TextLook.Title(25, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left, SmallestSize = 20 }),
            effect = new("", TextLook.Title(30, TextLook.Teal).Behind(Sprites.Thumb) with { Horizontal = HorizontalAlignment.Left });
        var orderImage = Pictures.Of(Sprites.Descending);
        // Read as centre and size, both buttons cover 370 to 478 from the top of the menu, just
        // under the list, which ends at 98 + 270 = 368. The remove button is silent because the
        // presenter of the removed icon plays the removal sound; a sound of its own would be heard
        // on top of that.
        TextButton ok = new(SceneText.Common.OkButton, ButtonLook.Teal, Place.TopLeft(756, 424, 576, 108)),
            remove = new(SceneText.Decoration.RemoveButton, ButtonLook.Paper, Place.TopLeft(240, 424, 408, 108)) { Sound = AppButton.SeType.None };
        SurfaceButton sort = SmallButton("Sort", Place.TopLeft(654, 60, 236, 72), Pictures.Of(Sprites.Sort), sortText), order = SmallButton("Order", Place.TopLeft(918, 60, 252, 72), orderImage, orderText);
        var contents = Place.Sized(100, 270).WithPivot(0, 1);
        // One step of the wheel moves by two cells with their gaps: 2 * (204 + 24) = 456.
        var scroll = new ScrollArea { Content = contents, Across = true, Up = false, WheelStep = 2 * (DecoEditItemIconLayout.Size + Gap) };
        // There is a single row, and its height must add up: 36 + 204 + 30 = 270, the height of
        // both the contents and the list bar. A change of the icon size has to be carried into
        // those numbers.
        var list = new RecyclingList<DecoEditItemIconPresenter>
        {
            Area = scroll, NewCell = DecoEditItemIconLayout.Build, IsAcross = true, CellSize = new(DecoEditItemIconLayout.Size), Gap = new(Gap), Padding = new(36, 36, 36, 30),
        };
        var empty = new SceneObject("Empty", Place.Top(0, 240, 900, 90)) { new Label(SceneText.Decoration.DecorationListEmpty.ToText(), TextLook.Text(35, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }) };
        // The rise holds the menu 420 down for .15 seconds, carries it 14 too far by .4 and
        // settles it at .5. The hint takes up nearly the same room as name and effect together, so
        // the two must not show words at once.
        var menu = new SceneObject("Menu", Place.BottomBar(MenuHeight))
        {
            new Animator { Plan = rise },
            new SceneObject("Sheet", Place.Fill(0, 0, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("Name", Place.TopLeft(278, 42, 480, 54)) { name }, new SceneObject("Effect", Place.TopLeft(278, 84, 480, 40)) { effect },
            new SceneObject("Hint", Place.TopLeft(278, 60, 480, 84)) { hint },
            sort, order,
            new SceneObject("List", Place.TopBar(270, top: 98)) { scroll, list, new ClipBox(), new TouchArea(), new SceneObject("Contents", contents) },
            empty, remove, ok,
        };
        // The menu is returned beside the view because Build puts them in different spots: the
        // view on the interface object, the menu as a child of it.
        return (new DecoEditView
        {
            MenuUiRoot = (RectTransform)menu.Transform, OkButton = ok, RemoveButton = remove, SortButton = sort, OrderButton = order, SortButtonText = sortText, SortOrderText = orderText,
            SortOrderImage = orderImage, SelectedNameText = name, SelectedEffectText = effect, HintText = hint, List = list, DecorationEmptyRoot = empty, PlaceMark = mark, LandingPuffs = puffs,
            LeavingPieces = leaving,
        }, menu);
    }

    /// <summary>
    /// The caller keeps the icon and the label it passes in, which lets the view change them later.
    /// </summary>
    static SurfaceButton SmallButton(string name, RectTransform place, Image icon, Label text) => new(Sprites.SmallPaper, place)
    {
        new SceneObject(name + "Icon", Place.Left(48, -2, 60, 60)) { icon }, new SceneObject(name, Place.Fill(76, 0, 24, 5)) { text },
    };
}
