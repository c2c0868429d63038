using Hidamari.Engine.Objects;
using Hidamari.Engine.Skeletons;
using Hidamari.Engine.Ui;
using Hidamari.Game.Assets.Sevrane;
using Hidamari.Game.Core.AssetPaths;

namespace Hidamari.Game.Ui.Kit;

/// <summary>A cat of the crew that faces the player, for dialogs that it looks over. Not there until it is loaded.</summary>
/// <param name="item">The cat's item.</param>
public sealed class FrontCat(int item) : Component
{
    public float Scale { get; init; } = 1;
    public string Motion { get; init; } = "idle";

    public async Task LoadAsync(IAssetManager assetManager)
    {
        if (await assetManager.LoadImmediatelyAsync<SkeletonData>(AssetPath.Rig.GetFrontRigPath(item)) is not { } data || !this.Exists()) return;
        var figure = new Figure(data);
        Object.Add(figure);
        Object.Add(new FigureGraphic(figure) { Scale = Scale, TakesTouches = false });
        figure.Player.Set(0, Motion, loop: true);
    }
}
