/*
 * Gives debug pages their scrolling list and the kinds of rows to fill it with. A derived page
 * names its Title and adds rows in Fill, which DebugSheet.Push calls after placing the page in the
 * sheet. Rows stand in the order of the calls. Controls report through callbacks whose
 * subscriptions are tied to the page by AddTo, and several methods return a part of the row so
 * that the page can change it later.
 */
using System.Globalization;
using Hidamari.Client.Ui.Dropdowns;

namespace Hidamari.Game.Debugging.Sheet;

/// <summary>
/// A page of rows, made anew each time it is opened. Its words are the same in every language: only people who build the game read
/// them. Every change counts at once.
/// </summary>
public abstract class DebugPage : Component, ICompound
{
    const float RowHeight = 116, LineHeight = 60;

    readonly ScrollBox rows = new(Place.Fill(), gap: 12) { Padding = new(10, 20, 10, 10) };

    /// <summary>
    /// The page makes its own scene object, holding itself and the list, so a derived class needs
    /// only to be constructed and pushed.
    /// </summary>
    protected DebugPage() => _ = new SceneObject(GetType().Name, Place.Fill()) { this, rows };

    public abstract string Title { get; }

    /// <summary>Adds the rows. The page lies in its sheet by then.</summary>
    protected internal abstract void Fill();

    /// <summary>
    /// A property, so each row asks for its own transform instead of sharing one.
    /// </summary>
    static RectTransform Row => Place.Sized(100, RowHeight);

    /// <summary>An empty text leaves room between two rows.</summary>
    protected RowWords AddLabel(string text, Color? color = null, int lines = 1)
    {
        var words = new RowWords(text, color: color);
        // Height follows the number of lines: 3 lines give 3 * 60 = 180.
        rows.Add(new SceneObject("Label", Place.Sized(100, lines * LineHeight)) { words });
        return words;
    }

    protected RowButton AddButton(string text, Action onClick, string note = "", Color? color = null)
    {
        var button = new RowButton(text, note, color, Row, onClick);
        rows.Add(button);
        return button;
    }

    protected void AddLink(string text, Func<DebugPage> open)
    {
        // The page is created at the click, not when the row is added. Each visit thus gets a new
        // one, which matters because going back destroys it.
        var link = AddButton(text, () => Object.GetAbove<DebugSheet>()!.Push(open()));
        link.Add(new SceneObject("Arrow", Place.Right(60, 0, 46, 46)) { Pictures.Of(Sprites.ChevronRight) });
    }

    protected void AddSwitch(string text, bool isOn, Action<bool> onChange, string note = "")
    {
        var box = new CheckBox(new("", text), Place.Fill(36), isOn);
        // No value is skipped here, unlike in the rows below: onChange gets whatever the box
        // reports from the subscription on.
        box.OnValueChangedAsObservable.Subscribe(onChange).AddTo(this);
        rows.Add(new SceneObject("Switch", Row) { new Skin(Sprites.RowPlain), new RowWords(text, note, left: 130), box });
    }

    /// <param name="isWhole">Whole numbers only.</param>
    protected void AddSlider(string text, float value, float max, Action<float> onChange, bool isWhole = false)
    {
        var slider = new ValueSlider(Place.Right(320, 0, 380, 24), max: max) { Value = value };
        var shown = new Label("", TextLook.Title(34));
        rows.Add(new SceneObject("Slider", Row) { new Skin(Sprites.RowPlain), new RowWords(text, right: 540), slider, new SceneObject("Value", Place.Right(66, 0, 100, 50)) { shown } });
        // Rounds to the nearest whole number, so 299.6 becomes 300; halves go to the even
        // neighbour, 2.5 to 2. Label and callback both take this rounded value.
        var values = slider.Changed.Select(value => isWhole ? MathF.Round(value) : value);
        values.Subscribe(value => shown.Text = value.ToString(isWhole ? "0" : "0.00", CultureInfo.InvariantCulture)).AddTo(this);
        // The first value counts as the starting one: the label shows it, but onChange is not
        // called for it.
        values.Skip(1).Subscribe(onChange).AddTo(this);
    }

    /// <returns>Decides whether the player may write there.</returns>
    protected CanvasGroup AddInput(string text, string value, Action<string> onChange, string placeholder = "", string note = "")
    {
        var box = new InputBox(Place.Right(250, 0, 440, 96), placeholder) { Text = value, Field = { Style = TextLook.Text(32) } };
        var group = new CanvasGroup();
        // The group lies around the field alone, so what the caller sets on it leaves the row's
        // words untouched.
        rows.Add(new SceneObject("Input", Row) { new Skin(Sprites.RowPlain), new RowWords(text, note, right: 490), new SceneObject("Field", Place.Fill()) { group, box } });
        // The text is set before this subscription, and the first value is passed over so that
        // filling the page does not count as typing.
        box.Field.Changes.Skip(1).Subscribe(onChange).AddTo(this);
        return group;
    }

    protected void AddPicker(string text, string[] options, int chosen, Action<int> onConfirm)
    {
        var picker = new AppDropdown(Place.Right(220, 0, 380, 84));
        // The choice is set before the subscription below, which skips the first index, so
        // onConfirm hears later choices and not the initial one.
        picker.Initialize(options, chosen);
        rows.Add(new SceneObject("Picker", Row) { new Skin(Sprites.RowPlain), new RowWords(text, right: 430), picker });
        picker.Index.Skip(1).Subscribe(onConfirm).AddTo(this);
    }
}
