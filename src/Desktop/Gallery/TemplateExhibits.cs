/*
 * Shows templates from the game's assets without the screens that use them, one for each row of a
 * master table. Both exhibits open an empty screen, take the asset manager from its services, load
 * each template and put a copy into the scene. The gacha pages stand in a grid on the interface,
 * while the pieces of road form a chain in the world before a camera of their own.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Screens.Base;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Gachas.Select.Particles;
using Hidamari.Game.MiniGames.Delivery;
using Hidamari.Masters;

namespace Hidamari.Desktop.Gallery;

/// <summary>What moves before each gacha's machine.</summary>
sealed class GachaParticleExhibit : IExhibit
{
    const int Columns = 3;
    const float Width = 350, Height = 440;

    public string Name => "gacha-particles";
    public bool IsWordless => true;
    public double Seconds => 4;

    public async Task BuildAsync(GameHost host)
    {
        var wall = new SceneObject("Wall", Place.Fill());
        // The wall goes in as the content of the empty screen; the pages are added to it as their
        // assets arrive.
        var assets = (await EmptyScreen.OpenAsync(host.World, new SceneOption(), contents: () => [wall])).Resolve<IAssetManager>();
        foreach (var (i, row) in MasterContainer.Instance.Loaded.GachaGroupBackgroundMasterTable.All.ToArray().Index())
        {
            var ground = await assets.LoadImmediatelyAsync<Sprite>(AssetPath.Gacha.GetBackgroundsImagePath(row.BackgroundPath));
            var texture = await assets.LoadImmediatelyAsync<Texture>(AssetPath.Gacha.GetParticlesImagePath(row.ParticleTexture_1));
            var template = await assets.LoadImmediatelyAsync<GachaSelectParticle>(AssetPath.Gacha.GetParticlesPath(row.ParticleType));
            // Places the page by its middle: with i = 4 it is in column 1 and row 1, at 1.5 * 358
            // = 537 and 1.5 * 448 = 672. The clip box cuts off particles that leave the page.
            var page = new SceneObject($"Page {row.Id}", Place.TopLeft((i % Columns + .5f) * (Width + 8), (i / Columns + .5f) * (Height + 8), Width, Height)) { new Image(ground), new ClipBox() };
            // The particles keep their full measure of 1080 by 1340 and are shrunk to the page, to
            // about a third.
            var inner = new SceneObject("Page", Place.Center(1080, 1340)) { Transform = { LocalScale = new(Width / 1080, Height / 1340, 1) } };
            page.Add(inner);
            wall.Add(page);
            var particle = template!.Object.CopyInto(inner).Get<GachaSelectParticle>()!;
            // The copy gets its texture before it is switched on, so it does not start without
            // one.
            particle.Initialize();
            particle.Configure(texture!);
            particle.SetActive(true);
        }
    }
}

/// <summary>The road of the delivery run, one piece of each kind.</summary>
sealed class RunStreetExhibit : IExhibit
{
    public string Name => "run-street";
    public bool IsWordless => true;

    public async Task BuildAsync(GameHost host)
    {
        var assets = (await EmptyScreen.OpenAsync(host.World, new SceneOption())).Resolve<IAssetManager>();
        // Hides what the empty screen brought. The camera and the road are added afterwards, so
        // they stay visible.
        foreach (var wall in host.World.Scenes.Active.Roots.ToArray()) wall.Active = false;
        new SceneObject("Camera") { new Camera { Size = 34, Background = Color.Hex("#cfe4ea") } }.Place(null).Transform.Position = new(24, -14, -100);
        // Where the next piece begins. It is read from each piece only after that piece has been
        // moved, so the road has no gaps and follows the order of the table.
        var end = Vector2.Zero;
        foreach (var row in MasterContainer.Instance.Loaded.MiniGameCatrunSegmentMasterTable.All)
        {
            var template = await assets.LoadImmediatelyAsync<CatRunRoadSegment>(AssetPath.CatRun.GetRoadSegmentTemplatePaths(row.SegmentName));
            var segment = template!.Object.CopyInto(null).Get<CatRunRoadSegment>()!;
            segment.AlignStartPointTo(end);
            end = segment.EndPoint;
        }
    }
}
