using System.Buffers;

namespace Hidamari.Engine.Text;

/// <summary>
/// Where lines may end. Japanese: between any two characters, except before what belongs to the character on its left and
/// after what belongs to the one on its right. Western words and numbers stay whole.
/// </summary>
static class LineRules
{
    static readonly SearchValues<char> neverFirst = SearchValues.Create(
        "、。，．,.;:；：!?！？‼⁇⁈⁉・･…‥―–—~〜～)]}）］｝〕〉》」』】〙〗〟｠»’”｣､｡"
        + "ぁぃぅぇぉっゃゅょゎゕゖァィゥェォッャュョヮヵヶㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿｧｨｩｪｫｬｭｮｯｰー々〻ヽヾゝゞ゛゜ﾞﾟ%％‰℃°′″/");

    static readonly SearchValues<char> neverLast = SearchValues.Create("([{（［｛〔〈《「『【〘〖〝｟«‘“｢￥¥$＄£￡#＃№@＠");

    /// <summary>Stay together when they stand in a row.</summary>
    static readonly SearchValues<char> pairs = SearchValues.Create("…‥―—");

    public static void Mark(ReadOnlySpan<char> text, Span<bool> breaks)
    {
        for (var i = 0; i < text.Length; i++) breaks[i] = i > 0 && MayBreak(text, i);
    }

    static bool MayBreak(ReadOnlySpan<char> text, int at)
    {
        char left = text[at - 1], right = text[at];
        if (IsGlue(left) || IsGlue(right) || char.IsLowSurrogate(right)) return false;
        if (left == '\u200B') return true;
        if (IsSpace(right)) return false;
        if (IsSpace(left)) return true;
        if (neverFirst.Contains(right) || neverLast.Contains(left) || IsMark(right)) return false;
        if (pairs.Contains(left) && left == right) return false;
        if (left == '-') return char.IsLetter(right) && at > 1 && char.IsLetter(text[at - 2]);
        if (left is '/' && right < '\u3000') return false;
        // "12，800" with wide digits: their commas already cling to the left.
        if (IsWideDigit(right) && (IsWideDigit(left) || left is '，' or '．' && at > 1 && IsWideDigit(text[at - 2]))) return false;
        return !(IsWestern(left) && IsWestern(right));
    }

    /// <summary>Spaces hang over the end of a line instead of starting the next one.</summary>
    public static bool IsSpace(char sign) => sign is ' ' or '\u3000' or '\n' or '\u200B' or >= '\u2000' and <= '\u2006' or >= '\u2008' and <= '\u200A';

    /// <summary>A pause in the sentence: texts for children part their phrases by spaces.</summary>
    public static bool EndsPhrase(char sign) => IsSpace(sign) || sign is '、' or '。' or '！' or '？' or '：' or '」';

    static bool IsGlue(char sign) => sign is '\u00A0' or '\u202F' or '\u2007' or '\u2060' or '\uFEFF' or '\u200D';
    static bool IsMark(char sign) => sign is '\u3099' or '\u309A' or >= '\uFE00' and <= '\uFE0F' or >= '\u0300' and <= '\u036F';
    static bool IsWideDigit(char sign) => sign is >= '０' and <= '９';

    /// <summary>Letters of alphabets, digits and the signs inside of words and numbers.</summary>
    static bool IsWestern(char sign) => sign is > ' ' and < '\u2000' or '’' or '‐' or '‑';
}
