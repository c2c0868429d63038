using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Engine.Logging;

namespace Hidamari.Client.Screens.Lifecycle;

/// <summary>
/// Where failures end that nobody handles: the first one tells the player and starts the game anew. What follows it is dropped, since
/// the restart makes a new handler.
/// </summary>
public sealed class ExceptionHandler(
    IDialogManager dialogCreator, ISceneController sceneController, BuiltinSettings builtinSettings, GlobalSettings globalSettings) : IDisposable
{
    /// <summary>A cancelled flow is no failure. The platform often throws the second kind for the first.</summary>
    static readonly string[] cancellations = [nameof(OperationCanceledException), nameof(TaskCanceledException)];

    readonly World world = World.Current;
    int isHandling;
    bool isListening;

    /// <summary>Once in the life of the process: the log keeps only exceptions.</summary>
    public static void LogOff() => Log.ExceptionsOnly = true;

    public void Run()
    {
        if (isListening) return;
        isListening = true;
        Log.Written += OnLog;
        world.Failed += OnUnobservedTaskException;
    }

    public void Stop()
    {
        isListening = false;
        Log.Written -= OnLog;
        world.Failed -= OnUnobservedTaskException;
    }

    public void Dispose() => Stop();

    void OnLog(LogEntry entry)
    {
        if (entry.Kind == LogKind.Exception && !cancellations.Any(name => entry.Message.StartsWith(name, StringComparison.Ordinal))) Handle();
    }

    void OnUnobservedTaskException(Exception exception) => Handle();

    /// <summary>Failures arrive on whatever thread they happened.</summary>
    void Handle()
    {
        if (Interlocked.Exchange(ref isHandling, 1) == 0) world.Tasks.Post(_ => TellAndRestartAsync().Forget(), null);
    }

    async Task TellAndRestartAsync()
    {
        try
        {
            var text = builtinSettings.GetBuiltinText(globalSettings.AssetSettings.Language);
            await dialogCreator.ShowAsync(
                new CommonButtonDialog.Input(text.ErrorDialogTitle, text.UnexpectedErrorDialogBody, text.CloseButton));
        }
        finally { sceneController.GoFirst(); }   // also when the dialog is what fails
    }
}
