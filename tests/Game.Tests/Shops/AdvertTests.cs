/*
 * Checks that every attempt to play a rewarded film ends in exactly one outcome, whatever events
 * arrive and in whichever order. The first test raises the events of a fake network by hand, the
 * second lets a scripted viewer watch or leave the film of a desktop. Both write the outcomes into
 * a list and step the world themselves, so a limit of 30 passes without real waiting.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Engine.Frames;
using Hidamari.Game.Shops.Adverts;
using R3;

namespace Hidamari.Game.Tests.Shops;

public sealed class AdvertTests : IDisposable
{
    readonly World world = new();
    public void Dispose() => world.Dispose();

    sealed class Network : IRewardedVideoClient
    {
        /// <summary>
        /// Loading does nothing here, so the test alone decides when a film is ready.
        /// </summary>
        public bool IsPrepared { get; set; }
        public void Load(float timeout) { }
        public void Play() { }

        public event Action<int>? PrepareFailed;
        public event Action? PlayingFailed, PlayingFinished, Closed;
        public void Refuse(int code) => PrepareFailed?.Invoke(code);
        public void Break() => PlayingFailed?.Invoke();
        public void Finish() => PlayingFinished?.Invoke();
        public void Close() => Closed?.Invoke();
    }

    [Fact]
    public void Each_attempt_ends_once_and_nobody_hears_of_the_films_of_others()
    {
        var heard = new List<string>();
        var network = new Network();
        // Both players listen to the same network but only the first one starts films, so no entry
        // of "other" may ever appear.
        AdvertisingMoviePlayer mine = Listen("mine"), other = Listen("other");

        // No film within the time; a film watched to its end; one closed early; one that breaks; refusals of both kinds.
        Try(() => world.Step(31));
        network.IsPrepared = true;
        Try(network.Finish, network.Close, network.Close);
        Try(network.Close, network.Finish);
        Try(network.Break, network.Close);
        network.IsPrepared = false;
        Try(() => network.Refuse(203), () => network.Refuse(3));
        Try(() => network.Refuse(3));
        // Six attempts, six entries. A step of 31 exceeds the limit of 30; after a finish the two
        // closings add nothing; a closing before the finish is a failure, and so is a break.
        // Refusal 203 means no stock and the 3 after it is ignored, while 3 alone is a failure.
        Assert.Equal(["mine NoAdInStock", "mine done", "mine Failure", "mine Failure", "mine NoAdInStock", "mine Failure"], heard);
        other.Dispose();

        AdvertisingMoviePlayer Listen(string name)
        {
            var player = new AdvertisingMoviePlayer(network);
            player.Initialize();
            player.OnPlayMovieCompleted.Subscribe(_ => heard.Add(name + " done"));
            player.OnPlayMovieFailed.Subscribe(type => heard.Add($"{name} {type}"));
            return player;
        }

        void Try(params Action[] then)
        {
            mine.StartPlayMovieWithLoad(30).Forget();
            world.Step(.1);
            foreach (var action in then)
            {
                // Waiting keeps the events in the given order, and the step after each lets the
                // player take it in before the next.
                Task.Run(action).Wait();   // networks call from threads of their own
                world.Step(.1);
            }
            // These steps add up to 50, more than the limit of 30, so an attempt that wrongly
            // reported a second time on running out would show in the list.
            for (var i = 0; i < 200; i++) world.Step(.25);
        }
    }

    /// <summary>Leaves the film at once, or watches it.</summary>
    sealed class Viewer(bool isPatient) : IDialogManager
    {
        /// <summary>
        /// Answers at once, without a film being shown; the cast holds only for the output of the
        /// film dialog.
        /// </summary>
        public Task<TOutput> ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton) => Task.FromResult((TOutput)(object)new DesktopFilmDialog.Output(isPatient));
    }

    [Theory]
    [InlineData(true, "done")]
    [InlineData(false, "Failure")]
    public void A_desktop_that_acts_as_a_phone_rewards_those_who_watch(bool isPatient, string outcome)
    {
        var heard = new List<string>();
        var player = new AdvertisingMoviePlayer(new DesktopFilms(new Viewer(isPatient)));
        player.Initialize();
        player.OnPlayMovieCompleted.Subscribe(_ => heard.Add("done"));
        player.OnPlayMovieFailed.Subscribe(type => heard.Add($"{type}"));
        player.StartPlayMovieWithLoad(30).Forget();
        // Half a unit of time is far below the limit of 30, so the outcome comes from the viewer
        // and not from a time-out.
        for (var i = 0; i < 5; i++) world.Step(.1);
        Assert.Equal([outcome], heard);
    }
}
