using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;
using Hidamari.Client.Assets.Sevrane.Catalogs;
using Hidamari.Game.Startup;

namespace Hidamari.ContentPack.Building;

/// <param name="Name">What was finished last.</param>
public readonly record struct PackProgress(int Done, int Total, string Name);

/// <param name="Version">The version that is now in force.</param>
/// <param name="Gaps">What rows of the game ask for and no recipe makes, and whatever else they get wrong. The game runs, with holes.</param>
public sealed record PackResult(string Version, IReadOnlyList<string> Gaps);

/// <summary>Everything that is wrong with the recipes, in one list.</summary>
public sealed class PackMistakesException(IReadOnlyList<string> mistakes)
    : Exception($"The content has {mistakes.Count} mistakes:{Environment.NewLine}{string.Join(Environment.NewLine, mistakes)}")
{
    public IReadOnlyList<string> Mistakes { get; } = mistakes;
}

/// <summary>
/// Turns all recipes into a version of the content that the server can publish. What has not changed since the last run is taken over,
/// and the same recipes give the same bytes and the same version.
/// </summary>
public sealed class PackBuilder(string outputFolder)
{
    readonly PackFolder folder = new(outputFolder);

    /// <summary>Where recipes, scenes and templates are looked for.</summary>
    public IReadOnlyList<Assembly> Assemblies { get; init; } = [typeof(PackBuilder).Assembly, typeof(GameStart).Assembly];

    /// <summary>Events take place around this day. A week's version stays the same from Monday to Sunday.</summary>
    public DateOnly Week { get; init; } = Monday(DateOnly.FromDateTime(DateTime.Now));

    /// <summary>Builds what changed and puts the new version in force.</summary>
    /// <param name="progress">Told on worker threads.</param>
    /// <exception cref="PackMistakesException">The version in force stays as it was.</exception>
    public static Task<PackResult> BuildAsync(string outputFolder, IProgress<PackProgress>? progress = null, CancellationToken token = default) =>
        new PackBuilder(outputFolder).RunAsync(progress, token);

    public Task<PackResult> RunAsync(IProgress<PackProgress>? progress = null, CancellationToken token = default) => Task.Run(() => Run(progress, token), token);

    /// <summary>What the version in force lacks, see <see cref="PackResult.Gaps"/>.</summary>
    public static string[] ReadGaps(string outputFolder)
    {
        var pack = new PackFolder(outputFolder);
        return File.ReadAllLines(Path.Combine(pack.Version(File.ReadAllText(pack.Current)), GameContent.GapsFile));
    }

    static DateOnly Monday(DateOnly day) => day.AddDays(-((int)day.DayOfWeek + 6) % 7);

    PackResult Run(IProgress<PackProgress>? progress, CancellationToken token)
    {
        // Recipes write numbers into outlines and keys. It holds for all that this thread starts.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        using var alone = folder.Lock(token);
        var mistakes = new ConcurrentQueue<string>();
        var game = new GameContent(Week);
        var finder = new PartFinder(folder, mistakes.Enqueue);
        var parts = finder.Find(Assemblies, [game]);
        var plan = new PackPlan(parts, mistakes.Enqueue);
        var stored = new StoredFiles(folder);
        var items = new CatalogItem?[plan.Files.Count];
        IReadOnlyList<PlainFile> news = [];
        var done = 0;
        // The largest first, and one by one: some take a thousand times as long as others, and nobody shall be left with a row of those.
        var order = Enumerable.Range(0, items.Length).OrderByDescending(i => stored.LastSize(plan.Files[i].LoadPath));
        var options = new ParallelOptions { CancellationToken = token };
        Parallel.Invoke(options, () => new ShippedFiles(folder).Write(parts, mistakes.Enqueue), () => news = game.PrintNews(finder.Kept), () =>
            Parallel.ForEach(Partitioner.Create(order, EnumerablePartitionerOptions.NoBuffering), options, i =>
            {
                var file = plan.Files[i];
                try { items[i] = file.Complete(stored.Get(file.Part, file.LoadPath, file.Name)); }
                catch (Exception e) { mistakes.Enqueue($"{file.LoadPath}: {Reason(e)}"); }
                progress?.Report(new(Interlocked.Increment(ref done), items.Length, file.LoadPath));
            }));
        stored.SaveIndex();
        if (!mistakes.IsEmpty) throw new PackMistakesException([.. mistakes.Order(StringComparer.Ordinal)]);

        var catalog = new Catalog { Items = [.. items.OfType<CatalogItem>()], TotalSize = items.Sum(item => item!.Size) };
        var result = new PackPublisher(folder, stored).Publish(catalog, game, news);
        folder.Prune(result.Version, stored.Used.Select(file => file.VersionedFileName));
        return result;
    }

    static string Reason(Exception failure) => failure is AggregateException many
        ? string.Join("; ", many.Flatten().InnerExceptions.Select(one => one.Message))
        : $"{failure.GetType().Name}: {failure.Message}";
}
