using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// Draws for nobody's eyes what is still switched off or covered. So its first frame is known before it comes: which pictures it shows,
/// and how large.
/// </summary>
sealed class Rehearsal
{
    readonly DrawList list = new();
    readonly List<Camera> cameras = [];

    /// <summary>The roots may be off, but not what lies below them.</summary>
    public List<Texture> Find(Scene scene)
    {
        foreach (var root in scene.Roots) FindCameras(root);
        foreach (var root in scene.Roots) Draw(root);
        cameras.Clear();
        return Found();
    }

    /// <summary>What lies below the closed cover of a stage.</summary>
    public List<Texture> Find(Stage stage)
    {
        stage.DrawCovered(list);
        return Found();
    }

    List<Texture> Found()
    {
        var found = list.Textures;
        list.Clear();
        return found;
    }

    void FindCameras(SceneObject element)
    {
        cameras.AddRange(element.Components.OfType<Camera>().Where(camera => camera.Enabled));
        foreach (var child in element.Children)
            if (child.Active) FindCameras(child);
    }

    void Draw(SceneObject element)
    {
        foreach (var component in element.Components)
        {
            if (!component.Enabled) continue;
            if (component is Canvas canvas)
            {
                canvas.Rehearse(list);
                return;
            }
            if (component is not Renderer renderer) continue;
            try { cameras.ForEach(camera => camera.Rehearse(renderer, list)); }
            catch (Exception e) { Unobserved.Report(e); }
        }
        foreach (var child in element.Children)
            if (child.Active) Draw(child);
    }
}
