namespace Hidamari.Client.Screens.Dialogs;

public abstract class DialogModelBase
{
    /// <summary>The first result closes the dialog; later ones change nothing, so use the Try methods.</summary>
    protected TaskCompletionSource<object?> ResultCompletionSource { get; } = new();

    public Task<object?> WaitResultAsync() => ResultCompletionSource.Task;
}
