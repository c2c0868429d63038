/*
 * Registers the sample screens as exhibits, mostly by pairing a short name with the scene to open.
 * Some go further: UseAsync acts on a sample screen, stacking dialogs or going to the scene again
 * with an input that picks a figure. Those built on DialogExhibit override Show instead and open a
 * sample dialog directly.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Samples.Figures;
using Hidamari.Game.Samples.NestedDialogs;

namespace Hidamari.Desktop.Gallery;

/// <summary>One of the screens that show how screens are built.</summary>
abstract class SampleExhibit(string name, string scene) : ScreenExhibit($"sample-{name}", scene);

/// <summary>
/// Scenes without a constant in SceneName are given as strings, which the compiler cannot check:
/// they must match the scene's name exactly.
/// </summary>
sealed class ItemIconSampleExhibit() : SampleExhibit("item-icons", "ItemIconSample");
sealed class DialogSampleExhibit() : SampleExhibit("dialogs", "DialogSample");
sealed class NestedDialogSampleExhibit() : SampleExhibit("nested-dialogs", "NestedDialogSample");

/// <summary>Three deep.</summary>
sealed class StackedDialogsExhibit() : SampleExhibit("nested-dialogs-open", "NestedDialogSample")
{
    /// <summary>
    /// Later than the second and a half that UseAsync spends on its three dialogs.
    /// </summary>
    public override double Seconds => 3;

    protected override async Task UseAsync(GameHost host)
    {
        for (var i = 0; i < 3; i++)
        {
            // Each round looks the view up afresh and opens one more dialog; the half second lets
            // it arrive before the next search.
            host.World.Scenes.Find<NestedDialogView>()!.ShowDialog();
            await Wait.Seconds(.5f);
        }
    }
}

sealed class SampleNestedDialogExhibit() : DialogExhibit("sample-nested")
{
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new SampleNestedDialog.Input());
}

/// <summary>A figure of each kind, on the screen itself.</summary>
abstract class FigureSampleExhibit(string name, RigSampleType type) : SampleExhibit($"figures-{name}", "RigSample")
{
    /// <summary>
    /// The figure's kind and the figure travel in the scene's input, so the scene is entered
    /// through GoAsync, which also clears the history.
    /// </summary>
    protected override Task UseAsync(GameHost host) => RunningGame.GoAsync(host.World, new RigSampleScene.Input(type, RigSampleFigures.Momo));
}

/// <summary>
/// The four differ only in the RigSampleType they pass; scene and figure are the same.
/// </summary>
sealed class StandingFigureExhibit() : FigureSampleExhibit("standing", RigSampleType.MainUI);
sealed class RunningFigureExhibit() : FigureSampleExhibit("running", RigSampleType.MainUIWithEvent);
sealed class BrushedFigureExhibit() : FigureSampleExhibit("brushed", RigSampleType.BrushingUI);
sealed class SpeakingFigureExhibit() : FigureSampleExhibit("speaking", RigSampleType.FrontUI);

sealed class FigureDialogExhibit() : DialogExhibit("sample-figure")
{
    /// <summary>
    /// Here the template type picks the figure's setting, inside a dialog instead of on the screen.
    /// </summary>
    internal override Task Show(IDialogManager dialogs, ILifetimeScope services) => dialogs.ShowAsync(new RigSampleDialog.Input(RigTemplateType.BrushingRig, RigSampleFigures.Momo));
}

sealed class SoundSampleExhibit() : SampleExhibit("sounds", "CueSoundSample");
sealed class BasicSampleExhibit() : SampleExhibit("basic", SceneName.BasicSample);
sealed class LoadingAssetSampleExhibit() : SampleExhibit("loading-asset", SceneName.LoadingAssetSample);
sealed class SimpleTemplateSampleExhibit() : SampleExhibit("template", "SimpleTemplateSample");
sealed class NestedTemplateSampleExhibit() : SampleExhibit("template-nested", "NestedTemplateSample");
sealed class EntitySampleExhibit() : SampleExhibit("entity", "SampleEntity");
/// <summary>
/// The exhibit's name need not resemble the scene's: "field" opens GridTest.
/// </summary>
sealed class FieldSampleExhibit() : SampleExhibit("field", "GridTest");
sealed class AdvertisingSampleExhibit() : SampleExhibit("advert", "AdvertisingSample");
sealed class FadeSampleExhibit() : SampleExhibit("fade", "FadeSample");
