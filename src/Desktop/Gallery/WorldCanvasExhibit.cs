/*
 * Tries a canvas that lives in the world beside one that hangs on the camera. Fill makes one
 * camera and gives it to both canvases, then places everything as a tree of its own outside the
 * screen it was handed. One button changes the camera's size and the other counts its clicks,
 * which shows that presses still arrive at either canvas after a zoom.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery;

/// <summary>Interface in the world: a sign that stands there and grows with the zoom, and a frame that hangs on the camera and keeps its size.</summary>
sealed class WorldCanvasExhibit() : KitExhibit("world")
{
    protected override void Fill(SceneObject screen)
    {
        // The orders stack the layers: camera 10, sign 11, frame 12, so the frame covers the sign.
        var camera = new Camera { Order = 10, Size = 10, Background = Color.Hex("#cfe3d2") };
        var clicks = 0;
        // Goes by the size at the moment of the press: from 10 it moves to 6, and a press at 7, on
        // the way, turns back to 10.
        TextButton count = null!, zoom = new(In("ちかづく", "Closer"), ButtonLook.Teal, Place.Bottom(0, 120, 480, 108), () => Tween.Value(camera, camera.Size, camera.Size < 8 ? 10 : 6, .6f, size => camera.Size = size));
        // The action writes to the button it belongs to, so the variable has to exist before the
        // button does.
        count = new(In("のれんを おす", "Press the sign"), ButtonLook.Coral, Place.Center(0, 50, 520, 108), () => count.Text = $"{++clicks}");
        _ = new SceneObject("World")
        {
            new SceneObject("Camera")
            {
                camera,
                new SceneObject("Frame", new RectTransform())
                {
                    new Canvas { WorldCamera = camera, Order = 12 }, new WorldSpaceCanvasAdjuster(), Tag.TitleOf(In("カメラの まえ", "In Front of the Camera")).Object, zoom.Object,
                },
            },
            Thing(Sprites.Sofa, -3, 3), Thing(Sprites.Capsules, 3, -4),
            new SceneObject("Sign", new RectTransform { StoredSize = new(700, 320), LocalScale = new(.01f, .01f, 1), AnchoredPosition = default })
            {
                // At a scale of .01, the sign of 700 by 320 measures 7 by 3.2 in the world.
                new Canvas { WorldCamera = camera, Order = 11 }, new Skin(Sprites.Card), new SceneObject("Text", Place.Top(0, 90, 600, 80)) { new Label(In("ひだまり食堂", "Hidamari Diner"), TextLook.Title()) }, count.Object,
            },
        }.Place(null);
    }

    /// <summary>A picture of the interface that the camera sees.</summary>
    static SceneObject Thing(string sprite, float x, float y) =>
        new(sprite, new RectTransform { AnchoredPosition = new(x, y) }) { Pictures.Of(sprite), new SpriteRenderer { Size = new(2.4f) }, new AtlasImageRenderer() };
}
