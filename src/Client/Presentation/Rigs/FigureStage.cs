using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>Shows a figure of the restaurant large in an interface, as high as its element and standing on its lower edge.</summary>
public sealed class FigureStage : Component, ICompound
{
    const float HopSeconds = .34f;

    static readonly Curve hop = new((0, .86f), (.4f, 1.06f), (1, 1));

    IAssetManager assetManager = null!;
    SceneObject? figure;
    int shown;

    public FigureStage(RectTransform place) => _ = new SceneObject("FigureStage", place) { this };

    void Constructor(IAssetManager assetManager) => this.assetManager = assetManager;

    /// <param name="rigId">The item of a costume, or another figure's own id.</param>
    public async Task ShowAsync(int rigId, string animation)
    {
        shown = rigId;
        var template = await assetManager.LoadImmediatelyAsync<MainRigTemplate>(AssetPath.Rig.GetMainPath(rigId));
        // The player may have chosen again meanwhile.
        if (IsDestroyed || shown != rigId) return;
        var isChange = figure != null;
        figure?.Destroy();
        figure = new("Figure", Place.Bottom(0, 0, 0, 0));
        Object.Add(figure);
        var rig = template!.Object.CopyInto(figure).Get<MainRigTemplate>()!;
        rig.Initialize(RigType.UI);
        rig.ShowCostumeUI(FieldConstant.Direction.SW, ((RectTransform)Transform).Height);
        rig.SetAnimation(animation, isLoop: true);
        if (isChange) _ = Tween.Run(figure, HopSeconds, size => figure.Transform.LocalScale = new(size, size, 1), hop);
    }

    /// <param name="after">Follows when the first has played once; none repeats it.</param>
    public void Play(string animation, string? after = null)
    {
        if (figure?.GetBelow<MainRigTemplate>() is not { } rig) return;
        rig.SetAnimation(animation, isLoop: after == null);
        if (after != null) rig.AddAnimation(after, isLoop: true);
    }
}
