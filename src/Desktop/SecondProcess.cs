using System.Diagnostics;

namespace Hidamari.Desktop;

/// <summary>This program once more, for work that would leave its traces in this one.</summary>
static class SecondProcess
{
    /// <param name="isThrifty">Keeps less memory in reserve, which takes no longer where one draws and writes; frames would halt.</param>
    /// <returns>What it wrote, and whether it succeeded. Its complaints go where those of this one go.</returns>
    public static (bool Succeeded, string Output) Run(string[] arguments, bool isThrifty = false)
    {
        var program = Environment.ProcessPath!;
        // Either the program has a file of its own, or "dotnet" runs it and must be told which.
        var isHosted = Path.GetFileNameWithoutExtension(program).Equals("dotnet", StringComparison.OrdinalIgnoreCase);
        var start = new ProcessStartInfo(program, isHosted ? [typeof(SecondProcess).Assembly.Location, .. arguments] : arguments) { RedirectStandardOutput = true };
        if (isThrifty) (start.Environment["DOTNET_GCConserveMemory"], start.Environment["DOTNET_GCgen0size"]) = ("7", "1000000");
        using var process = Process.Start(start)!;
        var output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode == 0, output);
    }
}
