using System.Globalization;
using Hidamari.Desktop;
using Hidamari.Desktop.Bench;
using Hidamari.Desktop.Gallery;

// The game speaks two languages that write numbers alike; signs and calendars of a third would only get into drawings, files and addresses.
CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;

SpareMemory.Limit();

return args switch
{
    // As whoever double-clicks the program's file starts it.
    [] => PlayCommand.Run([]),
    ["play", .. var rest] => PlayCommand.Run(rest),
    ["gallery", .. var rest] => GalleryCommand.Run(rest),
    ["bench", .. var rest] => BenchCommand.Run(rest),
    ["pack", var folder] => PackCommand.Run(folder),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("Start the game with ./play, look at its screens with ./gallery, measure it with ./bench.");
    return 2;
}
