/*
 * Shows the cat with its name, costume and effect, and passes button presses on to the model.
 * Constructor must have run before PrepareAsync, which uses both things it sets.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Costumes.Top;

public sealed class CostumeTopSceneView : Component, ISceneView
{
    public required FigureStage Figure { get; init; }
    public required Label CharacterNameText { get; init; }
    public required Label CostumeNameText { get; init; }
    public required Label EffectText { get; init; }
    public required TextButton AnimationButton { get; init; }
    public required TextButton ChangeButton { get; init; }

    public CostumeTopSceneModel Model { get; private set; } = null!;

    IAssetManager assetManager = null!;

    void Constructor(CostumeTopSceneModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await assetManager.WaitAsync();
        // This uses up the first animation, stand1, so the first press of the button plays walk1.
        await Figure.ShowAsync(Model.Costume.ItemId, Model.GetAnimationName());
        (CharacterNameText.Text, CostumeNameText.Text) = (Model.Cat.Name, Model.Costume.Name);
        EffectText.Text = AmountText.Of($"+{Model.Costume.EffectValue}");
        // Subscribed only after the figure was awaited, so a press cannot reach it earlier. AddTo
        // ends the subscription together with the view.
        AnimationButton.OnClickAsObservable.Subscribe(_ => Figure.Play(Model.GetAnimationName())).AddTo(this);
        ChangeButton.OnClickAsObservable.Subscribe(_ => Model.GoCostumeChangeScene()).AddTo(this);
    }
}
