/*
 * Supplies the report dialog with its data and its result. The repository takes the date and the
 * picture's name from the app's clock, the model joins them with the dialog's input, and the
 * presenter loads the picture. Both buttons and the countdown end in the same result, which
 * completes the dialog.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Absence;
using Sprite = Hidamari.Engine.Graphics.Sprite;

namespace Hidamari.Game.Restaurant.Screen.AwayReport;

public interface ILeaveRevenueRepository
{
    string GetLeavingReportImageName();
    DateTime Today { get; }
}

public sealed class LeaveRevenueRepository(LeavingReportFactory leavingReportFactory, AppDateTime dateTime) : ILeaveRevenueRepository
{
    /// <summary>
    /// Reads the clock at each call, so the value moves on while the dialog is open.
    /// </summary>
    public DateTime Today => dateTime.Now;
    public string GetLeavingReportImageName() => leavingReportFactory.GetLeavingReportImageNames(dateTime.Now);
}

public sealed class LeavingReportDialogModel(LeavingReportDialog.Input input, ILeaveRevenueRepository repository) : DialogModelBase
{
    public ReadOnlyReactiveProperty<decimal> Sales => input.Sales;
    public float DialogOpenDuration => input.DialogOpenDuration;
    public DateTime Today => repository.Today;

    /// <summary>Drawn anew each time.</summary>
    public string ImageName => repository.GetLeavingReportImageName();

    // The player gets the same either way.
    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new LeavingReportDialog.Output());
    /// <summary>
    /// TrySetResult accepts the first result and ignores later ones, so a tap in the moment the
    /// countdown ends does no harm.
    /// </summary>
    public void OnClickPaidDecideButton() => ResultCompletionSource.TrySetResult(new LeavingReportDialog.Output());
}

public sealed class LeavingReportDialogPresenter(LeavingReportDialogModel model, IAssetManager assetManager)
{
    public LeavingReportDialogModel Model => model;
    /// <summary>
    /// Null until PrepareAsync has finished, and after it if the load gave nothing.
    /// </summary>
    public Sprite? CharacterImageSprite { get; private set; }

    public async Task PrepareAsync()
    {
        assetManager.Load<Sprite>(model.ImageName, sprite => CharacterImageSprite = sprite);
        // Load merely queues; without this wait the view would copy a sprite that is not there
        // yet.
        await assetManager.WaitAsync();
    }
}
