using System.Text;
using System.Text.RegularExpressions;
using Hidamari.Client.Assets;

namespace Hidamari.ContentPack.Masters.Texts;

/// <summary>The texts to which a player agrees at the first start.</summary>
sealed partial class TermsFiles : IFiles
{
    /// <summary>Load paths, as the rows for terms name them.</summary>
    public const string TermsOfUse = "Terms/terms_of_use", PrivacyPolicy = "Terms/privacy_policy";

    public IEnumerable<PackFile> Files =>
        from path in new[] { TermsOfUse, PrivacyPolicy }
        from language in new[] { AssetLanguage.Ja, AssetLanguage.En }
        let name = $"{path}{language.AsSuffix()}.txt"
        select new PackFile(name, () => Read(name));

    static byte[] Read(string path)
    {
        using var stream = typeof(TermsFiles).Assembly.GetManifestResourceStream(typeof(TermsFiles), path.Replace('/', '.')) ?? throw new FileNotFoundException(path);
        using var bytes = new MemoryStream();
        stream.CopyTo(bytes);
        return Encoding.UTF8.GetBytes(Headline().Replace(Encoding.UTF8.GetString(bytes.ToArray()), "<b><color=#e0694f><size=34>$0</size></color></b>"));
    }

    /// <summary>The first line, and all that have a number.</summary>
    [GeneratedRegex(@"\A.+$|^\d+\. .+$", RegexOptions.Multiline)]
    private static partial Regex Headline();
}
