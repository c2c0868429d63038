using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Presentation.Rigs.Brushing;

namespace Hidamari.Game.Samples.Figures;

/// <summary>A place in an interface where a figure of any kind stands, as high as the place.</summary>
public sealed class RigSampleStage : Component, ICompound
{
    /// <summary>Heights of a cat that is brushed and of one that looks at the player.</summary>
    const float BrushedHeight = 280, FrontHeight = 295;

    readonly SceneObject floor = new("Floor", Place.Bottom(0, 0, 0, 0));

    public RigSampleStage(RectTransform place) => _ = new SceneObject("Stage", place) { this, floor };

    float Height => ((RectTransform)Transform).Height;

    public MainRigTemplate Show(MainRigTemplate template, FieldConstant.Direction direction)
    {
        var cat = Add(template);
        cat.Initialize(RigType.UI);
        cat.ShowCostumeUI(direction, Height);
        return cat;
    }

    public void Show(BrushingRigTemplate template)
    {
        floor.Transform.LocalScale *= Height / BrushedHeight;
        var cat = Add(template);
        cat.BrushingRigInitialize(RigType.UI, camera: null, new([]));
        cat.PlayIdle();
    }

    public FrontRigTemplate Show(FrontRigTemplate template)
    {
        floor.Transform.LocalScale *= Height / FrontHeight;
        var cat = Add(template);
        cat.Initialize(RigType.UI);
        return cat;
    }

    T Add<T>(T template) where T : RigTemplate => template.Object.CopyInto(floor).Get<T>()!;
}
