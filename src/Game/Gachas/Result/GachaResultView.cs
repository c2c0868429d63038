/*
 * Shows a draw's result step by step and handles the two ways out. PrepareAsync must finish before
 * RunAsync, as it fills the lists of icons and gains that the reveal plays. RunAsync locks the
 * buttons, reveals the icons, counts up the gains, waits for a calm hand and lets the model show
 * its guide, then frees the buttons. The leaving token links the ways out to this run: going back
 * or being destroyed cuts it short.
 */
using Hidamari.Client.Core.Input;
using Hidamari.Client.Core.Values;
using Hidamari.Game.Gachas.Drawing;

namespace Hidamari.Game.Gachas.Result;

public sealed class GachaResultView : Component, ISceneView
{
    const float IconStartAnimationInterval = .05f, IconLoopAnimationDelay = .2f, GainSeconds = .6f;

    /// <summary>Who has tapped through ten capsules taps on, and must not hit the next draw: the buttons wait for a hand that has rested so long. Who taps on all the same means them.</summary>
    const double CalmSeconds = .6, MostSeconds = 3;

    public required SceneObject Icons { get; init; }

    /// <summary>What else has grown.</summary>
    public required SceneObject Gains { get; init; }
    public required TextButton GachaTopButton { get; init; }
    public required TextButton PullAgainButton { get; init; }
    public required AppButtonExclusivePresenter Buttons { get; init; }

    readonly List<GachaResultIconView> icons = [];

    /// <summary>The numbers of what has grown, each from 0 for its old value to 1 for its new one.</summary>
    readonly List<Action<float>> gains = [];
    /// <summary>
    /// Cancelled by GoBackAsync and again by OnDestroy; the second time has no effect.
    /// </summary>
    readonly CancellationTokenSource leaving = new();
    GachaResultPresenter presenter = null!;
    ISoundPlayer soundPlayer = null!;

    GachaResultModel Model => presenter.Model;

    /// <summary>
    /// An ordinary method in spite of its name. The layout creates the view without services, and
    /// these two must be set before PrepareAsync.
    /// </summary>
    void Constructor(GachaResultPresenter presenter, ISoundPlayer soundPlayer) => (this.presenter, this.soundPlayer) = (presenter, soundPlayer);

    public async Task PrepareAsync()
    {
        await presenter.PrepareAsync();
        // Stored in a list because Lay builds new views each time its result is walked through.
        icons.AddRange(ResultTable.Lay(presenter.ResultIconPresenters));
        foreach (var icon in icons) Icons.Add(icon);
        if (presenter.ResultIconPresenters is [var lone]) Icons.Add(ResultTable.NameOf(lone));
        ShowGains();
        PullAgainButton.Object.Active = Model.CanPullAgain;
        PullAgainButton.Price = DrawPrice.Of(Model.Ways);
        GachaTopButton.OnClickAsObservable.Subscribe(_ => GoBackAsync().Forget()).AddTo(this);
        PullAgainButton.OnClickAsObservable.Subscribe(_ => PullAgainAsync().Forget()).AddTo(this);
        await soundPlayer.PlayBgmAsync(presenter.BgmData!);
    }

    void ShowGains()
    {
        var result = Model.Result;
        Add(presenter.GachaPointIconSprite, SceneText.Gacha.GachaPoint, SceneText.Gacha.GachaPointFormat, result.BeforeGachaPoint, result.AfterGachaPoint);
        Add(World.Content.Sprite(Sprites.Thumb), SceneText.GachaResult.DecorationEffectMessage, SceneText.Decoration.EffectValueFormat, result.BeforeDecorationEffect, result.AfterDecorationEffect);

        void Add(Sprite? picture, SceneTextId name, SceneTextId format, int before, int after)
        {
            // A value that stayed the same gets no row.
            if (before == after) return;
            var row = ChangeRow.Build(Place.Sized(896, 84), picture, name.ToText(), Text(before), Text(after), TextLook.Price);
            row.Add(new Skin(Sprites.RowPlain));
            Gains.Add(row);
            var number = row.Find("After")!.Get<Label>()!;
            // From 1240 to 1406, a share of .5 shows 1323. At 1 the result is exactly the new
            // value.
            gains.Add(share => number.Text = Text((int)MathF.Round(before + (after - before) * share)));
            // Puts the old value in place of the new one that the row was built with, until the
            // counting starts.
            gains[^1](0);

            string Text(int value) => format.ToText(value.ToStringWithComma());
        }
    }

    /// <summary>One thing after the other. Until all lie there, nothing can be pressed; who leaves by the back key ends it.</summary>
    public async Task RunAsync()
    {
        // Freed in the finally block, so a cancelled or failed reveal does not leave the buttons
        // locked.
        Buttons.SetAvailable(false);
        try
        {
            await RevealAsync(leaving.Token);
            await Model.OnFinishResultAsync(presenter.ResultIconPresenters.Any(icon => icon.Rarity == Rarity.ThreeStar), leaving.Token);
        }
        finally { Buttons.SetAvailable(true); }
    }

    async Task RevealAsync(CancellationToken token)
    {
        foreach (var icon in icons)
        {
            icon.PlayStartAnimation();
            soundPlayer.Play(presenter.IconSoundData!.SetUniqueKeyId());
            // Entrances overlap: with ten icons the last starts .45 seconds after the first, and
            // the gains begin at .5.
            await Wait.Seconds(IconStartAnimationInterval, token);
        }
        // Not awaited; the numbers run up while the loops start and the wait for calm goes on.
        CountGains();
        await Wait.Seconds(IconLoopAnimationDelay, token);
        foreach (var icon in icons) icon.PlayLoopAnimation();
        var start = World.Clock.RealTime;
        var lastTouch = start;
        // Counting from the start, the wait lasts at least .6 seconds. A last tap at 1.0 ends it
        // just after 1.6, and steady tapping ends it just after 3.
        await Wait.Until(() =>
        {
            if (InputTouch.IsTouched) lastTouch = World.Clock.RealTime;
            return World.Clock.RealTime - lastTouch > CalmSeconds || World.Clock.RealTime - start > MostSeconds;
        }, token);
    }

    void CountGains() => Tween.Run(Gains, GainSeconds, share => gains.ForEach(show => show(share)));

    /// <summary>However it ends, the buttons can be used again.</summary>
    async Task PullAgainAsync()
    {
        try { await Model.PullAgainAsync(); }
        finally { Buttons.SetAvailable(true); }
    }

    public Task GoBackAsync()
    {
        // Comes before the change of scene, so that the run does not go on to open the guide
        // meanwhile.
        leaving.Cancel();
        return Model.GoToListAsync();
    }

    protected override void OnDestroy() => leaving.Cancel();
}
