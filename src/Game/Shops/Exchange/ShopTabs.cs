using Hidamari.Client.Ui.Tabs;

namespace Hidamari.Game.Shops.Exchange;

/// <summary>The signs of the shops side by side. More than fit can be pushed along.</summary>
public sealed class ShopTabs : Component, ICompound
{
    /// <summary>Room for shadows beside the first tab, and above for what is over soon.</summary>
    const float Height = 84, Margin = 12, Above = 20;

    /// <summary>How much of its neighbours the chosen tab shows.</summary>
    const float Beside = 96;

    readonly RectTransform content = Place.Sized(100, 100).WithPivot(0, 1);
    readonly ScrollArea area;

    /// <param name="place">As wide as the row may become.</param>
    public ShopTabs(RectTransform place)
    {
        area = new() { Content = content, Across = true, Up = false };
        place.StoredSize = place.StoredSize with { Y = Height + Above + Margin };
        _ = new SceneObject("Shops", place)
        {
            this, new SceneObject("View", Place.Fill()) { area, new ClipBox(), new SoftEnds(), new TouchArea(), new SceneObject("Content", content) },
            new MoreArrow(area, Place.Right(26, 4, 64, 64)),
        };
    }

    public void Prepare(TabListModel model, IReadOnlyList<ShopTabPresenter> shops)
    {
        var tabs = new TabListView(Place.TopLeft(Margin, Above + Height / 2, 0, Height).WithPivot(0, .5f), [.. shops.Select(shop => (Caption)shop.Name)]);
        for (var i = 0; i < shops.Count; i++)
        {
            tabs.Tabs[i].Picture = shops[i].Icon;
            if (shops[i].TimeLeft is { } left) tabs.Tabs[i].Add(new Tag(left, Sprites.TagCoral, Place.TopRight(70, 0, 160, 34)));
        }
        tabs.FitWords();
        content.Object.Add(tabs);
        tabs.Prepare(model);
        (content.Width, content.Height) = (((RectTransform)tabs.Transform).Width + 2 * Margin, Height + Above + Margin);
        // Few of them stand in the middle.
        var place = (RectTransform)Transform;
        place.Width = Math.Min(place.Width, content.Width);
        model.ActiveTabIndex.Subscribe(chosen =>
        {
            if (tabs.Tabs.ElementAtOrDefault(chosen) is { } tab) Show(tab);
        }).AddTo(this);
    }

    void Show(TabView tab)
    {
        var (left, width) = (Margin + ((RectTransform)tab.Transform).AnchoredPosition.X, ((RectTransform)tab.Transform).Width);
        area.ShowAcross(left - Beside, left + width + Beside);
    }
}
