namespace Hidamari.Client.Ui.Kit;

/// <summary>Lets a scrolling content fade out where more of it waits. Lies beside a <see cref="ScrollArea"/> and its <see cref="ClipBox"/>.</summary>
public sealed class SoftEnds : Component
{
    const float Length = 64;

    protected override void OnLateUpdate()
    {
        var area = Object.Get<ScrollArea>()!;
        Object.Get<ClipBox>()!.Fade = new(Hidden(area.Offset.X), Hidden(area.Room.Y - area.Offset.Y), Hidden(area.Room.X - area.Offset.X), Hidden(area.Offset.Y));

        static float Hidden(float more) => Math.Clamp(more, 0, Length);
    }
}
