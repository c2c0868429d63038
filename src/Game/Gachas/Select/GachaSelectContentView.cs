/*
 * Builds one page of the gacha carousel and shows or hides it through the alpha of a CanvasGroup.
 * The constructor puts together the whole object tree from a presenter, with the cats split into a
 * layer behind the machine and one before it, and copies the particle template into the air layer.
 * Afterwards GachaSelectView drives the page: SetCurrentSelect makes it visible and starts or
 * stops the particles, and OutFocus hides it.
 */
using Hidamari.Game.Gachas.Select.Particles;

namespace Hidamari.Game.Gachas.Select;

/// <summary>One machine with everything round it. Unseen until it is turned to, and again when the next one stands still.</summary>
public sealed class GachaSelectContentView : Component, ICompound
{
    readonly CanvasGroup group = new() { Alpha = 0 };
    readonly GachaSelectParticle? particle;

    /// <summary>
    /// The sprites are read right here, so the presenter's assets have to be loaded before a page
    /// is built.
    /// </summary>
    public GachaSelectContentView(GachaSelectContentPresenter presenter)
    {
        var (background, air) = (new Image(presenter.BackgroundSprite) { HidesWithoutSprite = true, TakesTouches = false }, new SceneObject("Air", Place.Top(0, 670, 1080, 1340)));
        if (presenter.IsPattern) background.Kind = ImageKind.Tiled;
        _ = new SceneObject($"Gacha {presenter.Gacha.GachaGroupId}", Place.Fill())
        {
            this, group,
            new SceneObject("Background", Place.Top(0, 670, 1080, 1340)) { background },
            GachaCrew.Build(isBehind: true, presenter.DressedCats),
            new SceneObject("Content", Place.Top(0, 716, 1080, 1080)) { new Image(presenter.ContentSprite) { HidesWithoutSprite = true, TakesTouches = false } },
            GachaCrew.Build(isBehind: false, presenter.DressedCats),
            air,
            new SceneObject("Logo", Place.Top(0, 240, 740, 136)) { new Image(presenter.LogoSprite) { HidesWithoutSprite = true, TakesTouches = false } },
        };
        if (presenter.EndTimeText is { Length: > 0 } end) Object.Add(new Tag(end, Sprites.TagPaper, Place.Top(0, 330, 0, 48)).Object);
        if (presenter.ParticleTemplate is not { } template) return;
        // Initialize has to come before Configure, which drops a picture when there is no emitter
        // for it yet.
        particle = template.Object.CopyInto(air).Get<GachaSelectParticle>()!;
        particle.Initialize();
        foreach (var texture in presenter.ParticleTexture)
            if (texture != null) particle.Configure(texture);
    }

    /// <summary>The machine that the player turns to. The one before stays in view until it has gone by.</summary>
    public void SetCurrentSelect(bool isCurrent)
    {
        if (isCurrent) group.Alpha = 1;
        particle?.SetActive(isCurrent);
    }

    public void OutFocus() => group.Alpha = 0;
}
