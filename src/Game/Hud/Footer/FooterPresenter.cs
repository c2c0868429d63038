/*
 * Gives the footer's view one place to read from: the model itself, badge counts from the
 * repository, day and night from the time cycle, and a face picture loaded through the asset
 * manager.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Hud.Panel;

namespace Hidamari.Game.Hud.Footer;

public sealed class FooterPresenter(FooterModel model, IFooterRepository repository, IReadonlyTimeCycle timeCycle, IAssetManager assetManager)
{
    public FooterModel Model => model;
    public ReadOnlyReactiveProperty<int> GachaBadgeCount => repository.GachaBadgeCount;
    public ReadOnlyReactiveProperty<int> MissionBadgeCount => repository.MissionBadgeCount;
    public Observable<TimeCycle> OnTimeCycleChanged => timeCycle.OnTimeCycleChanged;
    public bool IsNightTime => timeCycle.IsNightTime;
    /// <summary>
    /// Built once, together with this presenter, from the model's own panel model, so each opening
    /// of the panel meets the same presenter.
    /// </summary>
    public CharacterInfoPanelPresenter CharacterInfoPanelPresenter { get; } = new(model.CharacterInfoPanelModel, assetManager);

    /// <summary>The first of the panel stands for all characters, dressed as it is now.</summary>
    public Task<Sprite?> LoadFaceAsync() => assetManager.LoadPictureNowAsync(AssetPath.Character.GetIconPath(model.GetCharacterInfoPanelItemList()[0].CharacterItemIconId));
}
