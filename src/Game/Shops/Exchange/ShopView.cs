/*
 * Connects the parts that the layout made with ShopPresenter. PrepareAsync waits for the pictures
 * and then subscribes to the active tab and to the list of items; after that these two streams
 * change the front, the list and the purse.
 */
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Shops.Exchange;

public sealed class ShopView : Component, ISceneView
{
    public required ShopTabs Tabs { get; init; }
    public required ListBox<ShopItemPresenter> List { get; init; }
    public required SceneObject EmptyRoot { get; init; }
    public required SpeechBubble Greeting { get; init; }
    public required ShopPurse Purse { get; init; }
    public required Image Front { get; init; }
    public required BackArrow BackButton { get; init; }
    public required DropDecorationPerformanceView DecorationPerformanceView { get; init; }

    ShopPresenter presenter = null!;

    /// <summary>
    /// An ordinary method despite its name. It must run before PrepareAsync, as the presenter is
    /// null until then.
    /// </summary>
    void Constructor(ShopPresenter presenter) => this.presenter = presenter;

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        BackButton.Object.Active = presenter.Model.EnableBackButton;
        Tabs.Prepare(presenter.Model.TabListModel, presenter.Tabs);
        // A shop without a front keeps the one already shown. EmptyFront, loaded only when there
        // are no shops, comes last.
        presenter.Model.TabListModel.ActiveTabIndex.Subscribe(tab => Front.Sprite = presenter.Tabs.ElementAtOrDefault(tab)?.Background ?? Front.Sprite ?? presenter.EmptyFront).AddTo(this);
        if (presenter.Tabs.Count == 0) Greeting.Text = SceneText.Shop.Closed.ToText();
        else if (presenter.Model.IsStall) TellWhatBringsKoban();
        presenter.CurrentShopItems.Subscribe(Show).AddTo(this);
        DecorationPerformanceView.Initialize();
    }

    void TellWhatBringsKoban()
    {
        Greeting.Text = SceneText.Shop.StallGreeting.ToText();
        ((RectTransform)Greeting.Transform).Height = 120;
    }

    public void OnBack() => presenter.Model.OnBack();

    /// <summary>
    /// Runs at once on subscribing, then for each new list, so an exchange also takes the player
    /// back to the top.
    /// </summary>
    void Show(IReadOnlyList<ShopItemPresenter> items)
    {
        List.Items = items;
        List.JumpTo(0);
        EmptyRoot.Active = items.Count == 0;
        Purse.Show(items);
    }
}
