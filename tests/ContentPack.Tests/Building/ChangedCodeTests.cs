/*
 * Checks that PackBuilder notices a change in code that a recipe reaches only indirectly. Compile
 * wraps each story in a namespace with a recipe of its own and loads the result as an assembly;
 * Tell builds a pack from it and returns the bytes of each story's file. The test does this twice
 * in one folder, so the second build finds what the first one kept. A change that the builder
 * overlooked would leave the old file in place, and its story would be reported.
 */
using System.Reflection;
using System.Text;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.ContentPack.Building;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Hidamari.ContentPack.Tests.Building;

/// <summary>Compiles recipes that tell a story each, changes something far behind each of them, and builds again into the same folder.</summary>
public sealed class ChangedCodeTests : IDisposable
{
    /// <summary>
    /// Each case hides its change in another way, such as a constant copied into its caller, a
    /// lambda in a table, a type argument, a default argument or an iterator. Before must occur in
    /// Code, or the replacement does nothing. The last case is the exception: its text lies in an
    /// embedded resource, so it changes through the file argument instead.
    /// </summary>
    static readonly (string Code, string Before, string After)[] changes =
    [
        ("""static class Story { public static string Tell() => $"{Other.Cats}"; } static class Other { public const int Cats = 6; }""", "Cats = 6", "Cats = 7"),
        ("""static class Story { public static string Tell() => $"{Other.Cats}"; } static class Other { public static readonly int Cats = 6; }""", "Cats = 6", "Cats = 7"),
        ("""static class Story { public static string Tell() => string.Join(' ', Other.Cats); } static class Other { public static readonly int[] Cats = [1, 2, 3, 4, 5, 6]; }""", "5, 6", "5, 7"),
        ("""static class Story { public static string Tell() => All["cat"](6); static readonly Dictionary<string, Func<int, string>> All = new() { ["cat"] = n => $"{n} cats", ["dog"] = n => "dogs" }; }""", "{n} cats", "{n} kittens"),
        ("""static class Story { public static string Tell() { return Many(6); string Many(int n) => $"{n + 0}"; } }""", "n + 0", "n + 1"),
        ("""static class Story { public static string Tell() => Name<Cat>(); static string Name<T>() where T : Animal, new() => new T().Name; } abstract class Animal { public abstract string Name { get; } } class Cat : Animal { public override string Name => "Momo"; }""", "Momo", "Yuzu"),
        ("""static class Story { public static string Tell() => Name<Cat>(); static string Name<T>() => typeof(T).Name; } class Cat; class Dog;""", "Name<Cat>", "Name<Dog>"),
        ("""static class Story { public static string Tell() => new Bowl(6).ToString(); } record Bowl(int Noodles, int Eggs = 1);""", "Eggs = 1", "Eggs = 2"),
        ("""static class Story { public static string Tell() => string.Join(' ', Lines()); static IEnumerable<string> Lines() { yield return "soup"; yield return "egg"; } }""", "egg", "leek"),
        ("""static class Story { public static string Tell() { using var file = new System.IO.StreamReader(typeof(Story).Assembly.GetManifestResourceStream(typeof(Story).Namespace + ".story.txt")!); return file.ReadToEnd(); } }""", "in a file", "in another file"),
    ];

    /// <summary>
    /// The runtime lists here the paths of the assemblies that the test process was started with,
    /// so the stories compile against the same framework and the same ContentPack.
    /// </summary>
    static readonly MetadataReference[] references =
        [.. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(path => MetadataReference.CreateFromFile(path))];

    readonly string folder = Directory.CreateTempSubdirectory("code").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static Assembly Compile(IEnumerable<string> stories, string file)
    {
        // With two dollar signs, single braces are plain C# and double ones insert a value. The
        // numbered namespaces let ten classes named Story stand in one assembly.
        var code = stories.Select((story, i) => $$"""
            namespace Hidamari.Recipes.Number{{i}}
            {
                public sealed class Notes : IFiles { public IEnumerable<PackFile> Files => [new("Notes{{i}}.txt", () => Encoding.UTF8.GetBytes("{{i}}: " + Story.Tell()))]; }
                {{story}}
            }
            """);
        var compiled = new MemoryStream();
        // The resource name must match what the last story asks for, its namespace plus
        // ".story.txt", here Hidamari.Recipes.Number9.story.txt. A story added to the end of the
        // list would break that.
        var result = CSharpCompilation.Create("Hidamari.Recipes", [CSharpSyntaxTree.ParseText("using System; using System.Collections.Generic; using System.Text; using Hidamari.ContentPack.Recipes;" + string.Concat(code))],
            references, new(OutputKind.DynamicallyLinkedLibrary, optimizationLevel: OptimizationLevel.Release))
            .Emit(compiled, manifestResources: [new($"Hidamari.Recipes.Number{changes.Length - 1}.story.txt", () => new MemoryStream(Encoding.UTF8.GetBytes(file)), isPublic: true)]);
        Assert.True(result.Success, string.Join('\n', result.Diagnostics));
        // Loading from bytes gives a separate assembly for each call, so both versions of
        // Hidamari.Recipes can live in one process.
        return Assembly.Load(compiled.ToArray());
    }

    /// <summary>The finished file of each story, scrambled.</summary>
    string[] Tell(IEnumerable<string> stories, string file)
    {
        // The week is fixed, so that nothing but the code differs between two builds.
        var version = new PackBuilder(folder) { Assemblies = [Compile(stories, file)], Week = new(2026, 12, 21) }.RunAsync().GetAwaiter().GetResult().Version;
        // The file name is the MD5 of the recipe's path without its extension: "Notes0", not
        // "Notes0.txt".
        return [.. changes.Select((_, i) => Convert.ToHexString(File.ReadAllBytes(Path.Combine(folder, version, "iOS", "Assets", "RawAssets", RuntimeUtility.TextToMd5($"Notes{i}") + ".asset"))))];
    }

    [Fact]
    public void A_change_anywhere_behind_a_recipe_is_seen()
    {
        var before = Tell(changes.Select(change => change.Code), "in a file");
        // The first story's text goes from "0: 6" to "0: 7", for example.
        var after = Tell(changes.Select(change => change.Code.Replace(change.Before, change.After)), "in another file");
        // Collects the stories whose file stayed the same, so a failure names those that were
        // overlooked.
        Assert.Empty(changes.Where((_, i) => before[i] == after[i]));
    }
}
