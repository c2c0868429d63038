using Hidamari.Desktop;
using Hidamari.Desktop.Bench;
using Hidamari.Desktop.Gallery;

return args switch
{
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
