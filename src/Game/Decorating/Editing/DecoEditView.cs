/*
 * Joins the menu's widgets to DecoEditModel and shows its choices on the field. PrepareAsync loads
 * the presenter, fills the list and then subscribes: buttons call the model, and the model's
 * streams set buttons, texts, camera and place mark. Each reload of the contents runs ShowIcons
 * again, and each change of the selection runs ShowSelected. Pieces that land or leave are
 * animated by LandingPuffs and LeavingPieces, which listen to the furniture themselves.
 * Subscriptions are tied to this component by AddTo.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Decorating.Editing;

/// <summary>The menu below the field, and what happens on the field while the player chooses.</summary>
public sealed class DecoEditView : Component
{
    /// <summary>These pop up one after the other.</summary>
    const int IconsInView = 5;

    public required RectTransform MenuUiRoot { get; init; }
    public required AppButton OkButton { get; init; }
    public required AppButton RemoveButton { get; init; }
    public required AppButton SortButton { get; init; }
    public required AppButton OrderButton { get; init; }
    public required Label SortButtonText { get; init; }
    public required Label SortOrderText { get; init; }
    public required Image SortOrderImage { get; init; }
    public required Label SelectedNameText { get; init; }
    public required Label SelectedEffectText { get; init; }

    /// <summary>Tells which rooms have to wait, why and for how long, until something is chosen.</summary>
    public required Label HintText { get; init; }
    public required RecyclingList<DecoEditItemIconPresenter> List { get; init; }
    public required SceneObject DecorationEmptyRoot { get; init; }
    public required PlaceMark PlaceMark { get; init; }
    public required LandingPuffs LandingPuffs { get; init; }
    public required LeavingPieces LeavingPieces { get; init; }

    DecoEditPresenter presenter = null!;
    CameraController cameraController = null!;
    FieldObjectView field = null!;

    /// <summary>
    /// Usable only after Constructor has run, since it reads through the presenter.
    /// </summary>
    DecoEditModel Model => presenter.Model;

    void Constructor(DecoEditPresenter presenter, CameraController cameraController, FieldObjectView field) =>
        (this.presenter, this.cameraController, this.field) = (presenter, cameraController, field);

    /// <summary>Of the menu, in units of the interface: the camera keeps places above it.</summary>
    public float GetUiHeight() => MenuUiRoot.Size.Y;

    /// <summary>
    /// Must run once, before Run: a second call would subscribe everything twice, so that one tap
    /// would count as two.
    /// </summary>
    public async Task PrepareAsync()
    {
        // Handed over before the presenter prepares, so that the height is there for whatever the
        // model works out meanwhile.
        Model.MenuUiHeight = GetUiHeight();
        await presenter.PrepareAsync();
        // The first filling is done by hand; the subscription on the next line covers later
        // reloads.
        ShowIcons();
        presenter.OnReloadContents.Subscribe(_ => ShowIcons()).AddTo(this);
        OkButton.OnClickAsObservable.Subscribe(_ => Model.OnClickOkButton()).AddTo(this);
        RemoveButton.OnClickAsObservable.Subscribe(_ => Model.OnClickRemoveButton()).AddTo(this);
        SortButton.OnClickAsObservable.Subscribe(_ => Model.OnClickSortButton()).AddTo(this);
        OrderButton.OnClickAsObservable.Subscribe(_ => Model.OnClickSortOrderButton()).AddTo(this);
        // Choosing a place brings the camera to it, with the size that suits the target.
        Model.OnSelect.Subscribe(target => cameraController.MoveToPosition(target.Position, target.Size)).AddTo(this);
        Model.CanRemove.Subscribe(canRemove => RemoveButton.IsEnable = canRemove).AddTo(this);
        Model.Selected.Subscribe(ShowSelected).AddTo(this);
        Model.CanDecide.Subscribe(canDecide => OkButton.IsEnable = canDecide).AddTo(this);
        // Either a new time of day or a new number of minutes rewrites the hint, always from the
        // latest pair.
        Model.TimeCycle.CombineLatest(Model.MinutesLeft, (now, minutes) => (now == TimeCycle.Day ? SceneText.Decoration.HintDay : SceneText.Decoration.HintNight).ToText(minutes))
            .Subscribe(hint => HintText.Text = hint).AddTo(this);
        // Something locked was tapped, so the reason is brought forward even over the name of a
        // chosen piece.
        Model.OnLocked.Subscribe(_ => CallHint()).AddTo(this);
        LandingPuffs.Follow(field.Model.FurnitureModels);
        // Awaited because the pictures now on the field have to be loaded before the first
        // exchange can show one flying off.
        await LeavingPieces.FollowAsync(field.Model.FurnitureModels);
    }

    public void Run() => Model.Run();

    public Task OnAndroidBackKey() => Model.OnAndroidBackKey();

    void ShowIcons()
    {
        List.Items = presenter.DecoEditItemIconPresenters;
        // The list opens at this index and not at its top, so the pop-up starts there too.
        var first = Model.FirstToPlace;
        List.JumpTo(first);
        // Delays grow by .035 s from the first visible icon: 0, .035, .07, .105 and .14 s. Near
        // the end of the list there may be fewer cells, and an index without a cell is skipped.
        for (var i = first; i < first + IconsInView; i++)
            if (List.CellOf(i) is { } cell) Pop(cell, delay: (i - first) * .035f);
        SortButtonText.Text = Model.Order.SortTypeText;
        SortOrderText.Text = Model.Order.SortOrderText;
        SortOrderImage.Sprite = World.Content.Sprite(Model.Order.IsDescending ? Sprites.Descending : Sprites.Ascending);
        // The notice for an empty list depends on the same array that fills it, so the two agree
        // after each reload.
        DecorationEmptyRoot.Active = presenter.DecoEditItemIconPresenters.Length == 0;
    }

    /// <summary>Small until its turn comes.</summary>
    static void Pop(SceneObject cell, float delay)
    {
        void Scale(float scale) => cell.Transform.LocalScale = new(scale, scale, 1);
        // Set by hand at once, so that a cell with a delay does not stand at full size before its
        // tween begins. The fifth icon is done after .14 + .25 = .39 s.
        Scale(.6f);
        Tween.Value(cell, .6f, 1, .25f, Scale, Ease.OutBack, delay);
    }

    /// <summary>Also while something is chosen.</summary>
    void CallHint()
    {
        (SelectedNameText.Text, SelectedEffectText.Text, HintText.Object.Active) = ("", "", true);
        // Starts 12% too large and settles back to 1, which draws the eye even if the hint was
        // already visible.
        Tween.Value(HintText, 1.12f, 1, .3f, scale => HintText.Transform.LocalScale = new(scale, scale, 1), Ease.OutBack);
    }

    /// <summary>
    /// Null means that nothing is chosen: the hint returns, name and effect are emptied and the
    /// mark goes. Otherwise the hint makes room for both texts.
    /// </summary>
    void ShowSelected(DecoEditItemIconModel? icon)
    {
        HintText.Object.Active = icon == null;
        SelectedEffectText.Text = icon == null ? "" : AmountText.Of($"+{icon.Decoration.EffectValue}");
        SelectedNameText.Text = icon?.Decoration.Name ?? "";
        // A chosen decoration whose place has no data on the field still shows its name and
        // effect, only without a mark. The place's cell is turned into a world position, while its
        // size stays in cells, as PlaceMark expects.
        if (icon != null && field.Model.GetDecorationPlaceData(icon.Decoration.PlaceId) is { } place)
            PlaceMark.Show(field.GridController.Cell2World(place.Position), place.Size);
        else PlaceMark.Hide();
    }
}
