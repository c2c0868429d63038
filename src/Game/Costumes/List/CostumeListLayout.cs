/*
 * Builds the screen that lists the costumes of all cats, with the tabs, the total effect and the
 * idle cat. The controls that change later are created first and given to CostumeListView, then
 * placed in the tree with the fixed parts. Cell builds the closets for the list, and
 * CostumeItemView fills them.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Costumes.List;

sealed class CostumeListLayout : ISceneLayout
{
    /// <summary>
    /// Width of a cell and side of its square closet. Two cells and the gap of 24 take 936 units.
    /// </summary>
    const float ClosetSize = 456;

    static readonly Color wall = Color.Hex("#f7e7cb");

    public string Name => SceneName.CostumeList;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // Shared by the view, which writes the sum, and the "Value" object, which shows it.
        var total = new Label("", TextLook.Title(70, TextLook.Teal).Behind(Sprites.Thumb) with { Horizontal = HorizontalAlignment.Right });
        var view = new CostumeListView
        {
            Tabs = new(Place.Top(0, 432, 1080, 260)), List = new(Place.Fill(40, 590, 40, 0), new(ClosetSize, 552), Cell, columns: 2, gap: new(24, 40)) { Margin = 50 },
            EmptyObjectRoot = new("Empty", Place.Top(0, 860, 900, 90)) { new Label(SceneText.CostumeList.Nothing.ToText(), TextLook.Title(38, TextLook.SoftInk)) },
            CostumeEffectValueSum = total, IdleCat = DinerCat.Build("Idle", DinerCat.Yuzu, Place.Bottom(0, -112, 0, 0), 1.16f, DinerCat.Sociable),
        };
        // The help button reads view.Model when it is tapped, not here, where the model is not yet
        // set.
        scene.Add(new SceneObject("CostumeList", new RectTransform())
        {
            new CostumeListLifetimeScope(), new CostumeListScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Wall", Place.Fill()) { new Image(wall) },
            new BackArrow(), Tag.TitleOf(SceneText.CostumeList.Title), RoundButton.Help(() => view.Model.GoToHelp()),
            new SceneObject("Total", Place.Top(0, 232, 1008, 120))
            {
                new Skin(Sprites.Card), new SceneObject("Icon", Place.Left(76, 0, 90, 90)) { Pictures.Of(Sprites.Clothes) },
                Words(SceneText.CostumeList.CostumeEffect, -20, TextLook.Title(34)), Words(SceneText.CostumeList.HowToWear, 28, TextLook.Text(26, TextLook.SoftInk)),
                new SceneObject("Value", Place.Right(194, 0, 310, 90)) { total },
            },
            new SceneObject("Sheet", Place.Fill(0, 580, 0, -100)) { new Skin(Sprites.Sheet) },
            view.IdleCat, view.Tabs, view.List, view.EmptyObjectRoot,
        });
    }

    static SceneObject Words(SceneTextId text, float y, TextStyle look) =>
        new("Text", Place.Left(410, y, 540, 48)) { new Label(text.ToText(), look with { Horizontal = HorizontalAlignment.Left }) };

    static SceneObject Cell()
    {
        // Sits inside the closet, so its alpha dims the closet and the clothes but not the effect
        // text beside it.
        var look = new CanvasGroup();
        // Takes no touches, so that a tap on the clothes reaches the closet button.
        var picture = new Image { TakesTouches = false, HidesWithoutSprite = true, KeepsShape = true };
        var effect = new Label();
        // Placed by its middle: at 228 the closet of 456 starts at the top edge of the cell. Of
        // the cell's height of 552, 96 remain below for the effect text.
        var closet = new SurfaceButton("", Place.Top(0, ClosetSize / 2, ClosetSize, ClosetSize))
        {
            new SceneObject("Closet", Place.Fill()) { look, Standing.At(PropSprites.Closet, 0, 0), new SceneObject("Clothes", Place.Center(0, 24, 440, 440)) { picture } },
        };
        return new("Costume", Place.Sized(ClosetSize, 552))
        {
            new CostumeItemView { Closet = closet, Look = look, Picture = picture, EffectValueText = effect }, closet, new SceneObject("Effect", Place.Bottom(0, 42, ClosetSize, 70)) { effect },
        };
    }
}

/// <summary>
/// Adds no registrations of its own, so what CostumeListModel takes in has to come from the base or
/// an outer scope.
/// </summary>
public sealed class CostumeListLifetimeScope : LifetimeScopeBase<CostumeListModel>;
