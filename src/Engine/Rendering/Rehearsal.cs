using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Ui;

namespace Hidamari.Engine.Rendering;

/// <summary>
/// Draws for nobody's eyes what is still switched off or covered. So its first frame is known before it comes: which pictures it shows,
/// and how large.
/// </summary>
sealed class Rehearsal(bool isForProcessor)
{
    readonly DrawList list = new() { IsForProcessor = isForProcessor };
    readonly List<Camera> cameras = [];

    /// <summary>What is asked for meanwhile is not yet seen.</summary>
    public bool IsDrawing { get; private set; }

    /// <summary>Each one takes the place of what was drawn before.</summary>
    public int Count { get; private set; }

    /// <summary>The roots may be off, but not what lies below them.</summary>
    public DrawList Draw(Scene scene) => Draw(() =>
    {
        foreach (var root in scene.Roots) FindCameras(root);
        foreach (var root in scene.Roots) Draw(root);
        cameras.Clear();
    });

    /// <summary>What lies below the closed cover of a stage.</summary>
    public DrawList Draw(Stage stage) => Draw(() => stage.DrawCovered(list));

    DrawList Draw(Action draw)
    {
        list.Clear();
        Count++;
        IsDrawing = true;
        try { draw(); }
        finally { IsDrawing = false; }
        return list;
    }

    /// <summary>Lets go of what was drawn.</summary>
    public void End() => list.Clear();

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
