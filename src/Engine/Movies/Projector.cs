using Hidamari.Engine.Graphics;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies;

public enum MovieStatus
{
    Stop,
    /// <summary>Looks at the file.</summary>
    DecodingHeader,
    /// <summary>Decodes the first pictures and sounds.</summary>
    Preparing,
    Ready,
    Playing,
    PlayEnd,
    Error,
}

/// <summary>
/// Plays one movie after another. Requests are carried out in the next frame; the status changes only then. The sound leads the
/// pictures, and the time of the run where there is none.
/// </summary>
public sealed class Projector : IDisposable
{
    readonly Cinema cinema;
    readonly CuePlayer player;
    readonly List<(Playback Playback, double Start)> sound = [];
    string path = "";
    Task<MovieFile>? opening;
    IMovieSource? source;
    bool wantsStop, wantsReady, wantsPlay, isPaused, hasPicture;

    /// <summary>The moment that plays, and the one whose picture is seen: a stopped movie keeps its last picture.</summary>
    double time, seen;

    public Projector(Cinema cinema)
    {
        this.cinema = cinema;
        player = new CuePlayer(cinema.Sounds);
        cinema.Add(this);
    }

    public MovieStatus Status { get; private set; }
    public event Action<MovieStatus>? StatusChanged;

    /// <summary>None until a movie was opened.</summary>
    public MovieInfo? Info => source?.Info;

    /// <summary>The picture of now, counted from the start of the movie.</summary>
    public int Frame => source?.Info.FrameAt(time) ?? 0;

    public bool Loops { get; set; }

    /// <summary>Of all its sounds.</summary>
    public float Volume { get => player.Volume; set => player.Volume = value; }

    public bool IsPaused
    {
        get => isPaused;
        set
        {
            isPaused = value;
            foreach (var (track, _) in sound)
            {
                if (value) track.Pause();
                else track.Resume();
            }
        }
    }

    /// <summary>Names the movie that is prepared or played next.</summary>
    public void SetFile(string moviePath)
    {
        Close();
        path = moviePath;
    }

    public void Prepare() => wantsReady = true;

    /// <summary>Plays from the beginning or from where <see cref="Seek"/> went, once it is prepared.</summary>
    public void Start() => wantsPlay = true;

    public void Stop() => (wantsStop, wantsReady, wantsPlay) = (true, false, false);

    /// <summary>Where a stopped movie goes on.</summary>
    public void Seek(int frame) => time = source == null ? 0 : Math.Clamp(frame, 0, source.Info.Frames - 1) / source.Info.Rate;

    internal void Update(double seconds)
    {
        if (wantsStop)
        {
            wantsStop = false;
            time = 0;
            EndSound();
            Set(MovieStatus.Stop);
        }
        if ((wantsReady || wantsPlay) && Status is MovieStatus.Stop or MovieStatus.PlayEnd or MovieStatus.Error) Open();
        if (Status == MovieStatus.DecodingHeader && opening is null or { IsCompleted: true }) TakeOpened();
        if (Status == MovieStatus.Preparing && IsSourceReady() && sound.TrueForAll(track => track.Playback.State != PlaybackState.Preparing)) Set(MovieStatus.Ready);
        if (Status == MovieStatus.Ready && wantsPlay)
        {
            wantsPlay = false;
            StartSound();
            Set(MovieStatus.Playing);
        }
        else if (Status == MovieStatus.Playing && !isPaused) MoveOn(seconds);
        if (Status is MovieStatus.Ready or MovieStatus.Playing or MovieStatus.PlayEnd) (seen, hasPicture) = (time, true);
    }

    bool IsSourceReady()
    {
        try { return source!.Prepare(time); }
        catch (InvalidDataException e)
        {
            Fail(e);
            return false;
        }
    }

    void Open()
    {
        wantsReady = false;
        if (Status == MovieStatus.PlayEnd) time = 0;
        if (source == null) opening = cinema.ReadAsync(path);
        Set(MovieStatus.DecodingHeader);
    }

    void TakeOpened()
    {
        try
        {
            if (opening != null) source = cinema.Open(path, opening.GetAwaiter().GetResult());
            opening = null;
            PrepareSound();
            Set(MovieStatus.Preparing);
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Fail(e);
        }
    }

    void Fail(Exception why)
    {
        Log.Error($"The movie cannot be played: {why.Message}");
        (opening, wantsPlay) = (null, false);
        Set(MovieStatus.Error);
    }

    void PrepareSound()
    {
        EndSound();
        if (source!.Sound is not { } sheet) return;
        foreach (var (cue, start) in sheet.Cues.Zip(source.SoundStarts))
        {
            player.StartSeconds = Math.Max(0, time - start);
            var track = player.Prepare(sheet, cue.Name)!;
            if (isPaused) track.Pause();
            if (time - start < track.Length) sound.Add((track, start));
            else track.Stop(atOnce: true); // over before this moment
        }
    }

    void StartSound()
    {
        foreach (var (track, start) in sound)
            if (start <= time) track.Start();
    }

    void MoveOn(double seconds)
    {
        time += seconds;
        if (sound.Find(track => track.Playback is { IsStarted: true, State: PlaybackState.Playing }) is { Playback: { } leading, Start: var start })
        {
            // Sound moves in small jumps: follow it softly, and at once only when the pictures are far off.
            var late = start + leading.Position - time;
            time += Math.Abs(late) > .15 ? late : late * .1;
        }
        StartSound();
        var length = source!.Info.Seconds;
        if (time < length) return;
        if (Loops)
        {
            time %= length;
            PrepareSound();
            StartSound();
            return;
        }
        time = length;
        EndSound();
        Set(MovieStatus.PlayEnd);
    }

    void EndSound()
    {
        player.StopAll();
        sound.Clear();
    }

    void Set(MovieStatus status)
    {
        if (Status == status) return;
        Status = status;
        StatusChanged?.Invoke(status);
    }

    /// <summary>Draws the picture of now; nothing before the movie was prepared.</summary>
    public void Paint(DrawList list, Rect box, Color color)
    {
        if (source != null && hasPicture) source.Paint(list, box, color, seen);
    }

    void Close()
    {
        EndSound();
        source?.Dispose();
        opening?.ContinueWith(task => task.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        (source, opening, time, Status) = (null, null, 0, MovieStatus.Stop);
        wantsStop = wantsReady = wantsPlay = hasPicture = false;
    }

    public void Dispose()
    {
        Close();
        player.Dispose();
        cinema.Remove(this);
    }
}
