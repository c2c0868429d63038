/*
 * Builds the screen for changing a cat's costume and registers what its model needs. Build first
 * creates the view with its controls, then hangs the same controls into the scene tree, most of
 * them through DressingRoom.Build. The view later fills them and decides which are visible.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Costumes.Change;

sealed class CostumeChangeSceneLayout : ISceneLayout
{
    /// <summary>
    /// Four cells and the three gaps of 24 between them take 924 of the list's width of 1000.
    /// </summary>
    const float IconSize = 213;

    public string Name => SceneName.CostumeChange;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        Label name = new("", TextLook.Title(46, TextLook.Cream)), costume = new("", TextLook.Title(36));
        // The shop button and the empty text overlap the places of the other buttons and the list,
        // because CostumeChangeSceneView.PrepareAsync shows either one set or the other.
        var view = new CostumeChangeSceneView
        {
            Figure = DressingRoom.Figure(), CharacterName = name, CostumeName = costume,
            List = new(Place.Top(0, 282, 1000, 276), new(IconSize, IconSize), Cell, columns: 4, gap: new(24, 40)) { Margin = 24 },
            EmptyCostumeText = new("Empty", Place.Top(0, 276, 900, 130)) { new Label(SceneText.Costume.NoCostume.ToText(), TextLook.Title(36, TextLook.SoftInk)) },
            TakeOffCostumeButton = new(SceneText.Costume.TakeOffWear, ButtonLook.Paper, Place.Top(-298, 498, 330, 108)),
            OkButton = new(SceneText.Common.OkButton, ButtonLook.Teal, Place.Top(177, 498, 570, 108)),
            ShopButton = new(SceneText.Common.TransitionShop, ButtonLook.Teal, Place.Top(0, 498, 570, 108)),
        };
        scene.Add(new SceneObject("CostumeChange", new RectTransform())
        {
            new CostumeChangeSceneLifetimeScope(), new CostumeChangeScene { Option = new SceneOption { IsShowFooter = true, FooterButtonType = FooterButtonType.Character } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            DressingRoom.Build(view.Figure, name,
            [
                new("Costume", Place.Top(0, 94, 900, 56)) { costume }, view.List.Object, view.EmptyCostumeText,
                view.TakeOffCostumeButton.Object, view.OkButton.Object, view.ShopButton.Object,
            ]),
        });
    }

    /// <summary>
    /// Handed to the list as a method, so every call builds a new cell. The icon is both a
    /// component of the cell and the part that CostumeChangeItemIconView updates.
    /// </summary>
    static SceneObject Cell()
    {
        var icon = new CostumeItemIconView(Place.Fill(), new() { EnableQuantity = false });
        return new("Costume", Place.Sized(IconSize, IconSize)) { new CostumeChangeItemIconView { CostumeItemIconView = icon }, icon };
    }
}

public sealed class CostumeChangeSceneLifetimeScope : LifetimeScopeBase<CostumeChangeSceneModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // CostumeChangeSceneModel takes the repository in its constructor; one instance is shared
        // within a lifetime scope.
        builder.RegisterType<CostumeChangeSceneRepository>().InstancePerLifetimeScope();
    }
}
