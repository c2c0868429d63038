using System.Globalization;

namespace Hidamari.Game.Debugging.Pages;

/// <summary>Numbers in the fields of the pages, with a point in every country: elsewhere 0.5 would come back as 5.</summary>
static class Numbers
{
    public static string Write(float value) => value.ToString(CultureInfo.InvariantCulture);

    public static bool TryRead(string text, out float value) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out value);

    /// <summary>0 for what is no number.</summary>
    public static float Read(string text) => TryRead(text, out var value) ? value : 0;

    /// <inheritdoc cref="Read"/>
    public static int ReadWhole(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : 0;
}
