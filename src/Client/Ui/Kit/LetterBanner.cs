using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A stitched ribbon for great moments. It unfolds, and its letters hop in one after the other: new LetterBanner(Place.Top(0, 226, 888, 172)), then PlayAsync("..").
/// </summary>
public sealed class LetterBanner : Component, ICompound
{
    const float Unfolding = .32f, LetterDelay = .06f, LetterGap = 6, Space = 40, LetterSize = .58f, Room = .84f;

    static readonly Curve unfold = new((0, 0), (.2f, 1.06f), (Unfolding, 1)), hop = new((0, 0), (.14f, 1.25f), (.26f, .95f), (.34f, 1));
    static readonly Color shade = Color.Hex("#b84a43");

    readonly RectTransform ribbon = Place.Fill();
    readonly SceneObject word = new("Word", Place.Fill());
    TaskCompletionSource? over;
    float time;

    /// <param name="sprite">HeadlineCoral or HeadlineViolet.</param>
    public LetterBanner(RectTransform place, string sprite = Sprites.HeadlineCoral)
    {
        _ = new SceneObject("Banner", place) { this, new SceneObject("Ribbon", ribbon) { new Skin(sprite) { TakesTouches = false } }, word };
        Object.Active = false;
    }

    /// <summary>Ends when the last letter stands.</summary>
    public Task PlayAsync(string text)
    {
        foreach (var letter in word.Children.ToArray()) letter.Destroy();
        Write(text);
        time = 0;
        Object.Active = true;
        Pose();
        return (over = new()).Task;
    }

    /// <summary>Each letter hops by itself, yet stands where it stands in the word.</summary>
    void Write(string text)
    {
        var (width, height) = (((RectTransform)Transform).Width, ((RectTransform)Transform).Height);
        var style = new TextStyle { Font = FontFamilies.Black, Size = height * LetterSize, Wraps = false, Paint = new(TextLook.Cream) { Shadow = new(0, -6), ShadowColor = shade } };
        var fit = Math.Min(1, width * Room / Widths(text, style).Sum());
        style = style with { Size = style.Size * fit };
        var widths = Widths(text, style);
        for (var (i, x) = (0, -widths.Sum() / 2); i < text.Length; x += widths[i++])
            word.Add(new SceneObject($"Letter{i}", Place.Center(x + widths[i] / 2, -height * .06f, widths[i] + 30, height)) { new Label(text[i..(i + 1)], style) });
    }

    static float[] Widths(string text, TextStyle style) =>
        [.. text.Select(letter => letter == ' ' ? Space : new TextLayout { Text = $"{letter}", Style = style }.PreferredWidth + LetterGap)];

    protected override void OnUpdate()
    {
        if (over == null) return;
        time += World.Clock.Delta;
        Pose();
        if (time < Unfolding + word.Children.Count * LetterDelay + .34f) return;
        over.TrySetResult();
        over = null;
    }

    void Pose()
    {
        ribbon.LocalScale = new(unfold.At(time), 1, 1);
        for (var i = 0; i < word.Children.Count; i++)
        {
            var size = hop.At(time - Unfolding * .8f - i * LetterDelay);
            word.Children[i].Transform.LocalScale = new(size, size, 1);
        }
    }

    protected override void OnDestroy() => over?.TrySetCanceled();
}
