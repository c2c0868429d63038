using System.Numerics;

namespace Hidamari.Game.Field.Map;

public readonly record struct ContainsInfo(MainMapArea MainMapArea, bool IsContains);

/// <summary>Tells which areas the camera looks at. Its owner calls it every frame, after the camera.</summary>
public sealed class CameraAreaObserver(CameraController cameraController, MainMapAreaAllocator mainMapAreaAllocator) : IDisposable
{
    readonly List<MainMapArea> current = [];
    readonly Subject<MainMapArea> onEnterArea = new(), onExitArea = new();
    readonly Subject<IReadOnlyList<ContainsInfo>> onContainsChanged = new();

    public Observable<MainMapArea> OnEnterArea => onEnterArea;
    public Observable<MainMapArea> OnExitArea => onExitArea;

    /// <summary>All changes of a frame together.</summary>
    public Observable<IReadOnlyList<ContainsInfo>> OnContainsChanged => onContainsChanged;

    public void Prepare() => current.Clear();

    public bool IsInArea(int areaId) => current.Exists(area => area.AreaId == areaId);

    /// <param name="above">How far the middle of what the player sees lies above that of the view, part of which a menu may cover.</param>
    public void OnUpdate(float above = 0)
    {
        var at = cameraController.CameraPosition;
        var point = new Vector2(at.X, at.Y + above);
        List<ContainsInfo>? changes = null;
        var areas = mainMapAreaAllocator.GetAllMainMapArea();
        for (var i = 0; i < areas.Count; i++)
        {
            var area = areas[i];
            var isContains = area.MapMeshArea.ContainsTerritory(point);
            if (isContains == current.Contains(area)) continue;
            (changes ??= []).Add(new(area, isContains));
            if (isContains) current.Add(area);
            else current.Remove(area);
            (isContains ? onEnterArea : onExitArea).OnNext(area);
        }
        if (changes != null) onContainsChanged.OnNext(changes);
    }

    public void Dispose()
    {
        onEnterArea.Dispose();
        onExitArea.Dispose();
    }
}
