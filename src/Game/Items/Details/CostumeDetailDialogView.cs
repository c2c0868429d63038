using System.Globalization;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Items.Details;

public sealed class CostumeDetailDialogView : DialogViewBase
{
    public required Label TextName { get; init; }
    public required Label TextDescription { get; init; }
    public required Label EffectValueText { get; init; }
    public required Label GetDescriptionText { get; init; }

    /// <summary>The figure stands here, as high as the area.</summary>
    public required SceneObject RigRoot { get; init; }
    public required RectTransform RigAreaRoot { get; init; }
    public required TextButton CloseButton { get; init; }

    CostumeDetailDialogModel model = null!;
    IAssetManager assetManager = null!;
    MainRigTemplate? figure;

    void Constructor(CostumeDetailDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        MainRigTemplate? template = null;
        assetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(model.RigResourceId), loaded => template = loaded);
        await assetManager.WaitAsync();
        (TextName.Text, TextDescription.Text, GetDescriptionText.Text) = (model.Name, model.Description, model.GetDescription);
        EffectValueText.Text = model.EffectValue.ToString(CultureInfo.InvariantCulture);
        figure = template!.Object.CopyInto(RigRoot).Get<MainRigTemplate>()!;
        figure.Initialize(RigType.UI);
        CloseButton.OnClickAsObservable.Subscribe(_ => model.OnClickCloseButton()).AddTo(this);
    }

    public override Task OpenAnimationAsync()
    {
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
        var area = new SceneObject("Area", Place.Center(0, 0, 300, 330));
        var view = new CostumeDetailDialogView
        {
            RigRoot = new("Figure", Place.Bottom(0, 0, 0, 0)), RigAreaRoot = (RectTransform)area.Transform,
            TextName = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left, Wraps = true, LineSpacing = 1.2f }),
            EffectValueText = new("", TextLook.Title(50, TextLook.Teal) with { Horizontal = HorizontalAlignment.Right }),
            TextDescription = new("", TextLook.Text(35) with { SmallestSize = 26, Vertical = VerticalAlignment.Top }),
            GetDescriptionText = new("", TextLook.Text(30, TextLook.SoftInk) with { SmallestSize = 22 }),
            CloseButton = new TextButton(SceneText.Common.CloseButton, ButtonLook.Paper, Place.Bottom(0, 116, 480, 108)) { Sound = AppButton.SeType.Cancel },
        };
        area.Add(view.RigRoot);
        var frame = new DialogFrame(980, 860, SceneText.CostumeDetailDialog.Title)
        {
            new SceneObject("Stage", Place.TopLeft(260, 300, 380, 400)) { new Skin(Sprites.TileYellow) { TakesTouches = false }, area },
            new SceneObject("Name", Place.TopLeft(700, 180, 440, 120)) { view.TextName },
            new SceneObject("Source", Place.TopLeft(700, 294, 440, 84)) { view.GetDescriptionText },
            new SceneObject("Effect", Place.TopLeft(700, 424, 440, 108))
            {
                new Skin(Sprites.RowPlain), new SceneObject("Mark", Place.Left(62, 0, 60, 60)) { Pictures.Of(Sprites.Thumb) },
                new SceneObject("Caption", Place.Left(200, 0, 200, 60)) { new Label(SceneText.CostumeDetailDialog.EffectValue.ToText(), TextLook.Text(30) with { SmallestSize = 20, Wraps = false }) },
                new SceneObject("Value", Place.Right(74, 0, 110, 80)) { view.EffectValueText },
            },
            new SceneObject("Description", Place.Top(0, 602, 820, 130)) { view.TextDescription }, view.CloseButton,
        };
        return (view, frame.Object);
    }
}
