namespace Hidamari.Client.Ui.Kit;

public enum SpeechTail { Down, Left, Right }

/// <summary>What somebody says. The tail points down or to a side, at a place along that edge.</summary>
public sealed class SpeechBubble : Component, ICompound
{
    readonly Label label;

    /// <param name="tailAt">From the left for a tail that points down, from the top for one to a side.</param>
    public SpeechBubble(Caption caption, RectTransform place, SpeechTail tail, float tailAt)
    {
        label = new Label(caption.Text, TextLook.Text(35) with { Horizontal = Engine.Text.HorizontalAlignment.Center, SmallestSize = 24 });
        var point = tail switch
        {
            SpeechTail.Down => new SceneObject("Tail", Place.BottomLeft(tailAt, -16, 52, 52)) { new Skin(Sprites.SpeechTailDown) { TakesTouches = false } },
            SpeechTail.Left => new SceneObject("Tail", Place.TopLeft(-16, tailAt, 52, 52)) { new Skin(Sprites.SpeechTailLeft) { TakesTouches = false } },
            _ => new SceneObject("Tail", Place.TopRight(-16, tailAt, 52, 52)) { new Skin(Sprites.SpeechTailLeft) { TakesTouches = false } },
        };
        if (tail == SpeechTail.Right) point.Transform.LocalScale = new(-1, 1, 1);
        _ = new SceneObject("Speech", place)
        {
            this, new Skin(Sprites.Speech) { TakesTouches = false }, point,
            new SceneObject("Text", Place.Fill(36, 14, 36, 18)) { label },
        };
    }

    public string Text { get => label.Text; set => label.Text = value; }
}
