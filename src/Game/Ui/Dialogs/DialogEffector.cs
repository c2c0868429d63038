/*
 * Counts the wishes for blur in dialogCount, so only the first set starts it and only the last
 * reset ends it. Each SetBlurAsync therefore needs one ResetBlurAsync.
 */
using Hidamari.Engine.Objects;
using Hidamari.Game.Presentation.Effects;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Ui.Dialogs;

/// <summary>Softens the screen as long as anybody above it wants that.</summary>
public sealed class DialogEffector : Component, ISharedComponent
{
    BlurEffector blurEffector = null!;
    int dialogCount;

    void Constructor(BlurEffector blurEffector) => this.blurEffector = blurEffector;

    /// <summary>
    /// Two dialogs take the count through 1, 2, 1, 0; the effector runs at the first 1 and at 0.
    /// </summary>
    public Task SetBlurAsync(float duration, CancellationToken token = default) =>
        ++dialogCount > 1 ? Task.CompletedTask : blurEffector.ExecuteAsync(1, duration, token);

    /// <summary>
    /// A reset at zero changes nothing, so the count can't become negative.
    /// </summary>
    public Task ResetBlurAsync(float duration, CancellationToken token = default) =>
        dialogCount == 0 || --dialogCount > 0 ? Task.CompletedTask : blurEffector.ExecuteAsync(0, duration, token, from: 1);
}
