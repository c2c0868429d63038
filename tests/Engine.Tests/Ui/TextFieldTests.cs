/*
 * Checks how a text field takes in typing, composed text, keys and touches, and whom it tells. The
 * constructor builds a screen with a field and a button, gives the typing a window of the test's
 * own, and notes each end of writing in the shared list. Play queues events and runs three frames,
 * in which the typing goes before the pointers. The tests then compare the texts, the notes, and
 * what the window was told.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Text;
using R3;

namespace Hidamari.Engine.Tests.Ui;

public sealed class TextFieldTests : IDisposable
{
    readonly World world = new();
    readonly PlayerInput input = new();
    readonly Pointers pointers;
    readonly Window window = new();
    readonly TextField field = new();
    readonly SceneObject screen;
    readonly List<string> heard = [];

    public TextFieldTests()
    {
        Stage.Of(world).Fit(Canvas.ReferenceSize);
        var canvas = new Canvas();
        screen = new SceneObject("canvas", new RectTransform())
        {
            canvas,
            new SceneObject("field", Place.BottomLeft(500, 100, 400, 60)) { field },
            new SceneObject("button", Place.BottomLeft(500, 300, 200, 80)) { new Button(heard) },
        }.Place(null);
        pointers = new(input, canvas.Pick, () => canvas.PixelsPerUnit);
        Typing.Of(world).Window = window;
        field.Left.Subscribe(text => heard.Add($"left {text}"));
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Holds what the typing gives to a window: the area of the writing, which is null when nobody
    /// writes, and the clipboard.
    /// </summary>
    sealed class Window : ITextEntry
    {
        public Rect? Area { get; set; }
        public string Clipboard { get; set; } = "";
    }

    sealed class Button(List<string> heard) : Component, ITouchTarget, IPointerClick
    {
        public bool TakesTouches => true;
        public bool Hits(System.Numerics.Vector2 point) => ((RectTransform)Transform).Contains(point);
        public void OnPointerClick(PointerEvent e) => heard.Add("click");
    }

    void Play(params InputEvent[] events)
    {
        // Everything is queued before the first frame, so events of one call can meet in the same
        // frame.
        foreach (var one in events) input.Add(one);
        for (var i = 0; i < 3; i++)
        {
            world.BeginFrame(.016, () =>
            {
                input.BeginFrame();
                Typing.Of(world).Run(input.Events);
                pointers.Run();
            });
        }
    }

    static InputEvent.Pointer Down(float x, float y) => new(0, PointerAction.Down, new(x, y));
    static InputEvent.Pointer Up(float x, float y) => new(0, PointerAction.Up, new(x, y));
    static InputEvent.Key Key(KeyCode code, KeyModifiers modifiers = KeyModifiers.None) => new(code, true, false, modifiers);

    [Fact]
    public void Writing_tells_real_changes_and_the_end_before_the_click_that_caused_it()
    {
        field.Text = "ねこ";
        field.Changes.Subscribe(heard.Add);
        // Nothing has the focus yet, so this x is lost.
        Play(new InputEvent.Text("x"));
        // The field covers x 300 to 700, so the tap lies to the right of the text and puts the
        // caret behind it.
        Play(Down(690, 100), Up(690, 100));
        Play(new InputEvent.Text("の"), new InputEvent.Composition("みせ", 2));
        // Text that is still being composed shows in the layout but is not told as a change: みせ is
        // missing from the list below.
        Assert.Equal("ねこのみせ", field.Layout.PlainText);
        Assert.InRange(window.Area!.Value.X, 400, 600);
        // This Enter comes with the end of the composition and belongs to it, so the field keeps
        // the focus.
        Play(new InputEvent.Text("店"), new InputEvent.Composition("", 0), Key(KeyCode.Enter));
        Assert.True(field.IsFocused);

        // The field has this text already, so nothing is told.
        field.Text = "ねこの店";
        Play(Down(500, 300), Up(500, 300));
        // The first entry is the text from before the subscription. The press on the button ends
        // the writing, so the field is left before the click.
        Assert.Equal(["ねこ", "ねこの", "ねこの店", "left ねこの店", "click"], heard);
        Assert.Null(window.Area);
    }

    [Fact]
    public void Selections_are_copied_and_replaced()
    {
        field.Text = "ねこ";
        field.Focus();
        Play(Key(KeyCode.A, KeyModifiers.Control), Key(KeyCode.X, KeyModifiers.Control));
        // Cutting left the field empty, so pasting twice makes ねこねこ with the caret at its end.
        Play(Key(KeyCode.V, KeyModifiers.Control), Key(KeyCode.V, KeyModifiers.Control));
        // Left goes before the last こ, and Home with Shift selects ねこね in front of it. The い
        // replaces that, which gives いこ, and with nothing being composed Enter ends the writing.
        Play(Key(KeyCode.Left), Key(KeyCode.Home, KeyModifiers.Shift), new InputEvent.Text("い"), Key(KeyCode.Enter));
        Assert.Equal(("ねこ", "いこ"), (window.Clipboard, field.Text));
        Assert.Equal(["left いこ"], heard);
    }

    [Fact]
    public void Escape_and_a_screen_that_goes_end_the_writing()
    {
        field.Focus();
        Play(new InputEvent.Composition("ねこ", 2));
        // Switching the screen off ends the writing and keeps what was being composed, hence the
        // first "left ねこ".
        screen.Active = false;
        screen.Active = true;
        field.Focus();
        input.Add(Key(KeyCode.Escape));
        input.Add(new InputEvent.Key(KeyCode.Escape, false));
        // One frame is run by hand, because the three of Play would clear TookEscape before it
        // could be read. The key goes down and up within it, and the up must not undo the mark.
        input.BeginFrame();
        Typing.Of(world).Run(input.Events);
        Assert.True(Typing.Of(world).TookEscape);
        Play();
        Assert.False(Typing.Of(world).TookEscape);
        Assert.Equal(["left ねこ", "left ねこ"], heard);
    }

    [Fact]
    public void Tab_leads_through_the_fields_of_a_form()
    {
        var second = new TextField();
        screen.Add(new SceneObject("second", Place.BottomLeft(500, 200, 400, 60)) { second });
        field.Focus();
        Play(new InputEvent.Text("い"), Key(KeyCode.Tab), new InputEvent.Text("ろ"));
        // Tab goes round from the last field to the first, where は lands behind い. With Shift it
        // goes round the other way, back to the second.
        Play(Key(KeyCode.Tab), new InputEvent.Text("は"), Key(KeyCode.Tab, KeyModifiers.Shift));
        Assert.Equal(("いは", "ろ", true), (field.Text, second.Text, second.IsFocused));
    }

    [Fact]
    public void Copies_take_their_text_and_style_and_go_their_own_way()
    {
        // The template itself is never placed; only its copy goes into the screen.
        var template = new SceneObject("row", Place.Sized(400, 60)) { new Label("ねこ", new() { Size = 40 }), new TextField { Text = "いぬ" } };
        var copy = template.CopyInto(screen);
        var (label, written) = (copy.Get<Label>()!, copy.Get<TextField>()!);
        // Two characters of size 40 make 80, so the style came along with the text.
        Assert.Equal(80, label.Layout.PreferredWidth, .01f);
        written.Focus();
        Play(new InputEvent.Text("と"));
        label.Text = "とり";
        Assert.Equal(("いぬと", "いぬ", "ねこ"), (written.Text, template.Get<TextField>()!.Text, template.Get<Label>()!.Layout.PlainText));
    }

    [Fact]
    public void A_long_line_follows_the_caret()
    {
        field.Text = new string('あ', 40);
        field.Focus();
        Play(Key(KeyCode.End));
        // Forty characters do not fit into 400 units, so the line is shifted until the caret
        // stands at the right edge. Home shifts it back to 0.
        Assert.InRange(field.Layout.CaretAt(40).Foot.X, 390, 400);
        Play(Key(KeyCode.Home));
        Assert.Equal(0, field.Layout.CaretAt(0).Foot.X);
    }
}
