/*
 * Lays out a card for each family of dialogs, with five buttons for ever longer texts, and below
 * them two buttons for a fixed size and a scrolling text; the view opens them all.
 */
using Hidamari.Engine.Containers;

namespace Hidamari.Game.Samples.Dialogs;

sealed class DialogSampleLayout : ISceneLayout
{
    /// <summary>
    /// Captions only: the count at the same index in a family's Lines sets the length of the text,
    /// so Lines needs at least five entries.
    /// </summary>
    static readonly string[] sizes = ["S", "M", "L", "XL", "2XL"];

    public string Name => "DialogSample";
    public IEnumerable<string> Needs => [];

    public void Build(Scene scene)
    {
        var view = new DialogSampleView();
        scene.Add(new SceneObject("DialogSample", new RectTransform())
        {
            new DialogSampleLifetimeScope(), new DialogSampleScene(), new Canvas { Order = CanvasOrder.Screen }, view, SampleGround.Of(SceneText.Sample.Dialogs),
            DialogSampleFamily.All.Select((family, i) => Card(view, family, 254 + i * 202)),
            new TextButton(SceneText.Sample.FixedSize, ButtonLook.Mustard, Place.Top(-256, 1440, 488, 108), () => view.ShowMessage(DialogSampleFamily.OkClose, lines: 1, DialogSize.M)),
            new TextButton(SceneText.Sample.LongText, ButtonLook.Mustard, Place.Top(256, 1440, 488, 108), view.ShowScrollText),
        });
    }

    static SceneObject Card(DialogSampleView view, DialogSampleFamily family, float y)
    {
        var card = new SceneObject(family.Name.Id, Place.Top(0, y, 1000, 186))
        {
            new Skin(Sprites.Card), new SceneObject("Name", Place.Top(0, 48, 900, 56)) { new Label(family.Name.ToText(), TextLook.Title(34)) },
        };
        for (var i = 0; i < sizes.Length; i++)
        {
            // Copied on each turn, because a lambda that read family.Lines[i] would share i, which
            // is 5 after the loop and out of range.
            var lines = family.Lines[i];
            card.Add(new TextButton(sizes[i], ButtonLook.Teal, Place.Top((i - 2) * 190, 124, 176, 72), () => view.ShowMessage(family, lines)));
        }
        return card;
    }
}
