/*
 * Registers what the restaurant's scene offers for injection: its input, the area generator and
 * whatever the field stage adds.
 */
using Autofac;
using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.RestaurantScreen;

public sealed class MainSceneLifeTimeScope : LifetimeScopeBase
{
    public required FieldStage Field { get; init; }
    public required MainMapAreaGenerator Generator { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // If the scene was opened without a fitting input, a new one is made whose camera position
        // replaces the default in Input.
        builder.RegisterExisting(Input as MainScene.Input ?? new() { CameraPosition = FieldConstant.DEFAULT_CAMERA_POSITION });
        builder.RegisterExisting(Generator);
        Field.Register(builder);
    }
}
