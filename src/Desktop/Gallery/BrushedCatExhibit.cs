/*
 * Sets up to five brushing dolls before a camera and lets each react to touch. Every cat is
 * wrapped in a rig template, placed, then initialized and set idling, after which its hit events
 * start a reaction that falls back to idle. The outlines are switched by a component on the
 * camera's object, so they last as long as that object.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using R3;

namespace Hidamari.Desktop.Gallery;

/// <summary>A cat in its five postures for brushing, with lines around what can be stroked. Live, it enjoys the finger.</summary>
sealed class BrushedCatExhibit : IExhibit
{
    public string Name => "brushed-cat";
    public bool IsWordless => true;

    public Task BuildAsync(GameHost host)
    {
        var camera = new Camera { Size = 16, Background = Color.Hex("#f0dcbc") };
        new SceneObject("camera") { camera, new Outlines() }.Place(null).Transform.Position = new(0, 0, -100);
        foreach (var (i, data) in Drawn.Figures(new BrushedFigures().Dolls.Take(5)).Index())
        {
            var cat = RigTemplate.Around<BrushingRigTemplate>(data);
            // Two columns, filled row by row from the top: cat 0 stands at (-4.3, 9), cat 1 at
            // (4.3, 9) and cat 4 at (-4.3, -6.6).
            cat.Transform.LocalPosition = new(i % 2 * 8.6f - 4.3f, 9 - i / 2 * 7.8f, 0);
            cat.Place(null);
            Greet(cat.Get<BrushingRigTemplate>()!, camera);
        }
        return Task.CompletedTask;
    }

    /// <summary>Other exhibits show their cats without.</summary>
    sealed class Outlines : Component
    {
        /// <summary>
        /// The setting is one for the whole program, so it has to be taken back in OnDestroy.
        /// </summary>
        protected override void OnStart() => BrushingDebugSettings.Instance.IsVisibleBoundingBox = true;
        protected override void OnDestroy() => BrushingDebugSettings.Instance.IsVisibleBoundingBox = false;
    }

    static void Greet(BrushingRigTemplate cat, Camera camera)
    {
        cat.BrushingRigInitialize(RigType.World, camera, new([]));
        cat.PlayIdle();
        cat.OnHitArea.Subscribe(_ => React(cat, BrushingConstant.TAP_VERY_GOOD_ANIME_NAME));
        cat.OnHitEndArea.Subscribe(_ => React(cat, BrushingConstant.SWIPE_GOOD_ANIME_NAME));
    }

    static void React(BrushingRigTemplate cat, string reaction)
    {
        cat.SetAnimation(reaction, isLoop: false, 0);
        // Queued behind the reaction, which plays once; without it the cat would not return to its
        // idle loop.
        cat.AddAnimation(BrushingConstant.IDLE_ANIME_NAME, isLoop: true);
    }
}
