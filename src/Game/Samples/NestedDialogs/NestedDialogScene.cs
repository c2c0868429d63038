/*
 * Opens the first dialog of the stack when asked to; the screen loads nothing, so its preparation
 * is complete at once.
 */
namespace Hidamari.Game.Samples.NestedDialogs;

/// <summary>Dialogs that open further ones above themselves.</summary>
public sealed class NestedDialogScene : SampleScene<NestedDialogView>;

public sealed class NestedDialogLifetimeScope : LifetimeScopeBase;

public sealed class NestedDialogView : Component, ISceneView
{
    IDialogManager dialogManager = null!;

    void Constructor(IDialogManager dialogManager) => this.dialogManager = dialogManager;

    public Task PrepareAsync() => Task.CompletedTask;

    /// <summary>
    /// Not awaited: the dialog's Output is not used here.
    /// </summary>
    public void ShowDialog() => dialogManager.ShowAsync(new SampleNestedDialog.Input()).Forget();
}
