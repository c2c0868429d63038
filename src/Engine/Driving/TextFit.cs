using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Text;
using System.Globalization;

namespace Hidamari.Engine.Driving;

/// <summary>Finds texts that a person could not read whole: translations are seldom as long as the words for which a place was made.</summary>
public static class TextFit
{
    /// <summary>Letters may reach a little over their box before anybody minds.</summary>
    const float Tolerance = 3;

    /// <summary>In a window of 1,000 pixels these letters are 10 pixels high.</summary>
    const float SmallestReadable = 20;

    /// <summary>What is wrong with the texts that are seen now, one line each.</summary>
    public static IEnumerable<string> Faults(World world) =>
        from element in Sight.Elements(world)
        from label in element.Components.OfType<Label>()
        where label.Enabled && label.Text.Length > 0 && label.Opacity > 0
        let fault = FaultOf(label)
        where fault != null
        select $"{PathOf(element)}: \"{label.Layout.PlainText}\" {fault}";

    static string? FaultOf(Label label)
    {
        var (layout, box) = (label.Layout, ((RectTransform)label.Transform).Size);
        var lines = layout.Lines;
        if (lines.Length < layout.LineCount) return "loses lines";
        if (layout.ActualSize < SmallestReadable && layout.ActualSize < label.Style.Size) return string.Create(CultureInfo.InvariantCulture, $"shrinks to {layout.ActualSize:0}");
        foreach (var line in lines)
        {
            if (line.EndsWithEllipsis) return "is cut short";
            if (line.IsWordCut && layout.PlainText[line.End - 1] < 0x3000) return "breaks within a word";
            if (PartsPhrase(layout.PlainText, line)) return $"parts a phrase after \"{layout.PlainText[line.Start..line.End]}\"";
            if (box.X > 0 && line.Width > box.X + Tolerance) return Larger("wide", line.Width, box.X);
        }
        // Only the letters themselves count, not the air between lines.
        var height = lines.Length == 0 ? 0 : lines[0].Size * .8f - lines[^1].Baseline + lines[0].Baseline;
        return box.Y > 0 && height > box.Y + Tolerance ? Larger("high", height, box.Y) : null;
    }

    /// <summary>Japanese may break anywhere, but nobody reads well what lacks its last letter.</summary>
    static bool PartsPhrase(string text, in TextLine line) => line.Next < text.Length && text[line.End - 1] >= 0x3000 && !LineRules.EndsPhrase(text[line.Next - 1]);

    static string Larger(string way, float size, float room) => string.Create(CultureInfo.InvariantCulture, $"is {size:0} {way} where {room:0} are free");

    static string PathOf(SceneObject element) => element.Parent == null ? element.Name : $"{PathOf(element.Parent)}/{element.Name}";
}
