/*
 * Fills the reveal card from a presenter and times its motions and sounds. For each decoration the
 * caller runs Initialize, then PlayAndWaitStartAnimationAsync, then PlayAndWaitEndAnimationAsync,
 * and may begin again with the next presenter. Two animators work side by side: the root's follows
 * the rarity, the icon's follows what the copy did. The waits go by the clock and not by the
 * animators, so durations and clips have to agree.
 */
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Reveals;

/// <summary>
/// The card that reveals a decoration: comes in with its stars, shows what the new copy did, waits for whoever plays it, and goes.
/// One card can show several decorations one after the other.
/// </summary>
public sealed class GachaPerformanceAnimatorView : Component
{
    public required SceneObject Root { get; init; }
    public required Animator RootAnimator { get; init; }
    public required Animator IconAnimator { get; init; }
    public required Image IconImage { get; init; }
    public required Image GhostIconImage { get; init; }
    public required Image IconBackgroundImage { get; init; }
    public required Image DecoTicketImage { get; init; }
    public required Image RarityFrame { get; init; }
    public required Label BeforeBreakLimitText { get; init; }
    public required Label AfterBreakLimitText { get; init; }
    public required Label NameText { get; init; }
    public required Label DescriptionText { get; init; }
    public required Label EffectValueText { get; init; }

    /// <summary>Not for what became a ticket.</summary>
    public required SceneObject EffectValueRoot { get; init; }

    /// <summary>Seconds until the card may be tapped away.</summary>
    public float ShowDurationWhenAcquiredFirstTime { get; init; } = 1.5f;
    public float ShowDurationWhenCountUpBreakLimit { get; init; } = 2.7f;
    public float ShowDurationWhenConvertedToTicket { get; init; } = 2;
    public float HideDuration { get; init; } = .6f;

    GachaPerformanceAnimatorPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    /// <summary>
    /// Hides Root and not the object that carries this component, so the view stays active while
    /// its card is out of sight.
    /// </summary>
    protected override void OnWake() => Root.Active = false;

    public void Initialize(GachaPerformanceAnimatorPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public async Task PlayAndWaitStartAnimationAsync(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        // All contents are set while Root is still hidden, so a reused card does not flash the
        // previous decoration.
        IconImage.Sprite = GhostIconImage.Sprite = presenter.IconSprite;
        IconBackgroundImage.Sprite = World.Content.Sprite(presenter.IconBackgroundSpriteName);
        RarityFrame.Color = ItemConstants.GetItemIconFrameColor(presenter.Rarity);
        // Otherwise an older ticket sprite may stay in the image, which does no harm because the
        // other icon clips keep the ticket transparent.
        if (presenter.IsConvertedToTicket) DecoTicketImage.Sprite = presenter.DecoTicketSprite;
        (NameText.Text, DescriptionText.Text) = (presenter.Name, presenter.Description);
        EffectValueText.Text = SceneText.Decoration.EffectValueFormat.ToText(presenter.FirstEffectValue);
        EffectValueRoot.Active = !presenter.IsConvertedToTicket;
        Root.Active = true;
        PlayRarityAnimation();
        await PlayIconAnimationAsync(linked.Token);
    }

    /// <summary>
    /// Runs before the icon's part, so an unknown rarity throws here before it can be used as an
    /// index for the fanfare.
    /// </summary>
    void PlayRarityAnimation() => RootAnimator.Play(presenter.Rarity switch
    {
        Rarity.OneStar => RevealMotions.Rarity1In,
        Rarity.TwoStar => RevealMotions.Rarity2In,
        Rarity.ThreeStar => RevealMotions.Rarity3In,
        var rarity => throw new InvalidOperationException($"Rarity'{rarity}'は不正な値です。"),
    });

    async Task PlayIconAnimationAsync(CancellationToken token)
    {
        var drop = presenter.DropDecoration;
        BeforeBreakLimitText.Text = $"+{drop.BeforeBreakLimit}";
        AfterBreakLimitText.Text = $"+{drop.AfterBreakLimit}";
        Play(presenter.RaritySoundData, token);
        // A ticket is tested first and returns, so the limit break motions and the meow of three
        // stars are left to decorations that were kept.
        if (presenter.IsConvertedToTicket)
        {
            await ShowAsync(RevealMotions.TicketIn, ShowDurationWhenConvertedToTicket, token);
            return;
        }
        if (presenter.Rarity == Rarity.ThreeStar) Play(presenter.CatMeowingSoundData, token);
        if (!drop.IsCountUpBreakLimit)
        {
            Play(presenter.NewSoundData, token);
            await ShowAsync(RevealMotions.NewDecoIn, ShowDurationWhenAcquiredFirstTime, token);
            return;
        }
        Play(presenter.DecoMixSoundData, token);
        // MaxBreakLimit counts the first copy too, hence the + 1. With a maximum of 5, reaching +3
        // gives 4 < 5 and the plain motion, while +4 gives 5 < 5, which is false, and plays the
        // motion with the Max mark. The first limit break is asked about before that and has its
        // own motion.
        var motion = drop.IsCountUpBleakLimitFirstTime ? RevealMotions.DecoCountUpFirstIn
            : drop.AfterBreakLimit + 1 < presenter.MaxBreakLimit ? RevealMotions.DecoCountUpIn : RevealMotions.DecoCountUpFirstMaxIn;
        await ShowAsync(motion, ShowDurationWhenCountUpBreakLimit, token);
    }

    Task ShowAsync(string motion, float seconds, CancellationToken token)
    {
        IconAnimator.Play(motion, 0);
        return Wait.Seconds(seconds, token);
    }

    public async Task PlayAndWaitEndAnimationAsync(CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        Play(presenter.DisappearSoundData, linked.Token);
        IconAnimator.SetTrigger(RevealMotions.Out);
        RootAnimator.SetTrigger(RevealMotions.Out);
        await Wait.Seconds(HideDuration, linked.Token);
        // Reached only when the wait runs to its end; on cancellation Root stays on, and the
        // caller has to remove the card.
        Root.Active = false;
    }

    /// <summary>The sound ends with the card.</summary>
    void Play(CueSoundData? sound, CancellationToken token)
    {
        // A sound that was not loaded is null and is skipped; the motion runs on without it.
        if (sound != null) soundPlayer.PlayAsync(sound, token).Forget();
    }
}
