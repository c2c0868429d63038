using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.Field.Map;

/// <summary>Something on the map that can be pressed. The shapes on its object say where.</summary>
public sealed class MainMapClickableMesh : Component
{
    readonly Subject<Unit> onHitClick = new();

    /// <summary>Once for each press, when it begins.</summary>
    public Observable<Unit> OnHitClick => onHitClick;

    public void OnHitClickRaycast() => onHitClick.OnNext(Unit.Default);

    protected override void OnDestroy() => onHitClick.Dispose();
}

/// <summary>Tells everything under a finger that it was pressed, the nearest first.</summary>
public sealed class MainMapMeshPhysics(IMainMapInput mainMapInput, Camera mainCamera)
{
    readonly List<Shape> hits = [];

    /// <summary>Every frame.</summary>
    public void OnUpdate()
    {
        if (mainMapInput is { MainClick: true, MainClickPosition: { } pixel }) CheckMeshClick(pixel);
    }

    public void CheckMeshClick(Vector2 pixel)
    {
        ContactWorld.Of(World.Current).At(mainCamera.WindowToWorld(pixel), hits);
        // The camera looks along z.
        foreach (var hit in hits.OrderBy(shape => shape.Transform.Position.Z)) hit.Object.Get<MainMapClickableMesh>()?.OnHitClickRaycast();
    }
}
