/*
 * Scrolls through ten thousand numbers with a few rows that are used again and again. The list
 * makes its rows through NewCell and hands each one a number through UpdateContent as it is
 * needed. A tap on a row calls back with its present number, which changes the greeting above the
 * list.
 */
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Text;
using Hidamari.Engine.Ui.Pointers;
using Hidamari.Engine.Ui.Scrolling;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery.Engine;

/// <summary>Ten thousand guests of the book, shown by a dozen rows. A tap greets one.</summary>
sealed class LongListExhibit : IExhibit
{
    const int Guests = 10_000;

    public string Name => "list";
    public bool IsWordless => true;
    public double Seconds => .5;

    public async Task BuildAsync(GameHost host)
    {
        await Paper.OpenAsync(host.World);
        var area = new ScrollArea();
        // The height starts at 0, and the pivot at the top lets the content grow downwards. All
        // cells with their gaps need 10,000 × 150 + 9,999 × 16 = 1,659,984.
        var content = Place.TopLeft(490, 0, 980, 0).WithPivot(.5f, 1);
        area.Content = content;
        var greeting = new Label("Tap a guest", Paper.Text(38, Paper.Soft));
        // The cell size has to match the one in Row.Build.
        var list = new RecyclingList<int>
        {
            Area = area, CellSize = new(980, 150), Gap = new(0, 16),
            NewCell = () => Row.Build(host.World, number => greeting.Text = $"Hello, guest {number:N0}"),
        };
        Paper.Canvas("10,000 guests").Place(null).Add(
        [
            new SceneObject("greeting", Place.Top(0, 175, 960, 60)) { greeting },
            new SceneObject("view", Place.Fill(50, 230, 50, 40)) { new TouchArea(), area, new ClipBox(), list, new SceneObject("rows", content) },
        ]);
        list.Items = [.. Enumerable.Range(1, Guests)];
        // Comes after the items, as there is nothing to jump to before.
        list.JumpTo(4_711);
    }

    sealed class Row(Label number, Image star, Action<int> greet) : Component, IListCell<int>, IPointerClick
    {
        /// <summary>
        /// Changes whenever the row is used again, so a tap must read it at that moment.
        /// </summary>
        int guest;

        public static SceneObject Build(World world, Action<int> greet)
        {
            var number = new Label("", Paper.Text(40) with { Horizontal = HorizontalAlignment.Left });
            var star = Paper.Picture(world, Sprites.Star);
            return new("row", Place.Sized(980, 150))
            {
                Paper.Picture(world, Sprites.RowPlain), new Row(number, star, greet),
                new SceneObject("paw", Place.Left(80, 0, 90, 90)) { Paper.Picture(world, Sprites.Paw) },
                new SceneObject("number", Place.Fill(160, 0, 160)) { number },
                new SceneObject("star", Place.Right(80, 0, 70, 70)) { star },
            };
        }

        /// <summary>
        /// Has to set everything that depends on the item, or a reused row keeps traces of the last
        /// guest. The star is therefore switched both on and off: 4,711 = 7 × 673 has one, 4,712
        /// has none.
        /// </summary>
        public void UpdateContent(int item, int index)
        {
            guest = item;
            number.Text = $"Guest {item:N0}";
            star.Object.Active = item % 7 == 0;
        }

        public void OnPointerClick(PointerEvent e)
        {
            greet(guest);
            // Grows from .96 back to 1, passing it slightly on the way because of OutBack.
            Tween.Run(Object, .25f, t => Transform.LocalScale = new(.96f + .04f * t, .96f + .04f * t, 1), Ease.OutBack);
        }
    }
}
