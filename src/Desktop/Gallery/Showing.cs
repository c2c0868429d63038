using System.Globalization;
using Hidamari.Engine.Windows;

namespace Hidamari.Desktop.Gallery;

/// <summary>An exhibit in one language.</summary>
sealed record Showing(IExhibit Exhibit, string Language)
{
    public static readonly Showing[] All = [.. typeof(Showing).Assembly.GetTypes()
        .Where(type => type.IsClass && !type.IsAbstract && type.IsAssignableTo(typeof(IExhibit)))
        .Select(type => (IExhibit)Activator.CreateInstance(type)!)
        .SelectMany(exhibit => exhibit.IsWordless ? new Showing[] { new(exhibit, "ja") } : [new(exhibit, "ja"), new(exhibit, "en")])
        .OrderBy(showing => showing.Name, StringComparer.Ordinal)];

    public string Name => Language == "ja" ? Exhibit.Name : $"{Exhibit.Name}-{Language}";

    /// <summary>All whose names begin so; says which there are when there are none.</summary>
    public static Showing[] Find(string? wanted)
    {
        var found = All.Where(showing => wanted == null || showing.Name.StartsWith(wanted, StringComparison.Ordinal)).ToArray();
        if (found.Length == 0) Console.Error.WriteLine($"There is no exhibit {wanted}. There are: {string.Join(", ", All.Select(showing => showing.Exhibit.Name).Distinct())}.");
        return found;
    }

    /// <summary>In a hidden window and in simulated time, which begins on the same day each time: two runs are alike to the last pixel.</summary>
    public GameHost Open(int width, int height)
    {
        var host = new GameHost(Window.Open(new(Name, width, height, IsHidden: true)), SimulatedMachine.Noon);
        host.World.RunUntil(BuildAsync(host));
        return host;
    }

    public Task BuildAsync(GameHost host)
    {
        CultureInfo.CurrentUICulture = new(Language);
        return Exhibit.BuildAsync(host);
    }
}
