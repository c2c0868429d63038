/*
 * Starts the server from the command line and keeps the process alive until it is killed.
 * Arguments that begin with '-' are switches, and the others count by position: data folder,
 * content folder, optional port. Wrong usage exits with 2, a failed start with 1.
 */
using Hidamari.LocalServer;

// The server in a terminal of its own: Hidamari.LocalServer DATA-FOLDER CONTENT-FOLDER [PORT] [--after-tutorial] [--phone]
string[] words = [.. args.Where(word => !word.StartsWith('-'))];
// A given port must fit 0 to 65535; checking it here means that ushort.Parse below cannot throw.
// Unknown switches pass without complaint.
if (words.Length is not (2 or 3) || (words.Length == 3 && !ushort.TryParse(words[2], out _)))
{
    Console.Error.WriteLine("usage: Hidamari.LocalServer DATA-FOLDER CONTENT-FOLDER [PORT] [--after-tutorial] [--phone]");
    return 2;
}

try
{
    await using var server = await LocalServerHost.StartAsync(new LocalServerOptions
    {
        DataFolder = words[0],
        ContentFolder = words[1],
        Port = words.Length == 3 ? ushort.Parse(words[2]) : 0,
        StartAfterTutorial = args.Contains("--after-tutorial"),
        HasSignInPage = args.Contains("--phone"),
        Log = Console.WriteLine,
    });
    // Printed only once the start has succeeded, with the addresses that the server reports.
    Console.WriteLine($"game {server.Address}  content {server.ContentAddress}");
    // Until it is killed, which costs nothing.
    await Task.Delay(Timeout.Infinite);
    return 0;
}
catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or InvalidDataException)
{
    Console.Error.WriteLine($"The server cannot start. {fault.Message}");
    return 1;
}
