using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Panel;

namespace Hidamari.Game.Hud.Footer;

public sealed class FooterPresenter(FooterModel model, IFooterRepository repository, IReadonlyTimeCycle timeCycle, IAssetManager assetManager)
{
    public ReadOnlyReactiveProperty<bool> IsVisible => model.IsVisible;
    public ReadOnlyReactiveProperty<bool> IsVisibleCharacterPanel => model.IsVisibleCharacterPanel;
    public ReadOnlyReactiveProperty<bool> IsMenuBadge => model.IsMenuBadge;
    public ReadOnlyReactiveProperty<int> GachaBadgeCount => repository.GachaBadgeCount;
    public ReadOnlyReactiveProperty<int> MissionBadgeCount => repository.MissionBadgeCount;
    public Observable<FooterButtonType> OnShow => model.OnShow;
    public Observable<TimeCycle> OnTimeCycleChanged => timeCycle.OnTimeCycleChanged;
    public bool IsNightTime => timeCycle.IsNightTime;
    public CharacterInfoPanelPresenter CharacterInfoPanelPresenter { get; } = new(model.CharacterInfoPanelModel, assetManager);

    public Task PrepareAsync() => model.PrepareAsync();

    /// <summary>The first of the panel stands for all characters, dressed as it is now.</summary>
    public Task<Sprite?> LoadFaceAsync() => assetManager.LoadPictureNowAsync(AssetPath.Character.GetIconPath(GetCharacterInfoPanelItemList()[0].CharacterItemIconId));

    public Task<bool> PrepareOnValueChange(FooterButtonType button) => model.PrepareOnValueChange(button);
    public Task OnValueChange(FooterButtonType button, bool isOn = false) => model.OnValueChange(button, isOn);
    public List<CharacterInfoPanelItemData> GetCharacterInfoPanelItemList() => model.GetCharacterInfoPanelItemList();
}
