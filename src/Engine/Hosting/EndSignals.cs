using System.Runtime.InteropServices;

namespace Hidamari.Engine.Hosting;

/// <summary>The system shuts down, or the terminal is closed: the program ends as by its window's button, with a last word of the game.</summary>
sealed class EndSignals(AppLife life) : IDisposable
{
    readonly PosixSignalRegistration[] registrations =
        [.. new[] { PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP }.Select(signal => PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            life.Quit();
        }))];

    public void Dispose() => Array.ForEach(registrations, static registration => registration.Dispose());
}
