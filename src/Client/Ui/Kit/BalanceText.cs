using System.Globalization;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>What a purse will hold after paying. Only what the player can't pay is red, so that it is seen at once.</summary>
static class BalanceText
{
    public static string Of(decimal left) => left.ToString("#,0.##;−#,0.##", CultureInfo.InvariantCulture);
    public static Color ColorOf(decimal left) => left < 0 ? TextLook.Red : TextLook.Ink;
}
