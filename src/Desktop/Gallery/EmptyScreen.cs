using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Server.Requests;
using Hidamari.Client.Server.Users;
using Hidamari.Client.Ui;
using Hidamari.Engine.Graphics;
using Hidamari.Game.Startup;
using Hidamari.Game.Startup.Content;
using Hidamari.Protocol;

namespace Hidamari.Desktop.Gallery;

/// <summary>An empty screen of the running game, signed in as a new player, for parts that live beside the screens or on them.</summary>
static class EmptyScreen
{
    /// <summary>Gives the services of the screen.</summary>
    public static async Task<ILifetimeScope> OpenAsync(World world, SceneOption option, Action<ContainerBuilder>? configure = null, Func<SceneObject[]>? contents = null)
    {
        await OwnPlayer.ComeAsync(world);
        await GameStart.PrepareAsync(world);
        var scope = new Scope(configure);
        world.Scenes.Register(SceneName.Title, scene => scene.Add(new SceneObject("Stage", new RectTransform())
        {
            scope, new Screen { Option = option }, new Canvas { Order = CanvasOrder.Screen },
            new SceneObject("Wall", Place.Fill()) { new Image(Color.Hex("#f0dcbc")) }, contents?.Invoke() ?? [],
        }));
        await GameStart.OpenAsync(world, SceneName.Title);
        await scope.Container.Resolve<UserRepository>().CreateUserAsync(PlatformUtility.GetUserPlatform());
        await scope.Container.Resolve<IRequestRunnerManager>().GetAsync<ApiResponseBase>(Endpoints.Login);
        scope.Container.Resolve<AssetOperatorHandler>().DenyDownloadConfirmation();
        return scope.Container;
    }

    /// <summary>Gives the place for parts whose pictures must be there when they are built.</summary>
    public static async Task<SceneObject> OpenWithAsync(World world)
    {
        var place = new SceneObject("Parts", Place.Fill());
        await OpenAsync(world, new SceneOption(), contents: () => [place]);
        return place;
    }

    sealed class Scope(Action<ContainerBuilder>? configure) : LifetimeScopeBase
    {
        protected override void Configure(ContainerBuilder builder)
        {
            base.Configure(builder);
            configure?.Invoke(builder);
        }
    }

    sealed class Screen : SceneBase;
}
