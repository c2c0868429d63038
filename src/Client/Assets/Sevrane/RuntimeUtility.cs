using System.IO.Hashing;
using System.Security.Cryptography;
using System.Text;
using Hidamari.Client.Assets.Sevrane.Catalogs;

namespace Hidamari.Client.Assets.Sevrane;

public static class RuntimeUtility
{
    public static string ByteToUtf8(byte[] bytes) => Encoding.UTF8.GetString(bytes);
    public static byte[] Utf8ToByte(string text) => Encoding.UTF8.GetBytes(text);

    public static ContentHash GetXxHash64(ReadOnlySpan<byte> bytes)
    {
        var hash = XxHash3.HashToUInt64(bytes);
        return new((uint)hash, (uint)(hash >> 32));
    }

    /// <summary>One draw for each place, from the last to the second: the same draws give the same order.</summary>
    public static void ShuffleList<T>(IList<T> list, Random? random = null)
    {
        random ??= Random.Shared;
        for (var i = list.Count - 1; i > 0; i--)
        {
            var j = random.Next(i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    public static string TextToMd5(string text) => Md5HashToText(MD5.HashData(Utf8ToByte(text)));
    public static string TextToMd5WithSuffix(char suffix, string text) => TextToMd5(text) + suffix;
    public static string Md5HashToText(byte[] digest) => Convert.ToHexStringLower(digest);

    /// <summary>Turns the separators of a path, not line ends.</summary>
    public static string ReplaceCrlfToLf(string path) => path.Replace('\\', '/');
}
