/*
 * Fills the container with what the game shares from its start: settings, platform, scene loading,
 * server requests, user data and local saves. Three objects come from their own static properties
 * and stay outside the container's care; nearly everything else exists once. Load only registers,
 * so nothing here is built until something resolves it.
 */
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Screens.BackKey;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Client.Screens.Loading;
using Hidamari.Client.Server.DayBreak;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Users;
using Hidamari.Game.Restaurant.Snapshots;
using Hidamari.Game.Startup.Backstage;

namespace Hidamari.Game.Startup;

sealed class StartupServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        // Externally owned, so the container does not dispose of these three when it ends. Without
        // SingleInstance the property is read again at each resolve.
        builder.Register(_ => GlobalSettings.Instance).ExternallyOwned();
        builder.Register(_ => MasterContainer.Instance).ExternallyOwned();
        builder.Register(_ => AppPlatformSdk.Instance).ExternallyOwned();
        // The settings are loaded at the first resolve, not on this line, and that one result is
        // then kept.
        builder.Register(_ => BuiltinSettings.Load()).SingleInstance();

        // Both names lead to one object: whoever asks for ILoader and whoever asks for LoaderModel
        // share its state.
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
        builder.RegisterTypes([.. GameParts.Classes.Where(type => type.BaseType is { IsGenericType: true } kind && kind.GetGenericTypeDefinition() == typeof(LocalSaveData<>))]).SingleInstance();
        // Must stay below the scan: if the scan finds this class too, the later registration wins,
        // and each lifetime scope gets its own save data.
        builder.RegisterType<MainRestaurantLocalSaveData>().InstancePerLifetimeScope();
    }
}
