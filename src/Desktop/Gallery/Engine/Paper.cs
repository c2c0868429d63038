using Hidamari.Client.Assets;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery.Engine;

/// <summary>What the exhibits of the engine share: a warm ground, headings, pictures of the interface.</summary>
static class Paper
{
    public static readonly Color Ink = Color.Hex("#5b3a36"), Soft = Color.Hex("#9a7a70"), Ground = Color.Hex("#fffcf5");

    public static TextStyle Text(float size, Color? color = null) => new() { Size = size, Paint = new(color ?? Ink), Font = FontFamilies.ExtraBold };

    public static async Task OpenAsync(World world) => await BuiltInContent.OpenAsync(world);

    public static Image Picture(World world, string name) => new(world.Content.Sprite(name));

    /// <summary>A canvas with a title; add the rest below it.</summary>
    public static SceneObject Canvas(string title, int order = 0) => new("canvas", new RectTransform())
    {
        new Canvas { Order = order },
        new SceneObject("ground", Place.Fill()) { new Image(Ground) },
        new SceneObject("title", Place.Top(0, 90, 960, 90)) { new Label(title, Text(56)) },
    };
}
