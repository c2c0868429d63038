/*
 * Builds a field that shows the chosen text and a list of rows that opens over the canvas. The
 * constructor builds both and wires the taps; Initialize must then fill the rows before an index
 * can be chosen. A tap on the field goes through Toggle to a fade, and a tap on a row goes through
 * Choose, which fades the list out and publishes the new index. DropdownList turns each fade into
 * a task that the clip's end event completes, and its IsInAnimation holds off further taps
 * meanwhile.
 */
using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Text;

namespace Hidamari.Client.Ui.Dropdowns;

/// <summary>Shows the chosen one of several texts; a tap opens the list of all.</summary>
public sealed class AppDropdown : Component, ICompound
{
    const float Gap = 4, Margin = 14;

    /// <summary>
    /// The end events call DropdownList by method name and complete the task of PlayAsync. Without
    /// them IsInAnimation would stay true and later taps would be ignored. On opening, the opacity
    /// is full at .1 s while the list still slides from 24 to 0 until .16 s.
    /// </summary>
    static readonly AnimatorPlan motion = AnimatorPlan.Of(
        new("Closed", new Clip("Closed") { ClipTrack.Alpha("", (0, 0)) }),
        new("DropdownFadeIn", new Clip("DropdownFadeIn", .16f)
        {
            ClipTrack.Alpha("", (0, 0), (.1f, 1)), ClipTrack.MoveY("List", (0, 24), (.16f, 0)), ClipEvent.End(.16f, nameof(DropdownList.Anim_FadeInFinished)),
        }),
        new("DropdownFadeOut", new Clip("DropdownFadeOut", .1f) { ClipTrack.Alpha("", (0, 1), (.1f, 0)), ClipEvent.End(.1f, nameof(DropdownList.Anim_FadeOutFinished)) }));

    readonly Label title = new("", TextLook.Text(42) with { Font = FontFamilies.ExtraBold, SmallestSize = 26, Wraps = false });
    readonly AppButton button = new(), background = new() { Sound = AppButton.SeType.Cancel };
    readonly Skin ground = new(Sprites.Input) { TakesTouches = false };
    readonly SceneObject items, upArrow, downArrow;
    readonly DropdownList list = new();
    readonly ReactiveProperty<int> index = new();
    /// <summary>
    /// rows[i] shows texts[i] and stands for the value i of index.
    /// </summary>
    AppDropdownItem[] rows = [];

    public AppDropdown(RectTransform place)
    {
        upArrow = Arrow(Sprites.ChevronUp);
        downArrow = Arrow(Sprites.ChevronDown);
        // The background reaches far beyond the dropdown, so that a tap beside the list lands on
        // it and closes the list.
        items = new SceneObject("Items", Place.Center(0, 0))
        {
            list, new Animator { Plan = motion },
            new SceneObject("Background", Place.Center(5000, 5000)) { new TouchArea(), background },
            new SceneObject("List", Place.BottomBar(0, 0).WithPivot(.5f, 1)) { new Skin(Sprites.Popup), new Column { Gap = Gap, Padding = new(Margin), Stretch = true, KeepSizes = true } },
        };
        items.Active = false;
        // The press motion and the Look object share this transform, so a press acts on the look
        // and not on the touch area, which lies outside it.
        var look = Place.Fill();
        _ = new SceneObject("Dropdown", place)
        {
            this,
            new SceneObject("Title", Place.Fill())
            {
                button, new TouchArea(), new PressMotion { Part = look }, new SceneObject("Look", look) { ground, new SceneObject("Text", Place.Fill(44, 0, 110, 4)) { title }, upArrow, downArrow },
            },
            items,
        };
        SetArrow(isUp: false);
        button.OnClickAsObservable.Subscribe(_ => Toggle()).AddTo(this);
        background.OnClickAsObservable.Subscribe(_ => Close()).AddTo(this);
    }

    static SceneObject Arrow(string sprite) => new(sprite, Place.Right(58, 0, 46, 46)) { Pictures.Of(sprite) };

    public ReadOnlyReactiveProperty<int> Index => index;

