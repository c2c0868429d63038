using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>
/// A stitched ribbon for great moments whose words are known only then. It unfolds, and its letters hop in one after the other:
/// new LetterBanner(Place.Top(0, 226, 0, 0)), then PlayAsync("..").
/// </summary>
public sealed class LetterBanner : Component, ICompound
{
    const float LetterSize = 100, Unfolding = .32f, FirstLetter = .24f, Reading = .45f, Leaving = .25f;

    static readonly Clip away = new("Leave", Reading + Leaving)
    {
        ClipTrack.Alpha("", (0, 1), (Reading, 1), (Reading + Leaving, 0)), ClipTrack.Scale("", (0, 1), (Reading, 1), (Reading + Leaving, 1.12f)),
    };

    Animator animator = null!;

    /// <param name="middle">None of its size counts.</param>
    public LetterBanner(RectTransform middle)
    {
        _ = new SceneObject("Banner", middle) { this };
        Object.Active = false;
    }

    /// <summary>Ends when the last letter stands.</summary>
    public async Task PlayAsync(string words)
    {
        var clip = new Clip("Unfold", FirstLetter + HoppingWords.Duration(words)) { ClipTrack.ScaleX("Ribbon", (0, 0), (.2f, 1.06f), (Unfolding, 1)) };
        clip.HopIn("Ribbon", words, FirstLetter);
        foreach (var old in Object.Children.ToArray()) old.Destroy();
        animator = new() { Plan = new([new("Unfold", clip), new("Leave", away)], []) };
        Object.Add(new SceneObject("Words", Place.Center(0, 0)) { animator, HoppingWords.OnRibbon("Ribbon", words, 0, LetterSize) });
        Object.Active = true;
        await Wait.Seconds(clip.Length, DestroyToken);
    }

    /// <summary>Gives the words a moment to be read, then lets them float off.</summary>
    public async Task LeaveAsync()
    {
        animator.Play("Leave");
        await Wait.Seconds(away.Length, DestroyToken);
        Object.Active = false;
    }
}
