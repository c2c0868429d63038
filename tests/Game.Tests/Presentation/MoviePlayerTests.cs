/*
 * Tests loading, playing, pausing, seeking and waiting of the movie player with a short movie
 * written to a temporary file. The player is given its services by injection and then put into a
 * world, and its tasks advance only while that world is stepped, by RunUntil or by Run. Loading
 * has to come before playing or asking for the duration.
 */
using Autofac;
using Hidamari.Client.Core.Services;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Client.Presentation.Movies;
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Movies;
using Hidamari.Engine.Movies.Stage;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Game.Tests.Presentation;

public sealed class MoviePlayerTests : IDisposable
{
    readonly World world = new();
    readonly string path = Path.GetTempFileName();
    readonly MoviePlayer player;

    public MoviePlayerTests()
    {
        // Sixty frames at 30000/1001 per second last 60 × 1001 / 30000 = 2.002 seconds, the
        // duration expected below.
        File.WriteAllBytes(path, new MovieWriter(108, 192, 30000, 1001).Write(new StageScript { Contents = [], Parts = [] }, frames: 60));
        var screen = new MovieScreen();
        player = new MoviePlayer { Target = screen };
        var services = new ContainerBuilder();
        services.RegisterExisting(AppCueSoundPlayer.Instance);
        services.Build().InjectInto(player);
        world.Scenes.Kept.Add(new SceneObject("movie", new RectTransform()) { screen, player });
    }

    void Run(double seconds)
    {
        // The small tolerance keeps a rounding remainder from causing one step too many.
        for (var left = seconds; left > 1e-6; left -= Clock.FixedStep) world.Step();
    }

    [Fact]
    public void A_movie_is_loaded_played_moved_and_watched_to_its_end()
    {
        Assert.Throws<InvalidOperationException>(() => player.Duration);
        world.RunUntil(player.LoadMovieAsync(path));
        Assert.Equal((2.002, 0), (player.Duration.TotalSeconds, player.Time.TotalSeconds));

        world.RunUntil(player.PlayAsync());
        var end = player.WaitUntilPlayEndAsync();
        Run(.5);
        Assert.Equal(.5, player.Time.TotalSeconds, .05);
        world.RunUntil(player.PauseAsync());
        Run(1);
        world.RunUntil(player.PlayAsync());
        // A whole second went by during the pause, yet the movie goes on from about .5.
        Assert.Equal(.5, player.Time.TotalSeconds, .1);

        world.RunUntil(player.SetTimeAsync(TimeSpan.FromSeconds(1.5)));
        Assert.True(player.IsPlayed);
        Assert.Equal(1.5, player.Time.TotalSeconds, .05);
        Assert.False(end.IsCompleted);
        // From 1.5 this reaches 2.1, beyond the 2.002 of the movie; the time then stands exactly
        // at the duration.
        Run(.6);
        Assert.True(end.IsCompletedSuccessfully);
        Assert.Equal(player.Duration, player.Time);

        world.RunUntil(player.LoadMovieAsync(path));
        Assert.Equal((false, 0), (player.IsPlayEnded, player.Time.TotalSeconds));
    }

    [Fact]
    public void Waits_end_with_the_file_the_token_or_the_player()
    {
        Assert.Throws<InvalidOperationException>(() => world.RunUntil(player.LoadMovieAsync(path + ".missing")));
        Assert.Throws<InvalidOperationException>(() => world.RunUntil(player.PlayAsync()));
        world.RunUntil(player.LoadMovieAsync(path));
        using var cancelling = new CancellationTokenSource();
        var cancelled = player.WaitUntilPlayEndAsync(cancelling.Token);
        var waiting = player.WaitUntilPlayEndAsync();
        cancelling.Cancel();
        Run(.1);
        Assert.True(cancelled.IsCanceled);
        // Destroying the player ends a plain wait successfully, whereas the token above cancelled
        // its own.
        player.Object.Destroy();
        Run(.1);
        Assert.True(waiting.IsCompletedSuccessfully);
    }

    [Fact]
    public void Nobody_goes_on_to_play_a_movie_whose_screen_was_left()
    {
        async Task Show()
        {
            await player.LoadMovieAsync(path);
            await player.PlayAsync();
        }
        var showing = Show();
        // One step lets the loading begin before the player is destroyed under it.
        Run(Clock.FixedStep);
        player.Object.DestroyNow();
        Run(.1);
        // A cancelled task means that one of the awaits in Show threw, so the method did not run
        // to its end.
        Assert.True(showing.IsCanceled);
    }

    public void Dispose()
    {
        // The world goes first, since its player may still hold the file open.
        world.Dispose();
        File.Delete(path);
    }
}
