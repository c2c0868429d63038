/*
 * Fills and animates the dialog that shows a costume on a figure. The layout builds the scene
 * objects and hands the view those it has to fill. Constructor must supply model and asset manager
 * before PrepareAsync, which loads the figure's template, places a copy on the stage and sets the
 * texts. OpenAnimationAsync then poses that copy, so it depends on PrepareAsync having finished.
 * The back key closes through the model, which completes the dialog's result.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using System.Globalization;

namespace Hidamari.Game.Items.Details;

public sealed class CostumeDetailDialogView : DetailDialogView
{
    public required Label GetDescriptionText { get; init; }
    public required DetailFact Effect { get; init; }

    /// <summary>The figure stands here, as high as the area.</summary>
    public required SceneObject RigRoot { get; init; }
    public required RectTransform RigAreaRoot { get; init; }

    CostumeDetailDialogModel model = null!;
    IAssetManager assetManager = null!;
    /// <summary>
    /// Null until PrepareAsync has made the copy; OpenAnimationAsync uses it without a check.
    /// </summary>
    MainRigTemplate? figure;

    void Constructor(CostumeDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        MainRigTemplate? template = null;
        // Load hands its result to the callback, so template can be read only after the wait
        // below.
        assetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(model.RigResourceId), loaded => template = loaded);
        await assetManager.WaitAsync();
        // The dialog works on its own copy under RigRoot, and the template itself is left unposed.
        figure = template!.Object.CopyInto(RigRoot).Get<MainRigTemplate>()!;
        figure.Initialize(RigType.UI);
        (GetDescriptionText.Text, Effect.Text) = (model.GetDescription, model.EffectValue.ToString(CultureInfo.InvariantCulture));
        Sheet.Show(model.Name, model.Description);
    }

    public override Task OpenAnimationAsync()
    {
        // Scales to the area's height, which is read only now, when the dialog opens. Pose and
        // idle loop are set before the base animation starts, so the figure is already moving
        // while the dialog appears.
        figure!.ShowCostumeUI(FieldConstant.Direction.SW, RigAreaRoot.Height);
        figure.SetAnimation("idle", isLoop: true);
        return base.OpenAnimationAsync();
    }

    protected override void OnAndroidBackKeyCore() => model.OnClickCloseButton();
}

sealed class CostumeDetailDialogLayout : DialogLayout<CostumeDetailDialog, CostumeDetailDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // The figure is a child of the area, so it moves with it; the view gets both, one as
        // parent for the copy and one for its height.
        SceneObject figure = new("Figure", Place.Bottom(0, 0, 0, 0)), area = new("Area", Place.Center(0, 0, 300, 330)) { figure };
        var source = new Label("", TextLook.Text(30, TextLook.SoftInk) with { SmallestSize = 22 });
        var effect = new DetailFact(SceneText.CostumeDetailDialog.EffectValue, Sprites.Thumb);
        var stage = new SceneObject("Stage", Place.Center(380, 400)) { new Skin(Sprites.TileYellow) { TakesTouches = false }, area };
        // Entries in braces go to the sheet's Add and stand below the name in this order: first
        // how the costume is obtained, then its effect.
        var sheet = new DetailSheet(SceneText.CostumeDetailDialog.Title, stage) { new SceneObject("Source", Place.Sized(0, 84)) { source }, effect };
        return (new CostumeDetailDialogView { GetDescriptionText = source, Effect = effect, Sheet = sheet, RigRoot = figure, RigAreaRoot = (RectTransform)area.Transform }, sheet.Object);
    }
}
