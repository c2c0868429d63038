/*
 * Builds the start screen of the live gallery, a scrolling list with one row for each exhibit
 * name. The recycling list gets its rows from Entry.Build and tells each through UpdateContent
 * which name to show. A click hands that name to the callback, and the caller decides what opens.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Desktop.Gallery.Engine;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Scrolling;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery;

/// <summary>The list of all exhibits, to click through them.</summary>
static class GalleryMenu
{
    public static async Task BuildAsync(GameHost host, IReadOnlyList<string> names, Action<string> chosen)
    {
        await Paper.OpenAsync(host.World);
        var area = new ScrollArea();
        var content = Place.TopLeft(490, 0, 980, 0).WithPivot(.5f, 1);
        area.Content = content;
        // The cell size repeats the 980 by 130 that Entry.Build gives its object, so the two have
        // to change together.
        var list = new RecyclingList<string> { Area = area, CellSize = new(980, 130), Gap = new(0, 14), NewCell = () => Entry.Build(host.World, chosen) };
        Paper.Canvas("Gallery").Place(null).Add(
        [
            new SceneObject("hint", Place.Top(0, 165, 960, 50)) { new Label("Escape comes back here.", Paper.Text(32, Paper.Soft)) },
            new SceneObject("view", Place.Fill(50, 220, 50, 40)) { new TouchArea(), area, new ClipBox(), list, new SceneObject("entries", content) },
        ]);
        list.Items = names;
    }

    sealed class Entry(Label label, Action<string> chosen) : Component, IListCell<string>, IPointerClick
    {
        public static SceneObject Build(World world, Action<string> chosen)
        {
            var label = new Label("", Paper.Text(40));
            return new("entry", Place.Sized(980, 130)) { Paper.Picture(world, Sprites.RowPlain), new Entry(label, chosen), new SceneObject("name", Place.Fill()) { label } };
        }

        public void UpdateContent(string item, int index) => label.Text = item;
        /// <summary>
        /// The label is the only place where a row keeps its name. A reused row thus reports what
        /// it shows now, and the shown text must stay the exact name that the caller looks up.
        /// </summary>
        public void OnPointerClick(PointerEvent e) => chosen(label.Text);
    }
}
