using Hidamari.Client.Screens.Effects;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Blurs the screen as long as anybody wants it: open dialogs, and presentations that cover the screen.</summary>
public sealed class DialogEffector : Component, ISharedComponent
{
    /// <summary>Often the next dialog follows at once; the screen must not flash up between them.</summary>
    const float Linger = .15f;

    BlurEffector blurEffector = null!;
    int dialogCount;

    public bool IsBlurred => dialogCount > 0;

    void Constructor(BlurEffector blurEffector) => this.blurEffector = blurEffector;

    public Task SetBlurAsync(float duration, CancellationToken token = default) =>
        ++dialogCount >= 2 ? Task.CompletedTask : blurEffector.ExecuteAsync(1, duration, token, blurEffector.Intensity);

    /// <summary>Goes on when whoever asked for it is gone.</summary>
    public async Task ResetBlurAsync(float duration)
    {
        if (dialogCount == 0 || --dialogCount > 0) return;
        await Wait.Seconds(Linger, DestroyToken);
        if (!IsBlurred) await blurEffector.ExecuteAsync(0, duration, DestroyToken, blurEffector.Intensity);
    }
}
