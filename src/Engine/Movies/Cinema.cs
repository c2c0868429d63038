using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Movies.Stage;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies;

/// <summary>All movies of the program: opens them, and moves those that play on once a frame.</summary>
public sealed class Cinema(SoundSystem sounds)
{
    static readonly ConditionalWeakTable<World, Cinema> all = [];

    readonly List<Projector> projectors = [];

    /// <summary>The cinema of a frame loop, which moves it on.</summary>
    public static Cinema Of(World world) => all.GetValue(world, static world =>
    {
        var cinema = new Cinema(SoundSystem.Of(world));
        world.Every(FramePhase.Begin, () => cinema.Update(world.Clock.RealDelta));
        return cinema;
    });

    public SoundSystem Sounds => sounds;

    /// <summary>Relative paths begin where those of the sounds do. In a simulated run the file is read when this returns.</summary>
    internal Task<MovieFile> ReadAsync(string path)
    {
        var task = new Task<MovieFile>(() =>
        {
            var file = new MovieFile(path, File.OpenRead(Path.Combine(sounds.Sheets.Folder, path)));
            if (sounds.IsAudible) file.Sound?.DecodeShortWaves();
            return file;
        });
        if (sounds.IsAudible) task.Start(TaskScheduler.Default);
        else task.RunSynchronously(TaskScheduler.Default);
        return task;
    }

    internal IMovieSource Open(string path, MovieFile file) =>
        file.Text.Stage == null ? new RecordedMovie(path, file, decodesAhead: sounds.IsAudible) : new StagedMovie(path, file, readsAhead: sounds.IsAudible);

    internal void Add(Projector projector) => projectors.Add(projector);
    internal void Remove(Projector projector) => projectors.Remove(projector);

    public void Update(double seconds)
    {
        for (var i = projectors.Count - 1; i >= 0; i--)
            if (i < projectors.Count) projectors[i].Update(seconds); // a listener may have closed others
    }
}
