/*
 * Builds the object tree of the decoration catalogue in code. Build first makes the widgets that
 * DecorationListView has to know, hands them to the view and then places the same objects in the
 * tree, so that what the view changes is what the player sees. RarityTabs and Cell supply the star
 * tabs and the list's cells. Texts and items that depend on data are filled in later by the view.
 */
using Hidamari.Client.Ui.Tabs;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Decorating.Listing;

sealed class DecorationListLayout : ISceneLayout
{
    /// <summary>
    /// The cell is 276 - 213 = 63 higher than its icon, which leaves room for the effect below the
    /// picture.
    /// </summary>
    const float IconSize = 213, CellHeight = 276;

    static readonly Color wall = Color.Hex("#f7e7cb");

    public string Name => SceneName.DecorationList;
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        // Starts empty; the view writes the deck's effect into it once the data is there.
        var total = new Label("", TextLook.Title(70, TextLook.Teal).Behind(Sprites.Thumb) with { Horizontal = HorizontalAlignment.Right });
        // Kept in a variable because the view switches it on and off with the number of
        // decorations.
        var empty = new SceneObject("Empty", Place.Top(0, 860, 900, 90))
        {
            new Label(SceneText.Decoration.DecorationListEmpty.ToText(), TextLook.Text(38, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Center }),
        };
        var idle = DinerCat.Build("Idle", DinerCat.Yuzu, Place.Bottom(0, -150, 0, 0), 2.1f);
        // Every required member is set here, before the scene exists. Cell is passed as a method,
        // so that the list can build as many cells as it needs.
        var view = new DecorationListView
        {
            IdleCat = idle,
            CategoryTabListView = new(Place.Top(0, 358, 1008, 84), SceneText.Decoration.TabNormalDecoration, SceneText.Decoration.TabEventDecoration),
            RarityTabListView = RarityTabs(), List = new(Place.Fill(40, 556, 40, 0), new(IconSize, CellHeight), Cell, columns: 4, gap: new(36, 30)) { Margin = 30 },
            DecorationEmptyRoot = empty, DeckEffectValueText = total,
        };
        // The help button reads view.Model only when it is tapped, because the view has no
        // presenter yet while the tree is being built.
        scene.Add(new SceneObject("DecorationList", new RectTransform())
        {
            new DecorationListLifetimeScope(), new DecorationListScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Wall", Place.Fill()) { new Image(wall) },
            new BackArrow(), Tag.TitleOf(SceneText.Decoration.DecorationListTitle), RoundButton.Help(() => view.Model.OnHelpButton()),
            new SceneObject("Total", Place.Top(0, 232, 1008, 120))
            {
                new Skin(Sprites.Card),
                new SceneObject("Icon", Place.Left(76, 0, 84, 84)) { Pictures.Of(Sprites.Sofa) },
                new SceneObject("Text", Place.Left(410, 0, 540, 80)) { new Label(SceneText.Decoration.EffectValueTotal.ToText(), TextLook.Title(34) with { Horizontal = HorizontalAlignment.Left }) },
                new SceneObject("Value", Place.Right(194, 0, 310, 90)) { total },
            },
            view.CategoryTabListView,
            new SceneObject("Sheet", Place.Fill(0, 428, 0, -100)) { new Skin(Sprites.Sheet) },
            idle, view.RarityTabListView, view.List, empty,
        });
    }

    /// <summary>Stars say it without words.</summary>
    static TabListView RarityTabs()
    {
        // Three empty captions make three tabs; their number must match the rarities in
        // DecorationListModel, which looks up the rarity by the tab's index.
        var tabs = new TabListView(Place.Top(0, 502, 984, 84), "", "", "");
        for (var i = 0; i < tabs.TabNum; i++)
        {
            // Tab 0 gets one star, tab 1 two and tab 2 three, the same order as in the model.
            var stars = Pictures.Of(Sprites.Stars(i + 1));
            stars.KeepsShape = true;
            tabs.Tabs[i].Add(new SceneObject($"Stars{i + 1}", Place.Center(136, 50)) { stars });
        }
        return tabs;
    }

    /// <summary>
    /// Makes a new cell with each call, without data; DecorationListCellView.UpdateContent fills it
    /// for the item it has to show.
    /// </summary>
    static SceneObject Cell()
    {
        // Quantity and break limit count are turned off here, so the icon shows neither in this
        // list.
        var icon = new DecorationItemIconView(Place.Top(0, IconSize / 2, IconSize, IconSize), new(new() { EnableQuantity = false }, EnableBreakLimitCount: false));
        // This style holds only until the first UpdateContent, which picks one for owned and one
        // for missing decorations.
        var effect = new Label("", TextLook.Title(31));
        return new("Decoration", Place.Sized(IconSize, CellHeight))
        {
            new DecorationListCellView { DecorationItemIcon = icon, EffectValueText = effect }, icon, new SceneObject("Effect", Place.Bottom(0, 16, IconSize, 40)) { effect },
        };
    }
}
