using System.Globalization;
using System.Text.RegularExpressions;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop.Gallery;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Driving;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Game.Startup;
using Hidamari.Masters;

namespace Hidamari.Desktop.Tests;

/// <summary>
/// Opens the exhibits and looks at them as a person would who reads one language only. The dialogs have <see cref="TextFitTests"/>,
/// which shows them the longest texts.
/// </summary>
public abstract partial class ScreenTests(string language) : IClassFixture<ProjectFolder>
{
    /// <summary>Of exhibits that show a later time of the day.</summary>
    const double LongestWait = 100;

    /// <summary>The same on every player's screen, and what the samples are about.</summary>
    static readonly string[] signs = ["Ver", "NEW", "apple", "orange", "peach", "FruitBox"];

    readonly HashSet<string> faults = [], seen = [];

    [Fact]
    public void Every_screen_is_in_the_gallery_and_speaks_the_language_of_its_player()
    {
        foreach (var showing in Showing.All.Where(showing => showing.Language == language && !showing.Exhibit.IsWordless && showing.Exhibit.Seconds < LongestWait && showing.Exhibit is not DialogExhibit))
            Visit(showing);
        foreach (var screen in SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly).Select(layout => layout.Name).Except(seen).Except([SceneName.System, SceneName.Boot]))
            faults.Add($"The screen {screen} has no exhibit. Add a class with {nameof(IExhibit)} to src/Desktop/Gallery that opens it, as DecoratingExhibits.cs does.");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    void Visit(Showing showing)
    {
        void Keep(LogEntry entry)
        {
            if (entry.Kind is LogKind.Error or LogKind.Exception or LogKind.Warning) lock (faults) faults.Add($"{showing.Name} logs: {entry.Message}. Let it open without that.");
        }
        Log.Recorded += Keep;
        try
        {
            using var host = new GameHost(start: SimulatedMachine.Noon);
            host.World.RunUntil(showing.BuildAsync(host));
            host.Skip(showing.Exhibit.Seconds);
            if (SceneManager.Instance?.CurrentSceneName is { } screen) seen.Add(screen);
            foreach (var fault in TextFit.Faults(host.World)) faults.Add($"{showing.Name}: {fault}. Give it room, or shorten the text.");
            if (showing.Exhibit is not (KitExhibit or DebugExhibit))
                foreach (var text in new Driver(host).Texts.Where(IsForeign))
                    faults.Add($"{showing.Name}: \"{text}\" is in another language. Take it from SceneText, with a row in src/ContentPack/Masters/Texts/texts.json.");
        }
        catch (Exception e) { faults.Add($"{showing.Name} does not open: {e.Message}"); }
        finally { Log.Recorded -= Keep; }
    }

    static bool IsForeign(string text)
    {
        if (!AppFacts.IsJapanese) return Japanese().IsMatch(text) && !Known.Contains(text);
        return Words().Matches(text).Select(word => word.Value).Except(signs).Except(KnownWords).Any();
    }

    static IEnumerable<string> Known => MasterContainer.Instance.Loaded.SceneTextMasterTable.All.Select(row => new SceneTextId(row.Key).ToText());
    static IEnumerable<string> KnownWords => Known.SelectMany(text => Words().Matches(text)).Select(word => word.Value);

    /// <summary>Without the dot before the lines of a list, which both languages write.</summary>
    [GeneratedRegex(@"[\u3040-\u30fa\u30fc-\u30ff\u4e00-\u9fff]")]
    private static partial Regex Japanese();

    [GeneratedRegex("[A-Za-z]{3,}")]
    private static partial Regex Words();
}

/// <summary>A class is what <c>./check</c> hands to a process of its own.</summary>
public sealed class JapaneseScreenTests() : ScreenTests("ja");
public sealed class EnglishScreenTests() : ScreenTests("en");
