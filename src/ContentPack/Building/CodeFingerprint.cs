using System.IO.Hashing;
using System.Reflection;
using System.Reflection.Emit;
using System.Text;

namespace Hidamari.ContentPack.Building;

/// <summary>
/// Tells whether a recipe would still give the same result: a hash over the compiled code of its class and of every class of ours that
/// it reaches, with the files embedded beside them. A change elsewhere leaves it as it was, so only what changed is made anew.
/// </summary>
sealed class CodeFingerprint
{
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance | BindingFlags.DeclaredOnly;
    const string Ours = "Hidamari.";

    readonly Dictionary<Type, (ulong Hash, HashSet<Type> Uses)> known = [];
    readonly Dictionary<Type, string> results = [];
    readonly Dictionary<Assembly, (string Name, string Hash)[]> embedded = [];

    /// <summary>A new version of a library or of a font may draw other pixels. Which parts of .NET are in use says nothing.</summary>
    readonly string libraries = string.Join(';', Fonts().Append($"{Environment.Version.Major}").Concat(
        new[] { typeof(CodeFingerprint), typeof(Engine.Frames.World) }.SelectMany(type => type.Assembly.GetReferencedAssemblies())
            .Select(name => name.FullName).Where(name => !name.StartsWith(Ours, StringComparison.Ordinal) && !name.StartsWith("System.", StringComparison.Ordinal))
            .Distinct().Order(StringComparer.Ordinal)));

    static IEnumerable<string> Fonts() => Directory.EnumerateFiles(AppContext.BaseDirectory, "Fonts/*").Order(StringComparer.Ordinal)
        .Select(file => $"{XxHash3.HashToUInt64(File.ReadAllBytes(file)):x16}");

    /// <summary>Of a picture: what it shows and what paints it.</summary>
    public string Of(Painting picture) => string.Join(' ', picture.Code.Distinct().Select(Of).Prepend($"{picture.Description:x32}"));

    public string Of(FigureRecipe figure) => $"{Of(figure.Code)} {figure.Description}";

    /// <summary>Safe to call on several threads.</summary>
    public string Of(Type recipe)
    {
        lock (known) return Find(recipe);
    }

    string Find(Type recipe)
    {
        if (results.TryGetValue(recipe, out var result)) return result;
        var reached = new HashSet<Type> { recipe };
        var open = new Stack<Type>(reached);
        while (open.TryPop(out var type))
            foreach (var used in Look(type).Uses)
                if (reached.Add(used)) open.Push(used);

        var hash = new XxHash3();
        hash.Append(Encoding.UTF8.GetBytes(libraries));
        foreach (var one in reached.Select(type => known[type].Hash).Order()) hash.Append(BitConverter.GetBytes(one));
        return results[recipe] = hash.GetCurrentHashAsUInt64().ToString("x16");
    }

    (ulong Hash, HashSet<Type> Uses) Look(Type type)
    {
        if (known.TryGetValue(type, out var found)) return found;
        var text = new StringBuilder(type.FullName);
        var uses = new HashSet<Type>();
        var literals = new HashSet<string>();
        var readsFiles = false;
        Use(type.BaseType);
        foreach (var nested in type.GetNestedTypes(All)) Use(nested);
        foreach (var field in type.GetFields(All).OrderBy(field => field.Name, StringComparer.Ordinal))
        {
            text.Append('\n').Append(field);
            if (field.IsLiteral) text.Append(field.GetRawConstantValue());
        }
        foreach (var method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)).OrderBy(method => method.ToString(), StringComparer.Ordinal))
            Read(method);
        foreach (var (name, hash) in Embedded(type.Assembly))
            if (readsFiles && IsReadBy(type, literals, name)) text.Append('\n').Append(name).Append(hash);
        return known[type] = (XxHash3.HashToUInt64(Encoding.UTF8.GetBytes(text.ToString())), uses);

        void Read(MethodBase method)
        {
            text.Append('\n').Append(method);
            foreach (var (code, operand) in InstructionReader.Read(method))
            {
                text.Append(code.Name).Append(' ').Append(operand);
                if (code == OpCodes.Ldstr) literals.Add((string)operand!);
                if (operand is not MemberInfo member) continue;
                readsFiles |= member.Name == nameof(Assembly.GetManifestResourceStream);
                text.Append('@').Append(member.DeclaringType);
                Use(member as Type ?? member.DeclaringType);
                if (member is MethodInfo { IsGenericMethod: true } generic)
                    foreach (var argument in generic.GetGenericArguments()) Use(argument);
            }
        }

        void Use(Type? used)
        {
            if (used is { IsGenericType: true })
                foreach (var argument in used.GetGenericArguments()) Use(argument);
            while (used is { HasElementType: true }) used = used.GetElementType();
            // The compiler keeps the numbers of all classes there; whoever uses some names them by their contents.
            if (used is null or { IsGenericParameter: true } || (used.DeclaringType ?? used).Name == "<PrivateImplementationDetails>" || used.Assembly.GetName().Name?.StartsWith(Ours, StringComparison.Ordinal) != true) return;
            uses.Add(used is { IsGenericType: true } ? used.GetGenericTypeDefinition() : used);
        }
    }

    /// <summary>
    /// An embedded file lies in the folder of the class that opens it, or below, and folders are namespaces; or it has a name of its own,
    /// which the class spells out, at least its beginning.
    /// </summary>
    static bool IsReadBy(Type type, HashSet<string> literals, string file) => file.StartsWith(Ours, StringComparison.Ordinal)
        ? type.Namespace is { } folder && file.StartsWith(folder + ".", StringComparison.Ordinal)
        : literals.Any(text => text.Length > 2 && file.StartsWith(text, StringComparison.Ordinal));

    (string Name, string Hash)[] Embedded(Assembly assembly)
    {
        if (embedded.TryGetValue(assembly, out var files)) return files;
        return embedded[assembly] = [.. assembly.GetManifestResourceNames().Order(StringComparer.Ordinal).Select(name => (name, Hash(name)))];

        string Hash(string name)
        {
            using var stream = assembly.GetManifestResourceStream(name)!;
            var hash = new XxHash3();
            hash.Append(stream);
            return hash.GetCurrentHashAsUInt64().ToString("x16");
        }
    }
}
