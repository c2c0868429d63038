using System.Numerics;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.MiniGames.Cooking;

/// <summary>What a cook does for one step.</summary>
/// <param name="Frame">At which the paw is up and waits.</param>
public sealed record CookWork(Mark Place, FurnitureModelBase? Furniture, string Movement, float Frame);

/// <summary>A cat at work. It holds its paw up until the player taps, then the movement goes on.</summary>
public sealed class Cook(CharacterModel cat) : Component
{
    /// <summary>Against the pace of a long working day.</summary>
    const float ActSpeed = 1.6f;

    const float WalkSpeed = 5, FramesPerSecond = 60;

    /// <summary>Nobody stands as still as a picture while waiting.</summary>
    const float SwaySeconds = .035f, SwaysPerSecond = .8f;

    readonly CharacterView view = cat.CharacterView!;
    FurnitureModelBase? furniture;
    TrackEntry? aim;
    float held;

    public void Stand(CookWork work)
    {
        Put(work.Place.Position);
        cat.SetDirection(work.Place.Face);
        Join(work.Furniture);
        view.SetAnimation(RigAnimation.Main.STAND, isLoop: true);
    }

    public async Task AimAsync(CookWork work)
    {
        await WalkAsync(work);
        aim = view.SetAnimation(work.Movement, isLoop: false);
        (held, aim!.Speed) = (work.Frame / FramesPerSecond, 0);
    }

    protected override void OnUpdate()
    {
        if (aim != null) aim.Time = held + SwaySeconds * MathF.Sin((float)(World.Clock.Time * SwaysPerSecond % 1) * MathF.Tau);
    }

    async Task WalkAsync(CookWork work)
    {
        var (from, to) = (view.Transform.Position, work.Place.Position);
        var way = Vector3.Distance(from, to);
        if (way < .01f) return;
        Join(null);
        cat.SetDirectionByDegree(MathF.Atan2(to.X - from.X, to.Y - from.Y) * (180 / MathF.PI));
        view.SetAnimation(RigAnimation.Main.WALK, isLoop: true);
        await Tween.Run(view, way / WalkSpeed, t => Put(Vector3.Lerp(from, to, t)), Ease.Linear);
        cat.SetDirection(work.Place.Face);
        Join(work.Furniture);
    }

    public void Act()
    {
        if (aim == null) return;
        (aim.Speed, aim) = (ActSpeed, null);
        view.AddAnimation(RigAnimation.Main.STAND, isLoop: true);
    }

    public void Cheer()
    {
        view.SetAnimation(RigAnimation.Main.HAPPY, isLoop: false);
        view.AddAnimation(RigAnimation.Main.STAND, isLoop: true);
    }

    void Put(Vector3 at)
    {
        view.Transform.Position = at;
        view.UpdateMassPosition(updateWithZ: true);
    }

    /// <summary>Whoever works at a piece of furniture is drawn as part of it.</summary>
    void Join(FurnitureModelBase? next)
    {
        if (furniture != null)
        {
            furniture.ExcludeContent(view);
            view.RegisterContentBase(view);
        }
        furniture = next;
        if (next?.FurnitureViewBase is not { } table) return;
        next.IncludeContent(view);
        view.RegisterContentBase(table);
    }
}
