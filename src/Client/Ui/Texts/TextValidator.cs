using System.Globalization;
using System.Text;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Texts;

/// <summary>Cleans what a player typed, so that everybody can see it.</summary>
public static class TextValidator
{
    const char Voiced = '゛', SemiVoiced = '゜';
    const string VoicedBases = "かきくけこさしすせそたちつてとはひふへほうカキクケコサシスセソタチツテトハヒフヘホウ", SemiVoicedBases = "はひふへほハヒフヘホ";

    /// <summary>Without the letters that no font or picture of the game has. A letter with a mark of its own, typed in two parts, counts as one that is missing.</summary>
    public static string ValidateDisplayableText(string? text)
    {
        var result = new StringBuilder();
        foreach (var letter in Letters(text ?? ""))
            if (IsDisplayable(letter)) result.Append(letter);
        return result.ToString();
    }

    static IEnumerable<string> Letters(string text)
    {
        for (var letters = StringInfo.GetTextElementEnumerator(text); letters.MoveNext();) yield return letters.GetTextElement();
    }

    static bool IsDisplayable(string letter)
    {
        if (!Rune.TryGetRuneAt(letter, 0, out var rune) || rune.Utf16SequenceLength != letter.Length) return false;
        return FontFamilies.Bold.Has(rune.Value) || InlinePictures.Common.Has(rune.Value);
    }

    /// <summary>Without spaces at the ends, and with kana and their voice marks joined, as some keyboards type them apart.</summary>
    public static string AdjustText(string text)
    {
        var result = new StringBuilder();
        foreach (var letter in text.Trim())
        {
            if (letter is not (Voiced or SemiVoiced)) result.Append(letter);
            else if (result.Length > 0 && (letter == Voiced ? VoicedBases : SemiVoicedBases).Contains(result[^1], StringComparison.Ordinal))
                result[^1] = $"{result[^1]}{(letter == Voiced ? '\u3099' : '\u309A')}".Normalize(NormalizationForm.FormC)[0];
        }
        return result.ToString();
    }
}
