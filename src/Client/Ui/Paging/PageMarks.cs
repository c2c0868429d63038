using Hidamari.Client.Ui.Kit;

namespace Hidamari.Client.Ui.Paging;

/// <summary>A dot for each page, the current one longer and coloured. Shows nothing for a single page. Lies beside a <see cref="Row"/>.</summary>
public sealed class PageMarks : Component
{
    readonly List<(SceneObject Plain, SceneObject Active)> marks = [];
    int count, current;

    /// <summary>Of the current page's mark; others are round.</summary>
    public float ActiveWidth { get; init; } = 48;

    public int Count
    {
        get => count;
        set
        {
            count = value;
            Show();
        }
    }

    public int Current
    {
        get => current;
        set
        {
            current = value;
            Show();
        }
    }

    void Show()
    {
        while (marks.Count < count)
        {
            var (plain, active) = (Mark(Sprites.PageDot, 20), Mark(Sprites.PageDotActive, ActiveWidth));
            Object.Add(plain);
            Object.Add(active);
            marks.Add((plain, active));
        }
        for (var i = 0; i < marks.Count; i++)
        {
            var isShown = count > 1 && i < count;
            marks[i].Plain.Active = isShown && i != current;
            marks[i].Active.Active = isShown && i == current;
        }
    }

    static SceneObject Mark(string sprite, float width) => new("Mark", Place.Sized(width, 20)) { Pictures.Of(sprite) };
}
