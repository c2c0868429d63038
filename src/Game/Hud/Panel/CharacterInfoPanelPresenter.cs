/*
 * Stands between the panel's view and its model: lists and scroll positions go down to the model,
 * page index and count come back up. For each item model it builds an item presenter, which offers
 * the texts and button types to show and turns each button tap into a
 * CharacterInfoPanelButtonType. Those taps don't return through the panel presenter; they leave
 * through the item model's click stream, to which the panel model listens.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Characters;
using Hidamari.Game.Items.Friendships;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Hud.Panel;

public sealed class CharacterInfoPanelPresenter(CharacterInfoPanelModel model, IAssetManager assetManager)
{
    public ReadOnlyReactiveProperty<int> IndicatorIndex => model.IndicatorIndex;
    public int IndicatorCount => model.IndicatorCount;
    public IReadOnlyList<CharacterInfoPanelItemPresenter> ItemPresenters { get; private set; } = [];

    public void UpdateItemList(IEnumerable<CharacterInfoPanelItemData> items)
    {
        // The model goes first, since the presenters are built from the item models it creates
        // here. Index for index, ItemPresenters matches ItemModels.
        model.UpdateItemList(items);
        ItemPresenters = [.. model.ItemModels.Select(item => new CharacterInfoPanelItemPresenter(item, assetManager))];
    }

    public void UpdateScrollPosition(float position) => model.UpdateScrollPosition(position);
}

public sealed class CharacterInfoPanelItemPresenter(CharacterInfoPanelItemModel model, IAssetManager assetManager)
{
    /// <summary>
    /// Built once with the item presenter. The icon gets the model's handler directly, which is how
    /// a follow request starts; there is no separate method for it here.
    /// </summary>
    public CharacterIconPresenter CharacterIcon { get; } =
        new(new(model.Item.CharacterItemIconId, model.Item.CharaIconColor, model.OnClickCharacterIcon), assetManager);

    public string Name => model.Item.Name;

    /// <summary>None for a character that is no cat of the player.</summary>
    public FriendshipLvGaugePresenter? FriendshipLvGauge { get; } = model.Item.Friendship is { } friendship ? new(friendship) : null;

    public CharacterInfoType CharacterInfoType => model.Item.CharacterInfoType;
    public FollowButtonType FollowButtonType => model.Item.FollowButtonType;
    public CostumeChangeType CostumeChangeType => model.Item.CostumeChangeType;
    public BrushingType BrushingType => model.Item.BrushingType;

    public void OnClickCharacterInfoButton() => model.OnClickButton(CharacterInfoPanelButtonType.Info);
    public void OnClickVoiceListButton() => model.OnClickButton(CharacterInfoPanelButtonType.VoiceList);
    public void OnClickCostumeButton() => model.OnClickButton(CharacterInfoPanelButtonType.Costume);
    public void OnClickBrushingButton() => model.OnClickButton(CharacterInfoPanelButtonType.Brushing);
}
