/*
 * Keeps a visibility flag for each wall and turns the flags into one show-or-hide call per
 * furniture place. Prepare comes first: it fills the list and subscribes to the observer. Reports
 * of changed areas and SetWallVisible then rewrite flags and send every place again, until Dispose
 * ends the subscription.
 */
namespace Hidamari.Game.Field.Map;

/// <summary>Shows the high walls of the areas that the camera looks at and hides the others.</summary>
public sealed class MainMapWallController(CameraAreaObserver cameraAreaObserver, FieldObjectModel fieldObjectModel) : IDisposable
{
    sealed class MainMapWallData(MainMapWall wall)
    {
        public MainMapWall Wall => wall;
        public bool IsVisible { get; set; }
    }

    readonly List<MainMapWallData> walls = [];
    IDisposable? subscription;

    public void Prepare(IEnumerable<MainMapWall> all)
    {
        walls.Clear();
        walls.AddRange(all.Select(wall => new MainMapWallData(wall)));
        // Without this, a second Prepare would leave two subscriptions, and each report would be
        // handled twice.
        subscription?.Dispose();
        subscription = cameraAreaObserver.OnContainsChanged.Subscribe(OnContainsChanged);
    }

    void OnContainsChanged(IReadOnlyList<ContainsInfo> changes)
    {
        foreach (var (area, isContains) in changes)
            foreach (var wall in walls)
                if (wall.Wall.AreaId == area.AreaId) wall.IsVisible = isContains;
        UpdateVisibleWall();
    }

    /// <summary>A wall between two areas stays while either is in view.</summary>
    void UpdateVisibleWall()
    {
        foreach (var place in walls.GroupBy(wall => wall.Wall.FurniturePlaceId))
            fieldObjectModel.ChangeVisibleFurnitureAnimation(place.Key, place.Any(wall => wall.IsVisible));
    }

    public void SetWallVisible(int wallId, bool isVisible)
    {
        if (walls.Find(wall => wall.Wall.WallId == wallId) is not { } found) return;
        // Sets all walls at the place, as a single flag left true would keep it shown.
        foreach (var wall in walls)
            if (wall.Wall.FurniturePlaceId == found.Wall.FurniturePlaceId) wall.IsVisible = isVisible;
        UpdateVisibleWall();
    }

    public void Dispose() => subscription?.Dispose();
}
