/*
 * Turns a screen's two presses into calls to the dialog manager and the scene controller: the view
 * only holds the model, and the model makes the calls.
 */
using Hidamari.Game.Samples.LoadingAssets;

namespace Hidamari.Game.Samples.Basic;

/// <summary>The least that a screen can be: one button opens a dialog, one leads on.</summary>
public sealed class BasicSampleScene : SampleScene<BasicSampleView>;

public sealed class BasicSampleLifetimeScope : LifetimeScopeBase<BasicSampleModel>;

public sealed class BasicSampleModel(ISceneController sceneController, IDialogManager dialogManager)
{
    public void ShowSampleDialog() => dialogManager.ShowAsync(new CommonButtonDialog.Input("test_title", "test_body", DialogButtonType.All)).Forget();
    /// <summary>
    /// The type of the input tells which scene comes next; here it opens with fruit 1.
    /// </summary>
    public void GoNextScene() => sceneController.GoNext(SceneHistoryBehaviour.Keep, new LoadingAssetSampleScene.Input(FruitId: 1));
}

public sealed class BasicSampleView : Component, ISceneView
{
    public BasicSampleModel Model { get; private set; } = null!;

    void Constructor(BasicSampleModel model) => Model = model;

    public Task PrepareAsync() => Task.CompletedTask;
}
