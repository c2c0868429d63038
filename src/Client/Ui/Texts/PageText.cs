using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Graphics;

namespace Hidamari.Client.Ui.Texts;

/// <summary>Texts with links and pictures between them, one below the other, which scroll: new PageText(place), then Say and Show.</summary>
public sealed class PageText : Component, ICompound
{
    const float Size = 35;

    readonly ScrollBox box;
    readonly List<SceneObject> blocks = [];

    public PageText(RectTransform place)
    {
        box = new ScrollBox(place, gap: 36) { Padding = new(12, 60, 12, 12) };
        box.Object.Add(this);
    }

    /// <param name="onLink">Gets the id of a tapped link.</param>
    public void Say(string text, Action<string> onLink)
    {
        var label = new Label(Bullets.Hang(text, Size), TextLook.Text(Size) with { LineSpacing = 1.6f }) { TakesTouches = true };
        Add(new("Text", Place.Sized(100, 100)) { label, new HyperLink(label) { GoNext = onLink, OpenUrl = onLink } });
    }

    /// <summary>In its own size.</summary>
    public void Show(Sprite picture) => Add(new("Picture", Place.Sized(100, 100))
    {
        new LayoutSize { Height = picture.Size.Y }, Pictures.Rounded(Place.Left(picture.Size.X / 2, 0, picture.Size.X, picture.Size.Y), new Image(picture) { TakesTouches = false }),
    });

    /// <summary>An empty page, open at its top.</summary>
    public void Clear()
    {
        foreach (var block in blocks) block.Destroy();
        blocks.Clear();
        box.Area.Stop();
        box.Area.VerticalPosition = 1;
    }

    void Add(SceneObject block)
    {
        blocks.Add(block);
        box.Add(block);
    }
}