    /// <param name="template">Copied for each text, in place of the usual item.</param>
    /// <param name="font">Of the chosen text, in place of the usual one.</param>
    public void Initialize(string[] texts, int selectedIndex, AppDropdownItem? template = null, FontFamily? font = null)
    {
        Core.Exceptions.Throw.IfArgumentIsNull(texts, nameof(texts));
        // An empty array fails here too, as no index fits it.
        if (selectedIndex < 0 || selectedIndex >= texts.Length)
            throw new ArgumentOutOfRangeException(nameof(selectedIndex), selectedIndex, "[0, texts.Length)の範囲で指定してください");
        title.Text = texts[selectedIndex];
        if (font != null) title.Style = title.Style with { Font = font };
        template ??= AppDropdownItem.Usual();
        // Each row brings its height and a gap, less the gap after the last, plus both margins:
        // three rows of 104 give 3 * 108 - 4 + 28 = 348.
        var list = items.Find("List")!;
        ((RectTransform)list.Transform).Height = texts.Length * (((RectTransform)template.Transform).Height + Gap) - Gap + 2 * Margin;
        rows = [.. texts.Select(_ => template.Object.CopyInto(list).Get<AppDropdownItem>()!)];
        for (var i = 0; i < rows.Length; i++)
        {
            // The row's index is looked up at the tap, when rows is already filled.
            rows[i].Initialize(texts[i], item => Choose(Array.IndexOf(rows, item)));
            rows[i].SetSelected(i == selectedIndex);
        }
        index.Value = selectedIndex;
    }

    /// <summary>
    /// Needs an index within rows. The value is published last, so subscribers find the title and
    /// the checkmarks already changed.
    /// </summary>
    public void ChangeIndex(int chosen)
    {
        if (chosen == index.Value) return;
        for (var i = 0; i < rows.Length; i++) rows[i].SetSelected(i == chosen);
        title.Text = rows[chosen].Text;
        index.Value = chosen;
    }

    void Choose(int chosen)
    {
        if (IsInAnimation) return;
        // Runs up to its first await at once, so IsInAnimation is already true when subscribers
        // hear of the new index. Tapping the row already chosen still closes the list.
        FadeOutItems().Forget();
        ChangeIndex(chosen);
    }

    void Toggle()
    {
        if (IsInAnimation) return;
        (items.Active ? FadeOutItems() : FadeInItems()).Forget();
    }

    /// <summary>
    /// Stays true during the fade-out, since items is switched off only after it.
    /// </summary>
    public bool IsOpen => items.Active;
    public bool IsInAnimation => list.IsInAnimation;

    public void Close()
    {
        if (items.Active && !IsInAnimation) FadeOutItems().Forget();
    }

    public Task FadeInItems()
    {
        // The list is laid out inside items, so items takes the dropdown's size before it moves to
        // the canvas.
        SetArrow(isUp: true);
        // Above everything on this canvas, whatever the dropdown lies in.
        ((RectTransform)items.Transform).StoredSize = ((RectTransform)Transform).Size;
        items.Active = true;
        items.Place(Object.GetAbove<Canvas>()!.Object, keepWorld: true);
        return list.PlayAsync("DropdownFadeIn");
    }

    public async Task FadeOutItems()
    {
        SetArrow(isUp: false);
        await list.PlayAsync("DropdownFadeOut");
        // The wait also ends when the list is destroyed, and then there is nothing left to put
        // back.
        if (IsDestroyed) return;
        items.Active = false;
        items.Place(Object, keepWorld: true);
    }

    void SetArrow(bool isUp)
    {
        (upArrow.Active, downArrow.Active) = (isUp, !isUp);
        ground.Sprite = isUp ? Sprites.InputActive : Sprites.Input;
    }

    /// <summary>
    /// While open, items hangs under the canvas and would not go away together with the dropdown.
    /// </summary>
    protected override void OnDestroy() => items.Destroy();
}

/// <summary>The open list of a dropdown; takes no taps while it comes and goes.</summary>
sealed class DropdownList : Component
{
    /// <summary>
    /// Null while no fade runs.
    /// </summary>
    TaskCompletionSource? end;

    public bool IsInAnimation => end != null;

    /// <summary>
    /// Call it only while IsInAnimation is false, as the dropdown's tap handlers do: a new source
    /// takes the place of the old one, whose task would then stay unfinished.
    /// </summary>
    public Task PlayAsync(string state)
    {
        end = new();
        Object.Get<Animator>()!.Play(state, 0);
        return end.Task;
    }

    public void Anim_FadeInFinished() => Finish();
    public void Anim_FadeOutFinished() => Finish();

    void Finish()
    {
        // Cleared before the task completes, because code waiting for it may run on inside
        // TrySetResult and must see the fade as over.
        var finished = end;
        end = null;
        finished?.TrySetResult();
    }

    protected override void OnDestroy() => Finish();
}
