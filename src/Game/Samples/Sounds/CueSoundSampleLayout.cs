/*
 * Builds the sound sample screen with three buttons, one to play the effect, one to start the
 * voice and one to stop it. The music has no button, as the view starts it while preparing. Each
 * button calls a method of the view, so the view is made first.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Sounds;

sealed class CueSoundSampleLayout : ISceneLayout
{
    public string Name => "CueSoundSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new CueSoundSampleView();
        // The buttons are 160 apart and 108 high, which leaves 52 between them.
        scene.Add(new SceneObject("CueSoundSample", new RectTransform())
        {
            new CueSoundSampleLifetimeScope(), new CueSoundSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Sounds),
            Button(SceneText.Sample.PlayEffect, Sprites.Effects, 640, view.PlaySe), Button(SceneText.Sample.PlayVoice, Sprites.Voice, 800, view.PlayVoice),
            Button(SceneText.Sample.StopVoice, Sprites.Pause, 960, view.StopVoice),
        });
    }

    /// <summary>Silent itself.</summary>
    static TextButton Button(SceneTextId caption, string icon, float y, Action onClick) =>
        new(caption, ButtonLook.Teal, Place.Top(0, y, 680, 108), onClick) { Icon = icon, Sound = AppButton.SeType.None };
}
