using Hidamari.Client.Ui.Buttons;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Prompts;

/// <summary>Asks for a tap anywhere and waits for it. One asks at a time; the next one waits until the prompt is gone.</summary>
public sealed class TapScreenAnimator : Component
{
    /// <summary>States of the prompt's animator.</summary>
    public const string In = "In", Out = "Out", Disable = "Disable";

    readonly SemaphoreSlim turn = new(1, 1);

    public required Label TapText { get; init; }
    public required AppButton TapButton { get; init; }
    public required Animator TapTextAnimator { get; init; }

    /// <summary>Seconds until the prompt may come again.</summary>
    public float TapTextHideAnimationDuration { get; init; } = 1.5f;

    public void Prepare() => (TapButton.IsEnable, TapText.Opacity) = (false, 0);

    public void PlayDisable() => TapTextAnimator.Play(Disable, 0);

    /// <param name="tapTextColor">Of the prompt; none asks without words.</param>
    public async Task WaitUntilTapAsync(Color? tapTextColor, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        await turn.WaitAsync(token);
        try
        {
            TapButton.IsEnable = true;
            (TapText.Color, TapText.Opacity) = (tapTextColor, tapTextColor == null ? 0 : 1);
            TapTextAnimator.Play(tapTextColor == null ? Disable : In, 0);
            await TapButton.WaitUntilClickAsync(token: token);
        }
        finally
        {
            TapButton.IsEnable = false;
            if (tapTextColor != null) TapTextAnimator.Play(Out, 0);
            ReleaseLaterAsync().Forget();
        }
    }

    async Task ReleaseLaterAsync()
    {
        try { await Wait.Seconds(TapTextHideAnimationDuration, DestroyToken); }
        finally { turn.Release(); }
    }
}
