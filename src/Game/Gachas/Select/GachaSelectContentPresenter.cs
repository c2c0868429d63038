/*
 * Collects what one machine's page needs to draw itself, as told by the gacha's background data.
 * Prepare only starts the loads, and each callback fills its property or slot when its asset
 * arrives. Until the asset manager has been awaited, nulls and missing cats may just mean that a
 * load is still under way.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Gachas.Select.Particles;

namespace Hidamari.Game.Gachas.Select;

/// <summary>The pictures of one machine's page.</summary>
public sealed class GachaSelectContentPresenter(Gacha gacha, IAssetManager assetManager)
{
    readonly GachaSelectBackgroundData look = gacha.BackgroundData;

    public Gacha Gacha => gacha;
    public Sprite? LogoSprite { get; private set; }
    public Sprite? ContentSprite { get; private set; }

    /// <summary>A pattern that repeats itself, or one picture as large as the page.</summary>
    public Sprite? BackgroundSprite { get; private set; }
    public bool IsPattern => look.BackgroundType == GachaSelectBackgroundType.Pattern;

    /// <summary>None where draws give no points.</summary>
    public Sprite? PointIconSprite { get; private set; }

    /// <summary>The cats that wear something for the occasion.</summary>
    public Dictionary<int, SkeletonData> DressedCats { get; } = [];
    public GachaSelectParticle? ParticleTemplate { get; private set; }
    /// <summary>
    /// Has its full length from the start, so each texture can land in its own slot in whatever
    /// order they arrive.
    /// </summary>
    public Texture?[] ParticleTexture { get; } = new Texture?[gacha.BackgroundData.ParticleTextures.Length];

    /// <summary>
    /// Empty for a machine without an end.
    /// </summary>
    public string EndTimeText => gacha.EndTime is { } end ? SceneText.Common.LimitTimeUntil.ToText(end.FormatToLocal(DateTimeFormatType.YearMonthDayHourMinute)) : "";

    /// <summary>Only asks for them; await the asset manager.</summary>
    public void Prepare()
    {
        assetManager.Load<Sprite>(AssetPath.Gacha.GetBannersImagePath(look.BannerLogoPath), sprite => LogoSprite = sprite);
        assetManager.Load<Sprite>(AssetPath.Gacha.GetBannersImagePath(look.BannerContentPath), sprite => ContentSprite = sprite);
        // An empty path leaves the sprite null, which marks a machine without points.
        if (gacha.GachaPointIconPath.Length > 0) assetManager.Load<Sprite>(gacha.GachaPointIconPath, sprite => PointIconSprite = sprite);
        if (look.BackgroundType != GachaSelectBackgroundType.None)
            assetManager.Load<Sprite>(AssetPath.Gacha.GetBackgroundsImagePath(look.BackgroundPath), sprite => BackgroundSprite = sprite);
        // Costumes are optional, so the catalog is asked first. A cat without one gets no entry,
        // and GachaCrew then builds it with null for its costume.
        foreach (var cat in GachaCrew.Cats)
            if (AssetPath.Gacha.GetCrewPath(look.BannerContentPath, cat) is var path && assetManager.ExistsInCatalog(path))
                assetManager.Load<SkeletonData>(path, data => DressedCats[cat] = data!);
        // Leaves the method for good, so loads that do not concern particles belong above this
        // line.
        if (look.SelectParticleType == GachaSelectParticleType.None) return;
        assetManager.Load<GachaSelectParticle>(AssetPath.Gacha.GetParticlesPath((int)look.SelectParticleType), particle => ParticleTemplate = particle);
        // Each callback keeps its own index, which holds the textures in the order of their names.
        foreach (var (i, name) in look.ParticleTextures.Index())
            assetManager.Load<Texture>(AssetPath.Gacha.GetParticlesImagePath(name), texture => ParticleTexture[i] = texture);
    }
}
