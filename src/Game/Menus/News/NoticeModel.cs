/*
 * Loads the notices, sorts them into tabs and keeps track of which one is open and which are
 * unread. PrepareAsync must finish first: it fills CellModelsAll, from which the tab contents and
 * the badges are derived. Selecting a cell goes through its callback to OnSelectNotice, which
 * stores the mark, opens the notice and updates the tab badges. The view only follows the reactive
 * properties.
 */
using Hidamari.Engine.Hosting;
using Hidamari.Client.Domain.News;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Menus.News;

public sealed class NoticeModel(ISceneController sceneController, INoticeRepository repository, ILoader loader) : IDisposable
{
    /// <summary>
    /// Gives the number of tabs and of badges. The values also serve as indexes into tabBadges, so
    /// they must run from 0 without gaps.
    /// </summary>
    static readonly NoticeTabType[] tabs = Enum.GetValues<NoticeTabType>();

    readonly ReactiveProperty<IReadOnlyList<NoticeCellModel>> currentTabCellModels = new([]);
    readonly ReactiveProperty<bool>[] tabBadges = [.. tabs.Select(_ => new ReactiveProperty<bool>())];
    readonly ReactiveProperty<Notices?> shown = new();
    IDisposable? following;

    public TabListModel TabListModel { get; } = new(tabs.Length);
    public IReadOnlyList<NoticeCellModel> CellModelsAll { get; private set; } = [];
    public ReadOnlyReactiveProperty<IReadOnlyList<NoticeCellModel>> CurrentTabCellModels => currentTabCellModels;

    /// <summary>Of each tab: something in it is unread.</summary>
    public IReadOnlyList<ReadOnlyReactiveProperty<bool>> TabBadges => tabBadges;

    /// <summary>The notice that is open; none while the list is seen.</summary>
    public ReadOnlyReactiveProperty<Notices?> Shown => shown;

    public async Task PrepareAsync()
    {
        using (loader.ShowConnection())
            CellModelsAll = [.. (await repository.RequestNoticeAsync()).Select(notice => new NoticeCellModel(notice, OnSelectNotice))];
        // Must come after the load, since the handler filters CellModelsAll. Each change of tab
        // lists the newest first and closes an open notice.
        following = TabListModel.ActiveTabIndex.Subscribe(tab =>
        {
            currentTabCellModels.OnNext([.. GetCellModelsByTab((NoticeTabType)tab).OrderByDescending(cell => cell.Notice.StartedAt)]);
            Hide();
        });
        ApplyBadges();
    }

    /// <summary>
    /// Important gathers the three genres other than Event by name, so a new genre would appear
    /// under All alone until it is added here.
    /// </summary>
    IEnumerable<NoticeCellModel> GetCellModelsByTab(NoticeTabType tab) => tab switch
    {
        NoticeTabType.All => CellModelsAll,
        NoticeTabType.Event => CellModelsAll.Where(cell => cell.Notice.Genre == NoticeType.Event),
        NoticeTabType.Important => CellModelsAll.Where(cell => cell.Notice.Genre is NoticeType.Update or NoticeType.Bug or NoticeType.Other),
        _ => throw new ArgumentOutOfRangeException(nameof(tab), tab, null),
    };

    void ApplyBadges()
    {
        foreach (var tab in tabs) tabBadges[(int)tab].Value = GetCellModelsByTab(tab).Any(cell => cell.Badge.CurrentValue);
    }

    /// <summary>
    /// The cell must be marked before ApplyBadges, which reads the cells. If the only unread notice
    /// is an event, opening it clears the badges of both All and Event.
    /// </summary>
    void OnSelectNotice(NoticeCellModel cell)
    {
        repository.SetRead(cell.Notice.Id);
        cell.MarkRead();
        shown.Value = cell.Notice;
        ApplyBadges();
    }

    /// <summary>
    /// The null in between also lets the same notice be opened twice in a row, as an equal value
    /// wouldn't be announced.
    /// </summary>
    public void Hide() => shown.Value = null;

    /// <summary>Closes the open notice first.</summary>
    public void OnBack()
    {
        if (shown.Value != null) Hide();
        else sceneController.BackOr(SceneName.Menu);
    }

    /// <param name="link">An address for the browser, or the name of a screen.</param>
    public void OnLink(string link)
    {
        // The comparison minds case, and https passes too. Anything else is taken for a screen
        // name and clears the history.
        if (link.StartsWith("http", StringComparison.Ordinal)) WebBrowser.Open(link);
        else sceneController.GoNext(SceneHistoryBehaviour.Clear, link);
    }

    public void Dispose()
    {
        // Goes first, so that no change of tab can reach properties already disposed.
        following?.Dispose();
        currentTabCellModels.Dispose();
        shown.Dispose();
        foreach (var badge in tabBadges) badge.Dispose();
    }
}

/// <summary>
/// A notice with its own unread state. MarkRead changes the badge only; the lasting mark is stored
/// by the repository.
/// </summary>
public sealed class NoticeCellModel(Notices notice, Action<NoticeCellModel> select)
{
    readonly ReactiveProperty<bool> badge = new(!notice.Read);

    public Notices Notice => notice;

    /// <summary>Unread.</summary>
    public ReadOnlyReactiveProperty<bool> Badge => badge;

    public void OnSelectNotice() => select(this);
    public void MarkRead() => badge.Value = false;
}
