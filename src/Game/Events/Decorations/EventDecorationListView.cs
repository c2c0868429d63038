/*
 * Shows the event's decorations in a grid with the total bonus and the number owned. PrepareAsync
 * lets the model load, makes one presenter for each icon model, waits for the pictures and fills
 * the list. From then on the model's reload signal rebuilds the list items from the same
 * presenters, without loading pictures again.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Events.Decorations;

public sealed class EventDecorationListView : Component, ISceneView
{
    public required ListBox<EventDecorationListItem> List { get; init; }
    public required Label EventDecorationEffectText { get; init; }
    public required Image RankingPointIcon { get; init; }

    /// <summary>Looks in from below where a short list leaves room.</summary>
    public required SceneObject IdleCat { get; init; }

    /// <summary>How many of them the player has.</summary>
    public required Label OwnedText { get; init; }
    public required TextButton SortButton { get; init; }
    public required TextButton OrderButton { get; init; }

    /// <summary>
    /// Three full rows of the three columns; a tenth decoration starts a fourth row and hides the
    /// cat.
    /// </summary>
    const int MostBesideCat = 9;

    /// <summary>
    /// Keyed by the model instances themselves. Sorting only rearranges those instances, so each
    /// lookup finds its presenter; a model made later would throw.
    /// </summary>
    Dictionary<EventDecorationItemIconModel, EventDecorationItemIconPresenter> icons = [];
    IAssetManager assetManager = null!;

    public EventDecorationListModel Model { get; private set; } = null!;

    void Constructor(EventDecorationListModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        icons = Model.DecorationItemIconModels.ToDictionary(icon => icon, icon => new EventDecorationItemIconPresenter(icon, assetManager));
        foreach (var icon in icons.Values) icon.Prepare();
        assetManager.LoadPicture(AssetPath.Event.GetRankingPointIconPath(Model.EventId), sprite => RankingPointIcon.Sprite = sprite);
        // The cells copy the sprites when they are filled, so the pictures must be there first.
        await assetManager.WaitAsync();
        EventDecorationEffectText.Text = SceneText.EventDecorationList.EffectFormat.ToText(Model.EffectTotalValue);
        OwnedText.Text = SceneText.EventDecorationList.OwnedFormat.ToText(icons.Keys.Count(icon => icon.EventDecoration.IsOwned), icons.Count);
        IdleCat.Active = icons.Count <= MostBesideCat;
        CreateDecorationItemIconViews();
        // Subscribed last: the sort during preparation has already signalled, and the first fill
        // above covers it.
        Model.OnReloadContents.Subscribe(_ => CreateDecorationItemIconViews()).AddTo(this);
    }

    void CreateDecorationItemIconViews()
    {
        var order = Model.DecorationOrder;
        List.Items = [.. Model.DecorationItemIconModels.Select(icon => new EventDecorationListItem(icons[icon], order))];
        (SortButton.Text, OrderButton.Text) = (order.SortTypeText, order.SortOrderText);
        OrderButton.Icon = order.IsDescending ? Sprites.Descending : Sprites.Ascending;
    }
}
