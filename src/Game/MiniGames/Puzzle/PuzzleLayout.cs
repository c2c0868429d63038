/*
 * Builds the scene tree of the puzzle. Build first makes the parts that both PuzzleView and the
 * tree need, hands them to the view, and then places them. Later siblings lie above earlier ones,
 * so the order in the tree counts: the dragging area follows the tray and the bar, which lets a
 * held piece pass over both, and the finish follows the dragging area.
 */
using Hidamari.Client.Ui.Prompts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Puzzle;

sealed class PuzzleLayout : ISceneLayout
{
    static readonly TextStyle numbers = TextLook.Title(44) with { Horizontal = HorizontalAlignment.Left };

    const float TrayTop = 1484, TrayHeight = 380;

    public string Name => SceneName.Puzzle;
    public IEnumerable<string> Needs => [MiniGameSprites.Atlas];

    public void Build(Scene scene)
    {
        var frame = new MiniGameFrame(cheerHeight: 112, finishes: new Finish(SceneText.MiniGame.Clear, IsFeast: true));
        frame.ClearAnimator.StaysSharp = true;
        // Below the feet of those who cheer.
        var prompt = TapPromptLayout.Build(y: 906);
        // Fades the count, the timer and the pause button as one; PuzzleFinish lowers its alpha
        // while the whole picture appears.
        var bar = new CanvasGroup();
        var finish = new PuzzleFinish { Prompt = prompt.Get<TapScreenAnimator>()!, Bar = bar };
        frame.ClearAnimator.Object.Add(finish.Picture);
        finish.Picture.SiblingIndex = 0;   // below the confetti
        // Starts without any width: FitContent stretches it across to hold its cells, and the
        // pivot on the left makes it grow to the right.
        var stock = new SceneObject("Stock", Place.TopLeft(0, 0, 0, TrayHeight).WithPivot(0, 1))
        {
            new Row { Gap = 52, Padding = new(60, 0, 60, 0), Align = new(0, .5f), KeepSizes = true }, new FitContent { Across = true },
        };
        // Anchored to the top middle but held by its upper left corner, from which places on the
        // board are measured. PuzzleView sets the size later and moves the board left by half of
        // it, which centres it: 500 for a width of 1000.
        RectTransform boardPlace = new() { AnchorMin = new(.5f, 1), AnchorMax = new(.5f, 1), Pivot = new(0, 1), AnchoredPosition = new(0, -176) };
        SceneObject board = new("Board", boardPlace), dragging = new("Dragging", Place.Fill());
        var background = new Image { TakesTouches = false };
        Label timer = new("", numbers), count = new("", numbers);
        // These same objects go into the tree below, so what the view changes is what the player
        // sees.
        var view = new PuzzleView { Frame = frame, Background = background, Board = board, StockArea = stock, DragArea = dragging, TimerText = timer, CountText = count, Finish = finish };
        scene.Add(new SceneObject("Puzzle")
        {
            new PuzzleLifetimeScope { View = view }, new PuzzleScene(), view,
            new SceneObject("Screen", new RectTransform())
            {
                new Canvas { Order = CanvasOrder.Screen },
                new SceneObject("Background", Place.Fill()) { background }, board,
                new SceneObject("Tray", Place.TopBar(TrayHeight, TrayTop)) { new TouchArea(), new ScrollArea { Across = true, Up = false, Content = (RectTransform)stock.Transform }, new ClipBox(), stock },
                new SceneObject("Bar", Place.Fill())
                {
                    bar, Pill("Count", MiniGameSprites.PuzzlePiece, count, Place.TopLeft(138, 82, 212, 92)), Pill("Timer", Sprites.Clock, timer, Place.Top(0, 82, 264, 92)), frame.PauseButton,
                },
                dragging, frame.Banners, new SceneObject("Finish", Place.Fill()) { finish, prompt },
            },
            frame.Presentation,
        });
    }

    static SceneObject Pill(string name, string icon, Label label, RectTransform place) => new(name, place)
    {
        new Skin(Sprites.Pill) { TakesTouches = false }, new SceneObject("Icon", Place.Left(54, 0, 54, 54)) { Pictures.Of(icon) }, new SceneObject("Text", Place.Fill(92, 0, 14, 2)) { label },
    };
}
