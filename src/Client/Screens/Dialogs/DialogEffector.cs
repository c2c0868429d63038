using Hidamari.Client.Screens.Effects;

namespace Hidamari.Client.Screens.Dialogs;

/// <summary>Blurs the screen as long as anybody wants it: open dialogs, and presentations that cover the screen.</summary>
public sealed class DialogEffector : Component, ISharedComponent
{
    BlurEffector blurEffector = null!;
    int dialogCount;

    public bool IsBlurred => dialogCount > 0;

    void Constructor(BlurEffector blurEffector) => this.blurEffector = blurEffector;

    public Task SetBlurAsync(float duration, CancellationToken token = default) =>
        ++dialogCount >= 2 ? Task.CompletedTask : blurEffector.ExecuteAsync(1, duration, token, blurEffector.Intensity);

    public Task ResetBlurAsync(float duration, CancellationToken token = default) =>
        dialogCount == 0 || --dialogCount > 0 ? Task.CompletedTask : blurEffector.ExecuteAsync(0, duration, token, blurEffector.Intensity);
}
