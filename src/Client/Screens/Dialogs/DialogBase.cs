namespace Hidamari.Client.Screens.Dialogs;

/// <summary>
/// The root of a dialog of the game. Each dialog is a folder or a few files: the dialog with its nested Input and Output, a model that
/// completes the output, a view, often a presenter between them, and a <see cref="DialogLayout{TDialog,TModel}"/> that puts them together.
/// </summary>
public abstract class DialogBase : DialogManagement.DialogBase
{
    DialogViewBase view = null!;
    DialogModelBase model = null!;

    void Constructor(DialogViewBase view, DialogModelBase model) => (this.view, this.model) = (view, model);

    public override void Initialize(object? input) => Object.Get<DialogLifetimeScopeBase>()!.BuildWithData(input);

    public override Task PrepareAsync() => view.PrepareAsync();

    public override async Task<object?> RunAsync()
    {
        await view.OpenAnimationAsync();
        try { return await model.WaitResultAsync().WaitAsync(DestroyToken); }
        finally
        {
            if (!IsDestroyed) await view.CloseAnimationAsync();
        }
    }
}
