using System.Text;
using Hidamari.Client.Ui.Texts;

namespace Hidamari.Game.Account.PlayerName;

/// <summary>How names are tidied and measured, wherever the player writes one.</summary>
public static class PlayerNameText
{
    static readonly Encoding shiftJis = CodePagesEncodingProvider.Instance.GetEncoding("shift_jis")!;

    /// <summary>Without letters that nobody could see, and with each kana in one piece.</summary>
    public static string Clean(string text) => TextValidator.AdjustText(TextValidator.ValidateDisplayableText(text));

    /// <summary>As the limit counts it: a Japanese letter is as wide as two others.</summary>
    public static int LengthOf(string cleaned) => shiftJis.GetByteCount(cleaned);
}
