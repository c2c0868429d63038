using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>How the characters from <paramref name="Start"/> on look, up to the next run.</summary>
/// <param name="Size">0 = the size of the whole text.</param>
/// <param name="Raise">How far they stand above the line.</param>
/// <param name="Link">Place in the list of links, -1 = none.</param>
readonly record struct TextRun(int Start, float Size, Color? Color, float Raise, bool IsBold, int Link);

enum PenMove { Space, Indent, EndOfIndent }

/// <summary>Something that moves the pen before the character at <paramref name="At"/>.</summary>
readonly record struct PenMark(int At, PenMove Move, float Value);

readonly record struct InlinePicture(int At, int Index);

/// <summary>A text without its tags, and what these said.</summary>
sealed class StyledText
{
    /// <summary>Stands where a picture is.</summary>
    public const char PictureSign = '\uFFFC';

    public string Plain = "";
    public readonly List<TextRun> Runs = [];
    public readonly List<PenMark> Marks = [];
    public readonly List<InlinePicture> Pictures = [];
    public readonly List<string> Links = [];

    public void Clear()
    {
        Plain = "";
        Runs.Clear();
        Marks.Clear();
        Pictures.Clear();
        Links.Clear();
    }

    public void SetPlain(string text)
    {
        Clear();
        Runs.Add(new(0, 0, null, 0, false, -1));
        Plain = text;
    }

    public int RunAt(int character)
    {
        int low = 0, high = Runs.Count - 1;
        while (low < high)
        {
            var middle = (low + high + 1) / 2;
            if (Runs[middle].Start <= character) low = middle; else high = middle - 1;
        }
        return low;
    }

    public int PictureAt(int character)
    {
        foreach (var picture in Pictures) if (picture.At == character) return picture.Index;
        return -1;
    }
}
