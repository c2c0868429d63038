/*
 * Plays the reveal of granted decorations over a screen. Initialize subscribes to the published
 * batches, and each batch runs through ShowAsync, which queues it, loads its assets and switches
 * the overlay on and off. RunDropDecorationPerformanceAsync then darkens and blurs the screen and
 * leads one reused card through all decorations. Register must have run and the dependencies must
 * be set before Initialize.
 */
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Ui.Prompts;

namespace Hidamari.Game.Reveals.Drops;

/// <summary>Darkens and softens the screen and reveals one decoration after the other, each until a tap.</summary>
public sealed class DropDecorationPerformanceView : Component
{
    const float BlurDuration = 1 / 3f;

    public required SceneObject PerformanceAnimatorRoot { get; init; }
    public required TapScreenAnimator TapScreenAnimator { get; init; }
    public required Animator BackgroundAnimator { get; init; }

    /// <summary>
    /// One permit, so that only one batch at a time uses the overlay, its animators and the blur.
    /// </summary>
    readonly SemaphoreSlim turn = new(1, 1);
    DropDecorationPerformancePresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;
    BlurEffector blurEffector = null!;

    void Constructor(DropDecorationPerformancePresenter presenter, ISoundPlayer soundPlayer, BlurEffector blurEffector) =>
        (this.presenter, this.soundPlayer, this.blurEffector) = (presenter, soundPlayer, blurEffector);

    /// <summary>With all that belongs to it, in the scope of a screen that gives decorations.</summary>
    public void Register(ContainerBuilder builder)
    {
        builder.RegisterType<DropDecorationPerformanceModel>().InstancePerLifetimeScope();
        builder.RegisterType<DropDecorationPerformancePresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting(this);
    }

    /// <summary>By the screen's view, while it prepares.</summary>
    public void Initialize()
    {
        Object.Active = false;
        presenter.OnDecorationPerformanceObservable.Subscribe(models => ShowAsync(models).Forget()).AddTo(this);
    }

    /// <summary>What is granted while others are still shown waits for its turn. However a round ends, the screen is free afterwards.</summary>
    async Task ShowAsync(IReadOnlyList<GachaPerformanceAnimatorModel> models)
    {
        // Stands outside the try on purpose: if the wait is cancelled no permit was taken, and the
        // finally block must not give one back.
        await turn.WaitAsync(DestroyToken);
        try
        {
            var cards = await presenter.PrepareDecorationPerformanceAsync(models);
            TapScreenAnimator.Prepare();
            Object.Active = true;
            TapScreenAnimator.PlayDisable();
            await RunDropDecorationPerformanceAsync(cards, DestroyToken);
        }
        finally
        {
            // The round may end because the view was destroyed, and then its object must not be
            // touched any more.
            if (this.Exists()) Object.Active = false;
            turn.Release();
        }
    }

    public async Task RunDropDecorationPerformanceAsync(IReadOnlyList<GachaPerformanceAnimatorPresenter> cards, CancellationToken token)
    {
        // Stops when either the caller gives up or this view is destroyed.
        using var linked = CancellationTokenSource.CreateLinkedTokenSource(token, DestroyToken);
        // A single card serves the whole batch; view.Initialize hands it the next presenter in
        // each turn of the loop.
        var card = RevealCardLayout.Build();
        try
        {
            BackgroundAnimator.SetTrigger(DropPerformanceLayout.In);
            await blurEffector.ExecuteAsync(1, BlurDuration, linked.Token);
            PerformanceAnimatorRoot.Add(card);
            var view = card.Get<GachaPerformanceAnimatorView>()!;
            foreach (var one in cards)
            {
                view.Initialize(one, soundPlayer);
                await view.PlayAndWaitStartAnimationAsync(linked.Token);
                await TapScreenAnimator.WaitUntilTapAsync(TextLook.Cream, linked.Token);
                await view.PlayAndWaitEndAnimationAsync(linked.Token);
            }
        }
        finally
        {
            card.Destroy();
            BackgroundAnimator.SetTrigger(DropPerformanceLayout.Out);
            // Runs without a token, since a cancelled one would leave the screen blurred. At a
            // third of a second it also outlasts the .3 s fade of the background, which is
            // therefore finished before ShowAsync switches the object off.
            await blurEffector.ExecuteAsync(0, BlurDuration, default);
        }
    }
}
