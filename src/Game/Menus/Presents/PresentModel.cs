/*
 * Holds the state of the present screen: the rows still waiting, the rows already received, and
 * which tab is active. PrepareAsync loads both lists. A row's button and ReceiveTogether end in
 * the same ReceiveAsync, which asks the repository, takes the received rows out, forgets the
 * history and reloads the tabs before any dialog opens. The view reads the lists again after that,
 * so they must be up to date by then.
 */
using Hidamari.Client.Domain.Presents;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Ui.Tabs;
using Hidamari.Game.Reveals.Drops;
using Hidamari.Game.Items.Details;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Menus.Presents;

/// <summary>
/// The order is the order of the tabs: the view casts these values to and from the active tab
/// index.
/// </summary>
public enum PresentTabIndex { Present, History }

public sealed class PresentModel(
    ISceneController sceneController, IDialogManager dialogManager, IPresentRepository repository, ILoader loader, DropDecorationPerformanceModel dropDecorationPerformanceModel)
{
    /// <summary>
    /// Null means that the next GetHistoriesAsync has to ask the server.
    /// </summary>
    IReadOnlyList<PresentCellModel>? histories;

    public TabListModel TabListModel { get; } = new(Enum.GetValues<PresentTabIndex>().Length);
    public IReadOnlyList<PresentCellModel> Presents { get; private set; } = [];

    public async Task PrepareAsync()
    {
        // Each waiting row gets a callback that sends its own present alone.
        using (loader.ShowConnection())
            Presents = [.. (await repository.RequestPresentsAsync()).Select(present => new PresentCellModel(present, repository, dialogManager, () => Receive([present])))];
        await GetHistoriesAsync();
    }

    /// <summary>Asks the server again only after something was received.</summary>
    public async Task<IReadOnlyList<PresentCellModel>> GetHistoriesAsync()
    {
        if (histories != null) return histories;
        using (loader.ShowConnection())
            return histories = [.. (await repository.RequestPresentHistoriesAsync()).Select(present => new PresentCellModel(present, repository, dialogManager))];
    }

    public void ReceiveTogether() => Receive([.. Presents.Select(cell => cell.Present)]);

    void Receive(PresentItem[] presents) => ReceiveAsync(presents).Forget();

    async Task ReceiveAsync(PresentItem[] presents)
    {
        // ReceiveTogether on an empty box ends here without a request.
        if (presents.Length == 0) return;
        ReceivedPresents received;
        using (loader.ShowConnection()) received = await repository.RequestReceivePresentsAsync(presents);
        // Only ids named in the answer leave: of five sent with three received, two rows stay, as
        // the same objects.
        Presents = [.. Presents.Where(cell => !received.ReceivedPresentIds.Contains(cell.Present.PresentId))];
        // Forgotten before the reload, so a history tab drawn from then on includes what was just
        // received.
        histories = null;
        TabListModel.Reload();
        // Nothing was received: one present sent gets the text for a single item, two or more the
        // text for all.
        if (received.ReceivedItems.Count == 0)
        {
            await dialogManager.TellAsync(SceneText.Common.Error, presents.Length < 2 ? SceneText.Present.UnreceivableItem : SceneText.Present.UnreceivableAll);
            return;
        }
        await dialogManager.ShowAsync(new ItemsReceivedDialog.Input(received.ReceivedItems));
        dropDecorationPerformanceModel.ShowDropDecorationPerformance(received.DropDecorations);
    }

    public void OnBack() => sceneController.BackOr(SceneName.Menu);
}

/// <summary>A present with the times that its row tells.</summary>
/// <param name="receive">None for one that was received long ago.</param>
public sealed class PresentCellModel(PresentItem present, IPresentRepository repository, IDialogManager dialogManager, Action? receive = null)
{
    const int UrgentDays = 3;

    public PresentItem Present => present;
    public ItemIconModel ItemIconModel { get; } = new(present.Item, dialogManager);
    public bool IsReceived => present.ReceivedAt != null;
    /// <summary>
    /// A present without a limit is never urgent, since comparing null gives false. With 71 hours
    /// left it is urgent, with exactly 72 it is not.
    /// </summary>
    public bool IsUrgent => !IsReceived && present.ReceiveLimitAt < repository.Now.AddDays(UrgentDays);

    public string DateText =>
        present.ReceivedAt is { } received ? received.FormatToLocal(DateTimeFormatType.YearMonthDayHourMinute)
        : present.ReceiveLimitAt is { } limit ? DateTimeUtility.GetFutureTimeTextSimple(limit, repository.Now)
        : SceneText.Present.NoLimit.ToText();

    public void OnReceiveButton() => receive?.Invoke();
}
