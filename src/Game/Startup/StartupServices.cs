using Autofac;
using Hidamari.Game.Core.Builtins;
using Hidamari.Game.Core.DayBreak;
using Hidamari.Game.Core.Exceptions;
using Hidamari.Game.Core.GameSettings;
using Hidamari.Game.Core.LocalSaveData;
using Hidamari.Game.Core.Platforms;
using Hidamari.Game.Core.Times;
using Hidamari.Game.Domain.Users;
using Hidamari.Game.Server.Platform;
using Hidamari.Game.Server.Requests;
using Hidamari.Game.Server.Users;
using Hidamari.Game.Startup.BackKey;
using Hidamari.Game.Startup.Lifecycle;
using Hidamari.Game.Startup.Loading;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Startup.Scopes;
using Hidamari.Game.Startup.Settings;
using Hidamari.Game.Startup.Backstage;
using Hidamari.Masters;

namespace Hidamari.Game.Startup;

sealed class StartupServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterExisting(GlobalSettings.Instance);
        builder.RegisterExisting(MasterContainer.Instance);
        builder.RegisterExisting(AppPlatformSdk.Instance);
        builder.Register(_ => BuiltinSettings.Load()).SingleInstance();

        builder.RegisterType<LoaderModel>().AsSelf().As<ILoader>().SingleInstance();
        builder.RegisterType<EmbedSceneLoader>().SingleInstance();
        builder.RegisterType<SceneController>().As<ISceneController>().SingleInstance();
        builder.RegisterType<AndroidBackKeyController>().SingleInstance();
        builder.RegisterType<ApplicationLifecycle>().SingleInstance();
        builder.RegisterType<ExceptionHandler>().SingleInstance();
        builder.RegisterType<GlobalSettingsRepository>().As<IGlobalSettingsRepository>().SingleInstance();
        builder.RegisterType<SystemSceneRepository>().As<ISystemSceneRepository>().SingleInstance();
        builder.RegisterType<SystemSceneInitializer>().SingleInstance();

        builder.RegisterType<RequestRunnerManager>().AsSelf().As<IRequestRunnerManager>().SingleInstance();
        builder.RegisterType<RequestChainFactory>().SingleInstance();
        builder.RegisterType<UserRepository>().SingleInstance();
        builder.RegisterType<DayBreakRepository>().As<IDayBreakRepository>().SingleInstance();
        builder.RegisterType<UserData>().SingleInstance();
        builder.RegisterType<AppDateTime>().SingleInstance();
        builder.RegisterType<GameSettingFactory>().SingleInstance();
        builder.RegisterType<ScreenController>().SingleInstance();

        // Each start-up reads the records anew.
        builder.RegisterAssemblyTypes(GetType().Assembly).AsClosedTypesOf(typeof(LocalSaveData<>)).AsSelf().SingleInstance();
        builder.RegisterType<MainRestaurantLocalSaveData>().InstancePerLifetimeScope();
    }
}
