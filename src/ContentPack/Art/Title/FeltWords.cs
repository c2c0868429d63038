namespace Hidamari.ContentPack.Art.Title;

/// <summary>A line of a felt logo.</summary>
/// <param name="X">Moves the line sideways, in px.</param>
sealed record FeltLine(string Text, SKColor Colour, float Size = 164, float X = 0)
{
    /// <summary>The letters take turns, where one colour isn't merry enough.</summary>
    public SKColor[] Colours { get; init; } = [Colour];
}

/// <summary>Any words as felt letters on two stitched layers; the origin is the middle of the block.</summary>
static class FeltWords
{
    /// <param name="rim">Outer layer; the inner one is paper.</param>
    public static void Draw(Sketch s, SKColor rim, params FeltLine[] lines)
    {
        float height = lines.Sum(l => l.Size * .96f), y = -height / 2;
        var letters = new List<(SKPath Shape, SKColor Colour)>();
        var blocks = new List<SKPath>();
        foreach (var line in lines)
        {
            y += line.Size * .48f;
            var row = Row(line, y);
            letters.AddRange(row.Select((shape, i) => (shape, line.Colours[i % line.Colours.Length])));
            var box = row.Select(shape => shape.TightBounds).Aggregate(SKRect.Union);
            // As high and low as its letters, or the plate grows a bump below each y.
            float least = line.Size * .36f, top = Math.Min(box.Top, y - least), bottom = Math.Max(box.Bottom, y + least);
            blocks.Add(Box(box.Left, top, box.Width, bottom - top, line.Size * .3f));
            y += line.Size * .48f;
        }
        var body = Join([.. letters.Select(l => l.Shape), .. blocks]);
        SKPath back = Grown(body, 84), front = Grown(body, 48);
        s.Shadow(back, 5, 18, 12, .36f);
        s.Fill(Moved(back, 2, 10), rim.Shaded(.5f));
        s.Felt(back, rim, 26);
        s.Shadow(front, 2, 6, 4, .3f);
        s.Felt(front, Hex("#fffaf0"), 16);
        s.Line(Grown(body, 30), rim.Lit(.35f), 3, dash: [11, 9]);
        foreach (var (shape, colour) in letters)
        {
            s.Shadow(shape, 3, 7, 3.5f, .36f);
            s.Felt(shape, colour, 20);
        }
    }

    /// <summary>The letters of a line, each turned a little.</summary>
    static SKPath[] Row(FeltLine line, float y)
    {
        var shapes = new List<SKPath>();
        float x = 0, pitch = line.Text.Any(c => c > 0x2000) ? line.Size * .93f : 0;
        foreach (var (i, letter) in line.Text.Index())
        {
            if (letter == ' ')
            {
                x += line.Size * .34f;
                continue;
            }
            var word = Lettering.Word($"{letter}", line.Size);
            var width = pitch > 0 ? pitch : word.TightBounds.Width + line.Size * .08f;
            shapes.Add(Turned(Moved(word, x + width / 2, y + Drop(letter, line.Size)), (i % 3 - 1) * 3.4f, x + width / 2, y));
            x += width;
        }
        return [.. shapes.Select(shape => Moved(shape, line.X - x / 2, 0))];
    }

    /// <summary>Words are centred one by one; low Latin letters must come down to the line again.</summary>
    static float Drop(char letter, float size) => letter switch
    {
        'g' or 'p' or 'q' or 'y' => size * .2f,
        >= 'a' and <= 'z' when "bdfhklti".Contains(letter) => 0,
        >= 'a' and <= 'z' => size * .1f,
        _ => 0
    };

    static SKPath Join(SKPath[] shapes)
    {
        var all = shapes[0];
        foreach (var shape in shapes[1..]) all = all.Op(shape, SKPathOp.Union) ?? all;
        return all;
    }

    /// <summary>The shape and everything nearer to it than half the width.</summary>
    static SKPath Grown(SKPath shape, float width)
    {
        using var pen = new SKPaint { IsStroke = true, StrokeWidth = width, StrokeJoin = SKStrokeJoin.Round, StrokeCap = SKStrokeCap.Round };
        return pen.GetFillPath(shape)?.Op(shape, SKPathOp.Union) ?? shape;
    }
}
