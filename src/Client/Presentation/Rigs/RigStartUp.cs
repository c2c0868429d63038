using Autofac;
using Hidamari.Client.Presentation.Rigs.Brushing;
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
