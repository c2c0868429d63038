/*
 * Shows a scrolling row of cat faces as tabs and marks the active one. Prepare adds a tab for each
 * cat and subscribes to the model. A tap sets the index in the model, and the change comes back to
 * Choose, which updates rims, paws, sizes and the pointer. Scrolling moves the pointer too.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Costumes.List;

/// <summary>A row of the player's cats, of which one is chosen: it comes forward and holds on to its frame. More than fit scroll.</summary>
public sealed class FaceTabs : Component, ICompound
{
    /// <summary>
    /// A chosen face is 164 × 1.2 = 196.8 wide and thus still narrower than the pitch between two
    /// middles.
    /// </summary>
    const float Pitch = 200, Size = 164, ChosenSize = 1.2f, PointerSize = 2;

    static readonly Color teal = Color.Hex("#5fb0a4");

    /// <summary>
    /// The pivot at the left edge lets the row grow to the right when Prepare sets its width.
    /// </summary>
    readonly SceneObject row = new("Row", Place.Left(0, 0, 0, 240).WithPivot(0, .5f));

    /// <summary>Leads from the chosen cat to the sheet below with what belongs to it.</summary>
    readonly RectTransform pointer = Place.BottomLeft(0, -8, 72, 40);
    readonly ScrollArea area;
    /// <summary>
    /// In the order of the cats, so that a position here equals the tab index.
    /// </summary>
    readonly List<(Transform Place, SceneObject Rim, SceneObject Paws)> tabs = [];
    /// <summary>
    /// Kept for Point, which also runs on scrolling, when no index is passed.
    /// </summary>
    int chosen;

    public FaceTabs(RectTransform place)
    {
        area = new() { Content = (RectTransform)row.Transform, Across = true, Up = false };
        // The negative height turns the picture upside down.
        pointer.LocalScale = new(PointerSize, -PointerSize, 1);
        // The pointer lies outside the scrolled row and has to be moved along with it.
        area.Moved.Subscribe(_ => Point()).AddTo(this);
        _ = new SceneObject("Cats", place)
        {
            new SceneObject("Pointer", pointer) { Pictures.Of(Sprites.PopupTail) },
            this, new SceneObject("View", Place.Fill()) { area, new ClipBox(), new TouchArea(), row }, new MoreArrow(area, Place.Right(40, 0, 64, 64)),
        };
    }

    /// <summary>
    /// To be called once, as the tabs are added to those already there.
    /// </summary>
    public void Prepare(IReadOnlyList<PlayableCharacter> cats, TabListModel model, IAssetManager assetManager)
    {
        ((RectTransform)row.Transform).Width = 40 + cats.Count * Pitch;
        foreach (var (i, cat) in cats.Index()) tabs.Add(Add(cat, i, () => model.SetActiveTabIndex(i), assetManager));
        // Must follow the loop: Choose is called at once with the current index and needs the
        // tabs.
        model.ActiveTabIndex.Subscribe(Choose).AddTo(this);
    }

    (Transform, SceneObject, SceneObject) Add(PlayableCharacter cat, int index, Action onClick, IAssetManager assetManager)
    {
        var (portrait, view) = CharacterFace.Build(Place.Center(0, 0, Size, Size));
        var face = new CharacterIconPresenter(new(cat.FaceId, cat.Color), assetManager);
        face.Prepare();
        view.Initialize(face);
        SceneObject rim = new("Chosen", Place.Fill(-7, -7, -7, -7)) { Pictures.Of(Sprites.Disc, teal) },
            paws = new("Paws", Place.Bottom(0, 16, 0, 0)) { Standing.At(PropSprites.Paw(cat.ItemId), -36, 0, .7f), Standing.At(PropSprites.Paw(cat.ItemId), 36, 0, .7f) };
        var button = new SurfaceButton("", Place.Left(MiddleOf(index), 0, Size, Size), onClick) { rim, portrait, paws };
        button.Sound = AppButton.SeType.SwitchingTab;
        row.Add(button);
        return (button.Transform, rim, paws);
    }

    /// <summary>
    /// Middles lie at 140, 340, 540; with three cats the row is 640 wide, which leaves 100 after
    /// the last.
    /// </summary>
    static float MiddleOf(int index) => 140 + index * Pitch;

    /// <summary>
    /// For tab 2 and an offset of 300 the pointer stands at 540 - 300 = 240.
    /// </summary>
    void Point() => pointer.AnchoredPosition = pointer.AnchoredPosition with { X = MiddleOf(chosen) - area.Offset.X };

    void Choose(int chosen)
    {
        this.chosen = chosen;
        // Reads the field, so it has to come after the assignment.
        Point();
        foreach (var (i, (place, rim, paws)) in tabs.Index())
        {
            (rim.Active, paws.Active) = (i == chosen, i == chosen);
            var size = i == chosen ? ChosenSize : 1;
            // Tabs that already have their size are left alone, so a change animates the old and
            // the new choice.
            if (place.LocalScale.X != size) Tween.Value(place.Object, place.LocalScale.X, size, .2f, at => place.LocalScale = new(at, at, 1), Ease.OutBack);
        }
    }
}
