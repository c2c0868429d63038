/*
 * Gives tests a running restaurant without title or menus, and moves its time by hand. The
 * constructor starts the main scene on simulated hardware, Run steps it frame by frame and RunTo
 * repeats that until the wanted half of the day. Get reaches into the scene's own services.
 */
using Autofac;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Desktop;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Startup;

namespace Hidamari.Game.Tests.Restaurant;

/// <summary>The restaurant alone, with all its content and without dialogs, during a festival. It opened two minutes before the player comes.</summary>
sealed class OpenRestaurant : SimulatedMachine
{
    public OpenRestaurant() : base(ProjectFolder.Pack, day: Festival) => Start(SceneName.MainFieldScene);

    /// <summary>
    /// The silent dialog manager joins a scene before its layout is built, so that it is there when
    /// the layout's parts look for one.
    /// </summary>
    protected override void Prepare()
    {
        foreach (var layout in SceneLayouts.Find<ISceneLayout>(typeof(GameStart).Assembly))
            World.Scenes.Register(layout.Name, scene => { scene.Add(new SceneObject("Dialogs") { new NoDialogs() }); layout.Build(scene); });
    }

    public void Reopen(double secondsLater) => ComeBackAfter(TimeSpan.FromSeconds(secondsLater), SceneName.MainFieldScene);

    /// <summary>
    /// Counts whole frames at 60 a second and drops the rest. Errors are checked once, after the
    /// last frame.
    /// </summary>
    public void Run(double seconds, Action? everyFrame = null)
    {
        for (var left = (int)(seconds * 60); left > 0; left--)
        {
            World.Step();
            everyFrame?.Invoke();
        }
        Assert.Empty(Errors);
    }

    public void RunTo(TimeCycle timeCycle)
    {
        // Returns at once if that half already runs; otherwise it goes on second by second and
        // fails after 700.
        for (var left = 700; Get<DayNightScheduler>().CurrentTimeCycle != timeCycle; left--)
        {
            Assert.True(left > 0, $"There is no {timeCycle}.");
            Run(1);
        }
    }

    /// <summary>A part of the living restaurant.</summary>
    public T Get<T>() where T : notnull => Services.Resolve<T>();
    /// <summary>
    /// Looked up anew on each call, so after a reopening it gives the services of the new scene.
    /// </summary>
    public ILifetimeScope Services => World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container;

    sealed class NoDialogs : Component, IDialogManager
    {
        /// <summary>
        /// The task does not complete, so whoever awaits a dialog's answer stays waiting.
        /// </summary>
        public Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton = true) => new TaskCompletionSource<TOutput>().Task;
    }
}
