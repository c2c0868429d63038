/*
 * Builds a tick box out of scene objects and holds the animation plan that shows its state. The
 * constructor puts the toggle, touch area, animator and press motion on one root object, with the
 * box and the words as children. The clips in ToggleMotion find their targets by path, so the
 * names "Box" and "On" must match on both sides.
 */
using Hidamari.Client.Presentation.Sounds;
using Hidamari.Client.Ui.Toggles;
using Hidamari.Engine.Animation;

namespace Hidamari.Client.Ui.Kit;

/// <summary>A box to tick, with its words on the right.</summary>
public sealed class CheckBox : AppToggle, ICompound
{
    const float BoxSize = 68;

    readonly Label label;

    public CheckBox(Caption caption, RectTransform place, bool isOn = false)
    {
        label = new Label(caption.Text, TextLook.Text(32) with { SmallestSize = 24 });
        IsOn = isOn;
        // Shared by the "Box" object and PressMotion, so a press shrinks the box while the words
        // and the root keep their size.
        var box = Place.Left(BoxSize / 2, 0, BoxSize, BoxSize);
        _ = new SceneObject(caption.Name, place)
        {
            this, new TouchArea(), new Animator { Plan = ToggleMotion.Plan }, new PressMotion { Part = box, Scale = .88f },
            new SceneObject("Box", box)
            {
                new SceneObject("Off", Place.Fill()) { Pictures.Of(Sprites.CheckOff) }, new SceneObject("On", Place.Fill()) { Pictures.Of(Sprites.CheckOn) },
            },
            new SceneObject("Caption", Place.Fill(BoxSize + 26)) { label },
        };
    }

    public string Text { get => label.Text; set => label.Text = value; }

    /// <summary>Only a finger's tick sounds.</summary>
    protected override void OnStart()
    {
        var sounds = new AppSoundPlayer(AppCueSoundPlayer.Instance).AddTo(this);
        OnClickAsObservable.Subscribe(_ => sounds.Play(Se.Common.BuiltinSwitchingTab.SetUniqueKeyId())).AddTo(this);
    }
}

/// <summary>How boxes and switches move.</summary>
static class ToggleMotion
{
    /// <summary>
    /// Two bools, Enable and IsOn, span the four states, and each transition changes just one. A
    /// box ticked while disabled goes from Grey to GreyOn without the pop to 1.14. Off and On also
    /// key the root's alpha to 1, which undoes the .45 of the grey states.
    /// </summary>
    public static readonly AnimatorPlan Plan = new(
        [
            new("Off", new Clip("Off", .1f) { ClipTrack.Alpha("Box/On", (0, 1), (.1f, 0)), ClipTrack.Alpha("", (0, 1)) }),
            new("On", new Clip("On", .2f) { ClipTrack.Alpha("Box/On", (0, 0), (.05f, 1)), ClipTrack.Scale("Box/On", (0, .6f), (.12f, 1.14f), (.2f, 1)), ClipTrack.Alpha("", (0, 1)) }),
            new("Grey", new Clip("Grey") { ClipTrack.Alpha("Box/On", (0, 0)), ClipTrack.Alpha("", (0, .45f)) }),
            new("GreyOn", new Clip("GreyOn") { ClipTrack.Alpha("Box/On", (0, 1)), ClipTrack.Alpha("", (0, .45f)) }),
        ],
        [
            new("Off", "Grey") { Bool = "Enable", Is = false }, new("On", "GreyOn") { Bool = "Enable", Is = false },
            new("Grey", "Off") { Bool = "Enable" }, new("GreyOn", "On") { Bool = "Enable" },
            new("Grey", "GreyOn") { Bool = "IsOn" }, new("GreyOn", "Grey") { Bool = "IsOn", Is = false },
            new("Off", "On") { Bool = "IsOn" }, new("On", "Off") { Bool = "IsOn", Is = false },
        ]);
}
