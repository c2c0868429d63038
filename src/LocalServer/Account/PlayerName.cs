/*
 * Decides whether a name can be taken, by its letters, its size in bytes and the blocked words of
 * the master tables.
 */
using System.Globalization;
using System.Text;
using Hidamari.LocalServer.Content;

namespace Hidamari.LocalServer.Account;

/// <summary>What a player may be called.</summary>
static class PlayerName
{
    static readonly Encoding ShiftJis = CodePagesEncodingProvider.Instance.GetEncoding("shift_jis")!;

    /// <summary>
    /// The test for null comes first, since the later ones read the name.
    /// </summary>
    public static bool IsAllowed(string? name, MemoryDatabase masters) =>
        !string.IsNullOrWhiteSpace(name)
        && !name.Any(letter => char.IsControl(letter) || char.GetUnicodeCategory(letter) == UnicodeCategory.Format)
        && ShiftJis.GetByteCount(name) <= MaxBytes(masters)
        && !masters.NgWordMasterTable.All.Any(blocked => Contains(name, blocked.Word) && !IsPartOfGoodWord(name, blocked.Word, masters));

    /// <summary>In Shift_JIS, which counts a Japanese letter twice: as wide as the name is drawn.</summary>
    static int MaxBytes(MemoryDatabase masters) => masters.Setting("player_name_max_byte");

    /// <summary>
    /// With "hell" blocked and "shell" as a good word, "Seashell" passes: the good word contains
    /// the blocked one and the name contains the good one. "Hello" stays refused.
    /// </summary>
    static bool IsPartOfGoodWord(string name, string blocked, MemoryDatabase masters) =>
        masters.NgWhiteWordMasterTable.All.Any(good => Contains(good.Word, blocked) && Contains(name, good.Word));

    static bool Contains(string text, string word) => text.Contains(word, StringComparison.OrdinalIgnoreCase);
}
