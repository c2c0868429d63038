using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Texts;

/// <summary>A text of any length in a box: it scrolls when it is longer than that.</summary>
public sealed class ScrollText : Component, ICompound
{
    readonly ScrollArea area = new();
    readonly Label label;
    readonly HyperLink link;

    public ScrollText(RectTransform place, TextStyle style)
    {
        label = new Label("", style with { Vertical = VerticalAlignment.Middle });
        link = new HyperLink(label);
        var content = new SceneObject("Text", Place.Sized(100, 100).WithPivot(0, 1)) { label, link };
        area.Content = (RectTransform)content.Transform;
        _ = new SceneObject("Text", place) { this, new SceneObject("View", Place.Fill()) { area, new ClipBox(), new SoftEnds(), new TouchArea(), content }, new ScrollBar(area, -24) };
    }

    public string Text { get => label.Text; set => label.Text = value; }

    /// <summary>Gets the id of a tapped link; without it links do not react.</summary>
    public Action<string>? OnLink { set => (link.GoNext, link.OpenUrl, label.TakesTouches) = (value, value, value != null); }

    /// <summary>Lines in the middle, for short texts.</summary>
    public bool IsCentered { set => label.Style = label.Style with { Horizontal = value ? HorizontalAlignment.Center : HorizontalAlignment.Left }; }

    public int LineCount
    {
        get
        {
            Fit();
            return label.Layout.LineCount;
        }
    }

    /// <summary>Writes a short text larger, as long as it keeps its lines and leaves some of the box free.</summary>
    public void Enlarge(float mostSize)
    {
        const float Step = 3, Filled = .86f;
        var (view, lines) = (((RectTransform)Transform).Size, LineCount);
        for (var size = label.Style.Size + Step; size <= mostSize; size += Step)
        {
            var before = label.Style;
            label.Style = before with { Size = size };
            if (LineCount == lines && label.Layout.PreferredHeight(view.X) <= view.Y * Filled) continue;
            label.Style = before;
            return;
        }
    }

    public void ResetScroll()
    {
        Fit();
        area.Stop();
        area.VerticalPosition = 1;
    }

    protected override void OnLateUpdate() => Fit();

    void Fit()
    {
        var (view, content) = (((RectTransform)Transform).Size, area.Content!);
        content.SetSize(0, view.X);
        content.SetSize(1, Math.Max(view.Y, label.Layout.PreferredHeight(view.X)));
    }
}
