using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Keeping;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Sound;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Text;
using Hidamari.Engine.Windows;
using System.Numerics;

namespace Hidamari.Engine.Hosting;

/// <summary>
/// Runs a world: hands in what the player does, steps it, draws it. With a window it follows real time; without one, or for pictures,
/// whoever made it steps the frames in simulated time.
/// </summary>
public sealed partial class GameHost : IDisposable
{
    /// <summary>Swipes and brushing count by frames, so nobody gets more of them than others.</summary>
    public const int FramesPerSecond = 60;

    /// <summary>Seen where nothing is painted, such as before the first screen is there.</summary>
    public static readonly Color Ground = Color.Hex("#f6e6cb");

    /// <summary>Seconds after which the window opens without a picture: whoever started the game wants to see that it starts.</summary>
    const double LongestEmptiness = 1;

    readonly DrawList list;
    readonly Pointers pointers;
    readonly SurroundingsPass surroundings = new();
    readonly Reduction reduction = new();

    /// <param name="window">None runs without any picture.</param>
    public GameHost(Window? window = null, DateTimeOffset? start = null)
    {
        Window = window;
        list = new() { IsForProcessor = window is { Graphics.IsProcessor: true } };
        World = new World(start);
        Stage = Stage.Of(World);
        pointers = new(Input, Stage.Pick, () => Stage.Area.Width / Canvas.ReferenceSize.X);
        ScreenCapture.Set(World, TakePicture);
        if (window == null) return;
        DrawingAhead.Of(World).Device = window.Graphics;
        Typing.Of(World).Window = new WindowTextEntry(window, Stage);
        FitStage();
    }

    public Window? Window { get; }

    /// <summary>The window outlives this host, for another one.</summary>
    public bool KeepsWindow { get; init; }

    public World World { get; }
    public Stage Stage { get; }
    public PlayerInput Input => World.Input;
    public DrawList Picture => list;

    /// <summary>What the window shows; it stays where nothing changes.</summary>
    public KeptPicture Kept { get; } = new();

    /// <summary>One frame, drawn when there is a window.</summary>
    public void Frame(double seconds = 1.0 / FramesPerSecond)
    {
        if (Stage.Detail != detail) FitStage();
        if (AppLife.Of(World).Title is { } title && title != shownTitle && Window != null) Window.Title = shownTitle = title;
        World.BeginFrame(seconds, HandInput);
        if (Window != null)
        {
            // A graphics card has time for everything.
            Draw(Window.Graphics.IsProcessor ? seconds : double.PositiveInfinity);
            World.EndFrame();
            if (Window.IsComing && (list.Steps.Length > 0 || World.Clock.RealTime > LongestEmptiness)) Window.Appear();
            if (hasNews && !Window.IsComing) Window.Present();
            hasNews = false;
        }
        else World.EndFrame();
    }

    /// <summary>Frames in simulated time; only the last one is drawn.</summary>
    /// <param name="frame">Seconds of one; slow machines have long ones.</param>
    public void Skip(double seconds, double frame = 1.0 / FramesPerSecond)
    {
        for (var left = (int)Math.Round(seconds / frame); left > 0; left--)
        {
            if (left == 1) Frame(frame);
            else World.Step(frame, HandInput);
        }
    }

    /// <summary>What the window shows now.</summary>
    public Snapshot TakePicture()
    {
        if (Window == null) throw new InvalidOperationException("There is no window to take a picture of.");
        Draw();
        if (Window.Graphics.Textures.Sharpen()) Draw();
        reduction.Show(Window.Graphics, Kept.Picture!);
        return Window.Graphics.Read();
    }

    void Draw(double seconds = double.PositiveInfinity)
    {
        var graphics = Window!.Graphics;
        graphics.BeginFrame();
        BuildPicture();
        DrawingAhead.Of(World).Sharpen();
        var (width, height) = Reduction.SizeOf(graphics, detail);
        hasNews |= Kept.Paint(graphics, list, Ground, width, height, seconds) || Window.IsUncovered;
        if (hasNews) reduction.Show(graphics, Kept.Picture!);
    }

    void FitStage()
    {
        detail = Stage.Detail;
        if (Window == null) return;
        var safe = Window.SafeArea;
        Stage.WindowSize = new(Window.Width, Window.Height);
        Stage.Fit(Stage.WindowSize * detail, Rect.Between(safe.Position * detail, (safe.Position + safe.Size) * detail));
    }

    float detail = 1;
    string? shownTitle;

    /// <summary>Everything up to the graphics card, which measurements without drawing want too.</summary>
    public void BuildPicture()
    {
        list.Clear();
        Stage.Draw(list);
        surroundings.Stage = Stage.Area;
        if (Stage.Area.Size != Stage.WindowSize * Stage.Detail) list.Run(surroundings);
    }

    void HandInput()
    {
        Input.BeginFrame();
        Typing.Of(World).Run(Input.Events);
        pointers.Run();
    }

    /// <summary>Something was drawn that the window does not show yet.</summary>
    bool hasNews;

    public void Dispose()
    {
        var sounds = SoundSystem.Of(World);
        World.Dispose();
        sounds.Dispose();
        surroundings.Dispose();
        Kept.Dispose();
        if (!KeepsWindow) Window?.Dispose();
    }
}
