/*
 * Plays a pretend film of ten seconds as a dialog and reports whether it ran to its end. On each
 * update the view hands the clock's delta to the model and then reads progress and seconds left
 * back from it. Reaching the end closes nothing: the dialog stays until Close is called, and the
 * time at that moment decides the result.
 */
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Shops.Adverts;

/// <summary>A film that counts down. It can be left at any time, and brings something only when it ran to its end.</summary>
public sealed class DesktopFilmDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;
    public sealed record Output(bool IsWatched);
}

public sealed class DesktopFilmDialogModel : DialogModelBase
{
    const float Length = 10;

    float time;

    /// <summary>
    /// Capped at 1 because time runs on past the end while the dialog is open; after 4 seconds it
    /// is 0.4.
    /// </summary>
    public float Progress => Math.Min(time / Length, 1);
    /// <summary>
    /// Rounded up, so 9.2 seconds left read as 10, and 0 appears just when Close begins to report a
    /// watched film.
    /// </summary>
    public int SecondsLeft => (int)MathF.Ceiling(Math.Max(Length - time, 0));

    public void Advance(float seconds) => time += seconds;
    /// <summary>
    /// A second call changes nothing, as TrySetResult keeps the first outcome.
    /// </summary>
    public void Close() => ResultCompletionSource.TrySetResult(new DesktopFilmDialog.Output(time >= Length));
}

public sealed class DesktopFilmDialogView : DialogViewBase
{
    public required Image Gauge { get; init; }
    public required Label Countdown { get; init; }

    DesktopFilmDialogModel model = null!;

    /// <summary>
    /// An ordinary method despite its name; model is null until it has run, so it must come before
    /// the first update.
    /// </summary>
    void Constructor(DesktopFilmDialogModel model) => this.model = model;

    protected override void OnUpdate()
    {
        // Comes first, so that gauge and text show the time of this frame.
        model.Advance(World.Clock.Delta);
        Gauge.FillAmount = model.Progress;
        Countdown.Text = model.SecondsLeft > 0 ? SceneText.DesktopFilm.Left.ToText(model.SecondsLeft) : SceneText.DesktopFilm.Watched.ToText();
    }

    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class DesktopFilmDialogLayout : DialogLayout<DesktopFilmDialog, DesktopFilmDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var middle = TextLook.Text(35) with { Horizontal = HorizontalAlignment.Center, SmallestSize = 28 };
        var gauge = Pictures.Of(Sprites.GaugeFill);
        gauge.Kind = ImageKind.Filled;
        var view = new DesktopFilmDialogView
        {
            Gauge = gauge, Countdown = new Label("", TextLook.Title(40, TextLook.Teal)),
        };
        var frame = new DialogFrame(980, 1440, SceneText.DesktopFilm.Title)
        {
            new SceneObject("Body", Place.Top(0, 160, 840, 130)) { new Label(SceneText.DesktopFilm.Body.ToText(), middle) },
            new SceneObject("Film", Place.Top(0, 620, 900, 780)) { new ClipBox(), Runner.Build(Place.Center(760, 760)) },
            new SceneObject("Gauge", Place.Bottom(0, 350, 760, 40)) { Pictures.Of(Sprites.Gauge), new SceneObject("Fill", Place.Fill()) { gauge } },
            new SceneObject("Countdown", Place.Bottom(0, 270, 760, 70)) { view.Countdown },
            view.ClosedBy(TextButton.Close(Place.Bottom(0, 110, 420, 108))),
        };
        return (view, frame.Object);
    }
}
