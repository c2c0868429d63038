using System.Collections;
using System.Numerics;

namespace Hidamari.Client.Ui.Kit;

/// <summary>A column of any parts that scrolls when it is higher than its box: new ScrollBox(place) { new SceneObject(..), .. }. Long lists take a ListBox.</summary>
public sealed class ScrollBox : Component, ICompound, IEnumerable
{
    readonly SceneObject content = new("Content", Place.Sized(100, 100).WithPivot(0, 1));

    public ScrollBox(RectTransform place, float gap = 14)
    {
        Area = new ScrollArea { Content = (RectTransform)content.Transform };
        content.Add(new Column { Gap = gap, Stretch = true });
        content.Add(new FitContent { Up = true });
        _ = new SceneObject("Scroll", place)
        {
            this, new SceneObject("View", Place.Fill()) { Area, new ClipBox(), new SoftEnds(), new TouchArea(), content }, new ScrollBar(Area, -16),
        };
    }

    public ScrollArea Area { get; }

    /// <summary>Left, bottom, right, top, within the scrolling content: room for shadows.</summary>
    public Vector4 Padding { set => content.Get<Column>()!.Padding = value; }

    public void Add(SceneObject part) => content.Add(part);
    public void Add(IEnumerable<SceneObject> parts) => content.Add(parts);
    public void Add<T>(T control) where T : Component, ICompound => content.Add(control);

    protected override void OnLateUpdate()
    {
        if (Area.Content!.Size.X == Area.View.Size.X) return;
        Area.Content.SetSize(0, Area.View.Size.X);
        Layouts.Renew(content);
    }

    IEnumerator IEnumerable.GetEnumerator() => content.Children.GetEnumerator();
}
