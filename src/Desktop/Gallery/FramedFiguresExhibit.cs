/*
 * Loads the rigs of all playable cats and shows each of them three times on one wall: twice
 * dressed, in frames of different height, and once from the front, speaking. BuildAsync loads a
 * template, Frame builds the box and returns the point on which a figure stands, and ShowDressed
 * or Speak puts a copy of the template there and starts its animation.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Screens.Base;
using Hidamari.Engine.Graphics;

namespace Hidamari.Desktop.Gallery;

/// <summary>Figures as dialogs and lists show them: dressed cats that fill frames of any height, and cats that speak to the player.</summary>
sealed class FramedFiguresExhibit : IExhibit
{
    public string Name => "framed-figures";
    public bool IsWordless => true;
    public double[] LaterSeconds => [1.2];

    public async Task BuildAsync(GameHost host)
    {
        var wall = new SceneObject("Wall", Place.Fill()) { new Image(Color.Hex("#fffcf5")) };
        var services = await EmptyScreen.OpenAsync(host.World, new SceneOption(), contents: () => [wall]);
        var assets = services.Resolve<IAssetManager>();
        foreach (var (i, cat) in services.Resolve<CharacterFactory>().CreateAllPlayableCharacters().Index())
        {
            var worn = await assets.LoadImmediatelyAsync<MainRigTemplate>(AssetPath.Rig.GetMainPath(cat.DefaultCostume.ItemId));
            // Each pair is the top and height of a frame, so a cat appears in a tall and a low
            // one. Directions run from 1 to 4 and start over: the fifth cat has 1 again.
            foreach (var (top, height) in new[] { (60, 170), (270, 110) })
                ShowDressed(worn!, Frame(wall, 110 + i * 172, top, 164, height), (FieldConstant.Direction)(i % 4 + 1), height);
            var front = await assets.LoadImmediatelyAsync<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(cat.ItemId));
            // Three speakers to a row, the first three at 450 and the others at 900. The fifth cat
            // has i = 4, so x is 540 and the top 900.
            Speak(front!, Frame(wall, 196 + i % 3 * 344, i < 3 ? 450 : 900, 336, 420));
        }
    }

    /// <returns>The middle of its lower edge.</returns>
    static SceneObject Frame(SceneObject wall, float x, float top, float width, float height)
    {
        // The place wants the middle of the frame, so half the height is added: top 60 and height
        // 170 give 145.
        var frame = new SceneObject("Frame", Place.TopLeft(x, top + height / 2, width, height)) { new Image(Color.Hex("#f0dcbc")) };
        // Has no size of its own, so it is a mere point to which the figure is attached.
        var floor = new SceneObject("Floor", Place.Bottom(0, 0, 0, 0));
        frame.Add(floor);
        wall.Add(frame);
        return floor;
    }

    static void ShowDressed(MainRigTemplate template, SceneObject floor, FieldConstant.Direction direction, float height)
    {
        // The template is copied and not shown itself, since two frames use the same one.
        var cat = template.Object.CopyInto(floor).Get<MainRigTemplate>()!;
        cat.Initialize(RigType.UI);
        cat.ShowCostumeUI(direction, height);
        cat.SetAnimation("stand", isLoop: true);
    }

    static void Speak(FrontRigTemplate template, SceneObject floor)
    {
        var cat = template.Object.CopyInto(floor).Get<FrontRigTemplate>()!;
        cat.Initialize(RigType.UI);
        cat.BlendAnimation(RigAnimation.Front.ACTION_IDLE, true, 1, RigAnimation.Front.LIP, true, 2, 0, 0);
    }
}
