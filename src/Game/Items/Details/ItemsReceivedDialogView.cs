/*
 * Shows the items a player has received in a grid whose size follows their number. The model makes
 * an icon model per item, the presenter turns these into icon presenters and loads their pictures,
 * and the view then sizes the frame and fills the grid. PrepareAsync of the view awaits that of
 * the presenter, because ItemIconPresenters is empty before. The dialog's result is set by the
 * close button alone, through the model.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

public sealed class ItemsReceivedDialogModel(ItemsReceivedDialog.Input input, IDialogManager dialogManager) : DialogModelBase
{
    /// <summary>
    /// The spread runs through the input once and keeps the result, so later reads of this property
    /// get the same icon models.
    /// </summary>
    public CompositeItemModel[] ItemIconModels { get; } = [.. input.Items.CreateEach(item => new CompositeItemModel(item, dialogManager))];
    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new ItemsReceivedDialog.Output());
}

public sealed class ItemsReceivedDialogPresenter(ItemsReceivedDialogModel model, IAssetManager assetManager)
{
    public ItemsReceivedDialogModel Model => model;
    public CompositeItemPresenter[] ItemIconPresenters { get; private set; } = [];

    /// <summary>Ends when every picture is there.</summary>
    public Task PrepareAsync()
    {
        ItemIconPresenters = [.. model.ItemIconModels.Select(icon => new CompositeItemPresenter(icon, assetManager))];
        // Every icon is asked to prepare before the single wait, so one WaitAsync covers them all
        // instead of one wait per icon.
        foreach (var icon in ItemIconPresenters) icon.Prepare();
        return assetManager.WaitAsync();
    }
}

public sealed class ItemsReceivedDialogView : DialogViewBase
{
    /// <summary>
    /// Most rows the frame grows for. With more items its height stays at that of four rows.
    /// </summary>
    const int MostRows = 4;
    /// <summary>
    /// Height of one row, and of all in the frame that isn't a row.
    /// </summary>
    const float RowHeight = 244, RestHeight = 350;

    public required DialogFrame Frame { get; init; }
    public required ListBox<CompositeItemPresenter> Grid { get; init; }
    public required TextButton DoneButton { get; init; }

    ItemsReceivedDialogPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    void Constructor(ItemsReceivedDialogPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public override async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        DoneButton.OnClickAsObservable.Subscribe(_ => presenter.Model.OnClickCloseButton()).AddTo(this);
        // Rows are counted four to a row and rounded up: 5 items give (5 + 3) / 4 = 2 rows and a
        // height of 350 + 2 * 244 = 838. 17 items would need 5 rows but are held at 4, so 1326. An
        // empty list still gets the height of one row.
        var icons = presenter.ItemIconPresenters;
        ((RectTransform)Frame.Transform).Height = RestHeight + RowHeight * Math.Clamp((icons.Length + 3) / 4, 1, MostRows);
        // A single row stands in the middle.
        Grid.Columns = Math.Clamp(icons.Length, 1, 4);
        Grid.Items = icons;
    }

    public override Task OpenAnimationAsync()
    {
        // Starts the sound before the base animation is returned, so both run together.
        soundPlayer.Play(Se.Common.BuiltinReward);
        return base.OpenAnimationAsync();
    }

    /// <summary>Nobody closes it by chance before he has seen what he got.</summary>
    protected override void OnAndroidBackKeyCore() { }
}

sealed class ItemsReceivedDialogLayout : DialogLayout<ItemsReceivedDialog, ItemsReceivedDialogModel, ItemsReceivedDialogPresenter>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The frame's height of 840 is only a start value; PrepareAsync replaces it once the
        // number of items is known.
        var view = new ItemsReceivedDialogView
        {
            Frame = new DialogFrame(980, 840, SceneText.MissionRewardListDialog.Title) { Winner = DinerCat.Yuzu },
            Grid = new ListBox<CompositeItemPresenter>(Place.Fill(40, 90, 40, 200), new(200, 220), () => new ReceivedItem().Object, gap: new(20, 24)),
            DoneButton = new TextButton(SceneText.Common.CloseButton, ButtonLook.Teal, Place.Bottom(0, 116, 480, 108)),
        };
        // Grid and button become children of the frame, whose object is returned as the root of
        // the dialog.
        view.Frame.Add(view.Grid);
        view.Frame.Add(view.DoneButton);
        return (view, view.Frame.Object);
    }

    /// <summary>
    /// One cell of the grid, made by the factory passed to the ListBox.
    /// </summary>
    sealed class ReceivedItem : Component, ICompound, IListCell<CompositeItemPresenter>
    {
        readonly CompositeItemView icon = new(Place.Top(0, 100, 200, 200), new(new()));

        public ReceivedItem() => _ = new SceneObject("Item", Place.Sized(200, 220)) { this, icon };
        /// <summary>
        /// Binds the cell to an item by initializing the same icon view again, so a cell can be
        /// given another item later.
        /// </summary>
        public void UpdateContent(CompositeItemPresenter item, int index) => icon.Initialize(item);
    }
}
