namespace Hidamari.Client.Ui.Tabs;

/// <summary>Which of several tabs is chosen.</summary>
public sealed class TabListModel
{
    readonly ReactiveProperty<int> activeTabIndex;

    public TabListModel(int tabNum, int firstViewIndex = 0) => (TabNum, activeTabIndex) = (tabNum, new(firstViewIndex));

    public int TabNum { get; }

    /// <summary>The index on subscribing, then each change.</summary>
    public ReadOnlyReactiveProperty<int> ActiveTabIndex => activeTabIndex;

    public void SetActiveTabIndex(int index) => activeTabIndex.Value = index;

    /// <summary>Tells the present index again, so that its list is filled anew.</summary>
    public void Reload() => activeTabIndex.OnNext(activeTabIndex.Value);
}
