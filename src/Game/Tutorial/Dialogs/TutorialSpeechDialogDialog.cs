/*
 * Lets a cat speak one line above a bubble until the player goes on or the time is up.
 * PrepareAsync loads rig and voice, fills the view and starts the model's countdown;
 * OpenAnimationAsync then plays the voice and moves the mouth. The back key and the countdown both
 * end in the model's Close, which sets the result of the dialog.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Tutorial.Dialogs;

/// <summary>A cat says a line to the player.</summary>
public sealed class TutorialSpeechDialogDialog : DialogBase
{
    /// <param name="SoundPath">The cue sheet of the voice.</param>
    public sealed record Input(string Text, int CharacterId, string SoundPath, string CueName) : IDialogInput<Output>;

    public sealed record Output;
}

public sealed class TutorialSpeechDialogDialogModel(TutorialSpeechDialogDialog.Input input) : DialogModelBase
{
    /// <summary>Seconds after which the story goes on by itself.</summary>
    public const int WAIT_SECONDS = 20;

    public TutorialSpeechDialogDialog.Input Line => input;

    public async Task RunAsync(CancellationToken token)
    {
        await Wait.Seconds(WAIT_SECONDS, token);
        Close();
    }

    /// <summary>
    /// May be called more than once, by the back key and by the countdown: TrySetResult ignores the
    /// later call, where SetResult would throw.
    /// </summary>
    public void Close() => ResultCompletionSource.TrySetResult(new TutorialSpeechDialogDialog.Output());
}

public sealed class TutorialSpeechDialogDialogView : DialogViewBase
{
    const string RigAnimationName = "actionIdle", LipAnimationName = "lip";
    const int Lip = 1, LipSyncCount = 4;

    public required Label Text { get; init; }

    /// <summary>Where the cat stands.</summary>
    public required SceneObject RigContainer { get; init; }

    TutorialSpeechDialogDialogModel model = null!;
    IAssetManager assetManager = null!;
    ISoundPlayer soundPlayer = null!;
    FrontRigTemplate? rig;
    CueSoundData? voice;

    void Constructor(TutorialSpeechDialogDialogModel model, IAssetManager assetManager, ISoundPlayer soundPlayer) =>
        (this.model, this.assetManager, this.soundPlayer) = (model, assetManager, soundPlayer);

    public override async Task PrepareAsync()
    {
        var line = model.Line;
        FrontRigTemplate? template = null;
        assetManager.Load<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(line.CharacterId), loaded => template = loaded);
        assetManager.LoadVoice(line.SoundPath, line.CueName, loaded => voice = loaded);
        // The callbacks above fill template and voice, so template is read after this wait. If it
        // is missing, rig stays null and the line is shown without a cat.
        await assetManager.WaitAsync();
        Text.Text = line.Text;
        rig = template?.Object.CopyInto(RigContainer).Get<FrontRigTemplate>();
        rig?.Initialize(RigType.UI);
        rig?.SetAnimation(RigAnimationName, isLoop: true);
        // The countdown starts here, before the opening animation, which therefore uses up part of
        // the 20 seconds. DestroyToken ends it together with the view.
        model.RunAsync(DestroyToken).Forget();
    }

    public override async Task OpenAnimationAsync()
    {
        await base.OpenAnimationAsync();
        if (voice != null) soundPlayer.Play(voice);
        SpeakAsync().Forget();
    }

    /// <summary>The mouth moves for as long as the line takes to say.</summary>
    async Task SpeakAsync()
    {
        if (rig == null || !rig.ExistAnimation(LipAnimationName)) return;
        rig.BlendAnimation(RigAnimationName, true, 0, LipAnimationName, true, Lip, delay: 0, mixDuration: 0);
        // The time comes from the lip animation, not from the voice: one of 0.5 seconds, taken 4
        // times, gives 2 seconds.
        await Wait.Seconds(rig.GetAnimationDuration(LipAnimationName) * LipSyncCount, DestroyToken);
        // The lip animation was started as a loop, so an empty one has to take its track or the
        // mouth would go on moving.
        rig.AddEmptyAnimation(Lip, mixDuration: 0, delay: 0);
    }

    protected override void OnAndroidBackKeyCore() => model.Close();
}

sealed class TutorialSpeechDialogDialogLayout : DialogLayout<TutorialSpeechDialogDialog, TutorialSpeechDialogDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var feet = new SceneObject("Cat", Place.Top(0, 1500, 0, 0));
        feet.Transform.LocalScale = new(2.98f, 2.98f, 1);
        var view = new TutorialSpeechDialogDialogView
        {
            Text = new("", TextLook.Title(44) with { Horizontal = HorizontalAlignment.Center, Wraps = true, SmallestSize = 32, LineSpacing = 1.5f }), RigContainer = feet,
        };
        // Placed by its middle, the bubble reaches from 1548 - 228 = 1320 to 1776, so it overlaps
        // the cat, whose feet are at 1500.
        var bubble = new SceneObject("Bubble", Place.Top(0, 1548, 960, 456))
        {
            new Skin(Sprites.Speech) { TakesTouches = false }, new SceneObject("Tail", Place.Top(0, -22, 70, 70)) { new Skin(Sprites.SpeechTailDown) { TakesTouches = false } },
            new SceneObject("Text", Place.Top(0, 146, 860, 200)) { view.Text },
        };
        // Turns the tail upside down, so that it points up to the cat instead of down.
        bubble.Find("Tail")!.Transform.LocalScale = new(1, -1, 1);
        bubble.Add(view.ClosedBy(new TextButton(SceneText.Common.Next, ButtonLook.Teal, Place.Bottom(0, 102, 480, 108))));
        return (view, new SceneObject("Speech", Place.Center(1080, 1920)) { feet, bubble });
    }
}
