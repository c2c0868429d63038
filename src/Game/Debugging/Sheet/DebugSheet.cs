using Hidamari.Client.Screens.BackKey;

namespace Hidamari.Game.Debugging.Sheet;

/// <summary>
/// Pages for those who build the game, on a sheet over the lower half of whatever runs. It lies in every running game, hidden and
/// empty: only who opens a page ever sees it.
/// </summary>
public sealed class DebugSheet : Component, ISharedComponent, IAndroidBackKeyEventListener
{
    static readonly AnimatorPlan rise = AnimatorPlan.Of(new AnimatorState("Rise", new Clip("Rise", .2f) { ClipTrack.MoveY("", (0, -400), (.2f, 0)) }));

    readonly List<DebugPage> pages = [];
    readonly Label title = new("", TextLook.Title(42));
    readonly SceneObject place = new("Page", Place.Fill(40, 140, 40, 110));
    RoundButton? back;
    AndroidBackKeyController? backKey;

    DebugSheet() { }

    public static SceneObject Build()
    {
        var menu = new SceneObject("DebugMenu", new RectTransform()) { new Canvas { Order = CanvasOrder.SystemDialogs - 1 }, new DebugSheet() };
        menu.Active = false;
        return menu;
    }

    void Constructor(AndroidBackKeyController backKey) => this.backKey = backKey;

    protected override void OnWake()
    {
        back = new RoundButton(Sprites.Previous, Place.TopLeft(90, 76, 0, 0), Back) { Sound = AppButton.SeType.Cancel };
        Object.Add(new SceneObject("Sheet", Place.Fill(0, 860, 0, -100))
        {
            new Animator { Plan = rise }, new Skin(Sprites.Sheet), new SceneObject("Title", Place.TopBar(90, 32, 160, 160)) { title }, place,
            back, new RoundButton(Sprites.Close, Place.TopRight(90, 76, 0, 0), Hide) { Sound = AppButton.SeType.Cancel },
        });
    }

    protected override void OnEnable() => backKey?.AddListener(this);
    protected override void OnDisable() => backKey?.RemoveListener(this);

    /// <summary>As it was when it was hidden.</summary>
    public void Show() => Object.Active = true;
    public void Hide() => Object.Active = false;

    /// <summary>Begins anew with this page.</summary>
    public void Open(DebugPage first)
    {
        Show();
        foreach (var page in pages) page.Object.Destroy();
        pages.Clear();
        Push(first);
    }

    /// <summary>Over the present page.</summary>
    internal void Push(DebugPage page)
    {
        pages.LastOrDefault()?.Object.Active = false;
        pages.Add(page);
        place.Add(page);
        page.Fill();
        ShowTitle();
    }

    void Back()
    {
        pages[^1].Object.Destroy();
        pages.RemoveAt(pages.Count - 1);
        pages[^1].Object.Active = true;
        ShowTitle();
    }

    void ShowTitle()
    {
        title.Text = pages[^1].Title;
        back!.Object.Active = pages.Count > 1;
    }

    Task IAndroidBackKeyEventListener.OnClickAndroidBackKey()
    {
        if (pages.Count > 1) Back();
        else Hide();
        return Task.CompletedTask;
    }
}
