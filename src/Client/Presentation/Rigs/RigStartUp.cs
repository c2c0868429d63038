using Autofac;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Presentation;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Skeletons;
namespace Hidamari.Client.Presentation.Rigs;

/// <summary>Lets everybody load figures as templates.</summary>
sealed class RigStartUp : IStartUpService
{
    public void Initialize()
    {
        Register<MainRigTemplate>();
        Register<FrontRigTemplate>();
        Register<FurnitureRigTemplate>();
        Register<BrushingRigTemplate>();
    }

    static void Register<T>() where T : RigTemplate, new() =>
        World.Current.Content.Templates.Register<T>(parts => RigTemplate.Around<T>(parts.OfType<SkeletonData>().Single()));
}

sealed class RigModule : SystemModule
{
    protected override void Load(ContainerBuilder builder) => builder.RegisterType<RigStartUp>().As<IStartUpService>().SingleInstance();
}
