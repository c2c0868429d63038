using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Ui.Tabs;

/// <summary>
/// A row of tabs: new TabListView(Place.Top(0, 250, 1000, 84), SceneText.X, SceneText.Y). Call Prepare with a model of as many tabs, and
/// follow the model's ActiveTabIndex.
/// </summary>
public class TabListView : Component, ICompound
{
    const float Gap = 12;

    readonly TabView[] tabs;
    TabListModel? model;

    /// <param name="place">84 high.</param>
    public TabListView(RectTransform place, params Caption[] captions) : this(place, Gap, TabLook.Tabs, captions) { }

    private protected TabListView(RectTransform place, float gap, TabLook look, Caption[] captions)
    {
        var part = 1f / captions.Length;
        tabs = [.. captions.Select((caption, i) => new TabView(caption, look, Between(i * part, (i + 1) * part, gap), () => model?.SetActiveTabIndex(i)))];
        var root = new SceneObject("Tabs", place) { this };
        foreach (var tab in tabs) root.Add(tab);
    }

    static RectTransform Between(float from, float to, float gap) =>
        new() { AnchorMin = new(from, 0), AnchorMax = new(to, 1), StoredSize = new(-gap, 0), AnchoredPosition = default };

    /// <summary>For badges and icons.</summary>
    public IReadOnlyList<TabView> Tabs => tabs;

    public int TabNum => tabs.Length;
    public ReadOnlyReactiveProperty<int> ActiveTabIndex => (model ?? throw new InvalidOperationException("The tabs have no model yet.")).ActiveTabIndex;

    /// <summary>Makes each tab as wide as its words, and the row as wide as all of them.</summary>
    public void FitWords()
    {
        var at = 0f;
        foreach (var tab in tabs)
        {
            var (place, width) = ((RectTransform)tab.Transform, tab.Wish);
            (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 0), new(0, 1), new(0, .5f));
            (place.StoredSize, place.AnchoredPosition) = (place.StoredSize with { X = width }, new(at, 0));
            at += width + Gap;
        }
        ((RectTransform)Transform).Width = at - Gap;
    }

    public void Prepare(TabListModel model)
    {
        this.model = model;
        model.ActiveTabIndex.Subscribe(chosen =>
        {
            for (var i = 0; i < tabs.Length; i++) tabs[i].IsChosen = i == chosen;
        }).AddTo(this);
    }
}

/// <summary>Two or three words on one track, of which the chosen one lies under a knob: for settings.</summary>
public sealed class ChoiceSwitch : TabListView
{
    /// <param name="place">84 high.</param>
    public ChoiceSwitch(RectTransform place, params Caption[] captions) : base(place, 12, TabLook.Switch, captions) => Object.Add(new Skin(Sprites.SwitchTrack) { TakesTouches = false });
}
