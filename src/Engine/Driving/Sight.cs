/*
 * Walks the running canvases from the lowest order up and yields each element that is active, not
 * faded out and centred on the stage. Find searches that walk for a name or a text, and TextsBelow
 * gathers the texts of one branch by the same rules. The sequences are lazy, so they show the
 * world as it is when they are enumerated.
 */
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Engine.Driving;

/// <summary>What of the interface a person can see.</summary>
static class Sight
{
    /// <summary>All visible elements, each before those that lie above it.</summary>
    public static IEnumerable<SceneObject> Elements(World world) =>
        world.Scenes.All<Canvas>().Where(canvas => canvas.IsRunning).OrderBy(canvas => canvas.Order).SelectMany(canvas => Visible(canvas.Object));

    static IEnumerable<SceneObject> Visible(SceneObject element)
    {
        // A switched-off element or a faded group ends the whole branch, while one off the stage
        // below only drops itself and its children are still tried.
        if (!element.Active || element.Get<CanvasGroup>() is { Enabled: true, Alpha: < .05f }) yield break;
        if (IsOnStage(element)) yield return element;
        foreach (var child in element.Children)
            foreach (var below in Visible(child)) yield return below;
    }

    static bool IsOnStage(SceneObject element) => element.Transform is RectTransform place && element.GetAbove<Canvas>() is { } canvas
        && Stage.Of(canvas.World).Area.Contains(canvas.ToWindow(place.WorldRect.Center));

    public static IEnumerable<string> TextsOf(SceneObject element) => element.Components.Where(component => component.Enabled).Select(component => component switch
    {
        Label label => label.Layout.PlainText,
        TextField field => field.Text,
        _ => "",
    }).Where(text => text.Length > 0);

    public static IEnumerable<string> TextsBelow(SceneObject element) => Visible(element).SelectMany(TextsOf);

    /// <summary>The topmost one when several match.</summary>
    public static SceneObject? Find(World world, string what)
    {
        var path = what.Split('/');
        // Elements come lowest first, so the last match lies on top. A name or path wins over an
        // equal text, and that over a partial one.
        return Elements(world).LastOrDefault(element => IsNamed(element, path))
            ?? Elements(world).LastOrDefault(element => TextsOf(element).Any(text => text == what))
            ?? Elements(world).LastOrDefault(element => TextsOf(element).Any(text => text.Contains(what, StringComparison.Ordinal)));
    }

    static bool IsNamed(SceneObject element, string[] path)
    {
        SceneObject? at = element;
        // Compares from the end upwards: "Menu/Start" needs an element Start whose parent is Menu,
        // whatever lies above Menu.
        for (var i = path.Length - 1; i >= 0; i--, at = at.Parent)
            if (at == null || at.Name != path[i]) return false;
        return true;
    }
}
