/*
 * Shows four text fields under each other and a line below them that repeats what was last written
 * or finished. BuildAsync places the fields, connects them to that line, and then focuses the last
 * one and sends it an unfinished word through the input, as an input method would.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Streams;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Text;
using R3;

namespace Hidamari.Desktop.Gallery;

/// <summary>Text fields: empty, too long, and one in which a word is just being put together. Open it live to write.</summary>
sealed class TextFieldExhibit : IExhibit
{
    static readonly Color ink = Color.Hex("#5b3a36"), softInk = Color.Hex("#9a7a70"), paper = Color.Hex("#fffcf5"), line = Color.Hex("#efe2d2");

    public string Name => "text-field";
    public bool IsWordless => true;
    public double Seconds => .3;

    public Task BuildAsync(GameHost host)
    {
        var style = new TextStyle { Size = 46, Horizontal = HorizontalAlignment.Left, Paint = new(ink) };
        // One is empty and shows its placeholder, one is longer than its box, one is centred, and
        // the last takes the composition.
        TextField empty = new() { Style = style, Placeholder = "なまえを入れてね" }, full = new() { Style = style, Text = "とても長いので箱に入りきらない名前の食堂" },
            selected = new() { Style = style with { Horizontal = HorizontalAlignment.Center }, Text = "Hidamari" }, written = new() { Style = style, Text = "ひだまりの" };
        var told = new Label("", new() { Size = 29, Paint = new(softInk) });
        new SceneObject("canvas", new RectTransform())
        {
            new Canvas(),
            new SceneObject("paper", Place.Fill()) { new Image(paper) },
            Row(200, empty), Row(380, full), Row(560, selected), Row(740, written),
            new SceneObject("told", Place.Top(0, 900, 900, 60)) { told },
        }.Place(null);
        foreach (var field in new[] { empty, full, selected, written })
        {
            // Both subscriptions end with their field. All fields share the one line, so the
            // latest event replaces what stood there.
            field.Changes.Subscribe(text => told.Text = $"“{text}”").AddTo(field);
            field.Left.Subscribe(text => told.Text = $"done: “{text}”").AddTo(field);
        }
        // The focus comes first, because the composition event names no field.
        written.Focus();
        host.Input.Add(new InputEvent.Composition("しょくどう", 5));
        return Task.CompletedTask;
    }

    /// <summary>
    /// The border is the line colour showing 4 wide around the white inside. The field comes last,
    /// to lie on top.
    /// </summary>
    static SceneObject Row(float y, TextField field) => new("frame", Place.Top(0, y, 900, 104))
    {
        new Image(line),
        new SceneObject("inside", Place.Fill(4, 4, 4, 4)) { new Image(Color.White) },
        new SceneObject("field", Place.Fill(36, 0, 36, 0)) { field },
    };
}
