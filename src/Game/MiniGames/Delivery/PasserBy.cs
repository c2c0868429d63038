using System.Numerics;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Rendering;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>Guests who stroll along the stalls. Now and then the runner overtakes one.</summary>
public sealed class PasserBy : Component
{
    /// <summary>Against a walk through the restaurant; units a second at which then no paw slides.</summary>
    const float Stroll = .38f, Pace = 5.5f * RoadSegmentLayout.CatSize * Stroll;

    /// <summary>Units of the street between two of them.</summary>
    const float Nearest = 25, Farthest = 60;

    /// <summary>Seen from the runner, on the pavement, where the camera doesn't see them yet and no longer.</summary>
    static readonly Vector2 pavement = new(3, 1.73f);
    const float Ahead = 12, Behind = -14;

    static readonly Vector2 along = Vector2.Normalize(RunSprites.Step);

    readonly List<MainRigTemplate> guests = [];
    MainRigTemplate? current;
    float at, free = Nearest / 2;
    int next;

    public void Prepare(IEnumerable<MainRigTemplate> templates)
    {
        foreach (var template in templates)
        {
            var root = new SceneObject("Guest");
            root.Transform.LocalScale = new(RoadSegmentLayout.CatSize, RoadSegmentLayout.CatSize, 1);
            Object.Add(root);
            var guest = template.Object.CopyInto(root).Get<MainRigTemplate>()!;
            guest.Initialize(RigType.World);
            guest.SetOrderInLayer([.. Enumerable.Repeat(RoadSegmentLayout.ThingOrder, guest.GetSkeletonPartsRendererCount)]);
            guest.Show(Direction.SE);
            guest.SetAnimation(RigAnimation.Main.WALK, isLoop: true);
            guest.SetAnimationSpeed(Stroll);
            guests.Add(guest);
            root.Active = false;
        }
        Object.Active = false;
    }

    /// <param name="way">Of the street below the runner.</param>
    public void Move(float way, float seconds)
    {
        if (current == null)
        {
            if ((free -= way) > 0 || guests.Count == 0) return;
            current = guests[next++ % guests.Count];
            (at, Object.Active, current.Object.Parent!.Active) = (Ahead, true, true);
        }
        at += Pace * seconds - way;
        Transform.LocalPosition = new(pavement + along * at, 0);
        if (at > Behind) return;
        (Object.Active, current.Object.Parent!.Active) = (false, false);
        (current, free) = (null, float.Lerp(Nearest, Farthest, Random.Shared.NextSingle()));
    }

    public void SetPaused(bool isPaused) => current?.SetAnimationSpeed(isPaused ? 0 : Stroll);

    /// <summary>Somebody fell: who would walk on?</summary>
    public void Halt()
    {
        current?.SetAnimation(RigAnimation.Main.STAND, isLoop: true);
        current?.SetAnimationSpeed(1);
    }
}
