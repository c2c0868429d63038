using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Ui.Layout;

/// <summary>Keeps layouts up to date: what changed is arranged at the end of the frame, or at once on demand.</summary>
public static class Layouts
{
    /// <summary>Tells the layouts around an element that its wishes or its row changed.</summary>
    public static void Renew(SceneObject? changed)
    {
        if (changed == null || changed.IsDestroyed) return;
        SceneObject? top = null;
        for (var at = changed; at != null; at = at.Parent)
        {
            if (IsLaidOut(at)) top = at;
            else if (at != changed) break;
        }
        if (top == null || World.CurrentOrNone is not { } world) return;
        Pending.Of(world).Add(top);
    }

    /// <summary>Arranges an element and all below it at once; works in loose and inactive trees too.</summary>
    public static void RenewNow(SceneObject element)
    {
        for (var axis = 0; axis < 2; axis++) Arrange(element, axis);
    }

    static bool IsLaidOut(SceneObject element) => element.Get<IArranger>() != null || element.Get<FitContent>() != null;

    static void Arrange(SceneObject element, int axis)
    {
        foreach (var component in element.Components)
            if (component is FitContent fit) fit.Fit(axis);
        foreach (var component in element.Components)
            if (component is IArranger arranger && component.Enabled) arranger.Arrange(axis);
        foreach (var child in element.Children)
            if (child.Active) Arrange(child, axis);
    }

    /// <summary>The wish of an element, from the hand-written size first, else the largest of its components.</summary>
    internal static SizeWish WishOf(SceneObject element, int axis)
    {
        var wish = new SizeWish();
        LayoutSize? byHand = null;
        var asked = false;
        foreach (var component in element.Components)
        {
            if (component is LayoutSize size) byHand = size;
            if (component is not ISizeWish wisher || !component.Enabled) continue;
            var one = wisher.Wish(axis);
            wish = new(Math.Max(wish.Least, one.Least), Math.Max(wish.Preferred, one.Preferred), Math.Max(wish.Greed, one.Greed));
            asked = true;
        }
        if (!asked && element.Transform is RectTransform rect) wish = new(0, rect.Size[axis]);
        if (byHand == null) return wish;
        var fixedSize = axis == 0 ? byHand.Width : byHand.Height;
        return new(fixedSize ?? wish.Least, fixedSize ?? wish.Preferred, axis == 0 ? byHand.GreedX : byHand.GreedY);
    }

    sealed class Pending
    {
        [ThreadStatic] static Pending? last;
        readonly World world;
        readonly List<SceneObject> elements = [];

        Pending(World world)
        {
            this.world = world;
            world.Every(FramePhase.End, Run);
        }

        public static Pending Of(World world) => last?.world == world ? last : last = new Pending(world);

        public void Add(SceneObject element)
        {
            if (!elements.Contains(element)) elements.Add(element);
        }

        void Run()
        {
            // Arranging may renew others; those of a later round wait for the next frame, so that no circle holds up the picture.
            for (var i = elements.Count; i > 0; i--)
            {
                var element = elements[0];
                elements.RemoveAt(0);
                if (!element.IsDestroyed) RenewNow(element);
            }
        }
    }
}
