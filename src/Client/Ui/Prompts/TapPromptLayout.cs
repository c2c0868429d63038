using Hidamari.Client.Ui.Buttons;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Prompts;

/// <summary>The usual "tap to continue" of large presentations: takes touches everywhere, with its words near the lower edge.</summary>
public static class TapPromptLayout
{
    static readonly AnimatorPlan plan = new(
    [
        new(TapScreenAnimator.Disable, new Clip(TapScreenAnimator.Disable) { ClipTrack.Alpha("Prompt", (0, 0)) }),
        new(TapScreenAnimator.In, new Clip(TapScreenAnimator.In, .4f) { ClipTrack.Alpha("Prompt", (0, 0), (.25f, 1)), ClipTrack.Scale("Prompt", (0, .8f), (.25f, 1.05f), (.4f, 1)) }),
        new("Breath", new Clip("Breath", 1.6f, loops: true) { ClipTrack.Alpha("Prompt", (0, 1), (.8f, .9f), (1.6f, 1)), ClipTrack.Scale("Prompt", (0, 1), (.8f, 1.03f), (1.6f, 1)) }),
        new(TapScreenAnimator.Out, new Clip(TapScreenAnimator.Out, .2f) { ClipTrack.Alpha("Prompt", (0, 1), (.2f, 0)) }),
    ], [new(TapScreenAnimator.In, "Breath") { AtEnd = true }]);

    /// <summary>The object has the prompt as a component.</summary>
    /// <param name="y">Of the words, from the middle of the screen.</param>
    public static SceneObject Build(float y = 708)
    {
        var text = new Label(SceneText.Common.TapToNext.ToText(), TextLook.Title(36));
        var button = new AppButton();
        var animator = new Animator { Plan = plan };
        return new("TapPrompt", Place.Fill())
        {
            button, new TouchArea(), animator, new TapScreenAnimator { TapText = text, TapButton = button, TapTextAnimator = animator },
            Pill(Place.Center(0, y, 0, 0), text),
        };
    }

    /// <summary>Its look alone, for presentations that take their taps themselves.</summary>
    /// <param name="middle">None of its size counts.</param>
    public static SceneObject Pill(RectTransform middle, Label text)
    {
        middle.StoredSize = new(480, 88);
        return new("Prompt", middle)
        {
            new Skin(Sprites.Pill, TextLook.Ink) { TakesTouches = false },
            new SceneObject("Paw", Place.Left(62, 0, 46, 46)) { Pictures.Of(Sprites.Paw, TextLook.Cream) },
            new SceneObject("Text", Place.Fill(100, 0, 40, 4)) { text },
        };
    }
}
