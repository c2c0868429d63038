/*
 * Builds the help screen: a list of topics, and a page laid over it for reading one. HelpPages
 * makes the parts and a HelpView that holds references to them, and HelpLayout sets both into the
 * scene before the room backdrop. The split lets another scene use the same parts with its own
 * background. Which of the two roots is seen, and what they hold, is decided later by HelpView.
 */
using Hidamari.Client.Ui.Texts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Helps;

sealed class HelpLayout : ISceneLayout
{
    public string Name => SceneName.Help;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var (view, parts) = HelpPages.Build();
        scene.Add(new SceneObject("Help", new RectTransform())
        {
            new HelpLifetimeScope(), new HelpScene(), new Canvas { Order = CanvasOrder.Screen }, view, new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) }, parts,
        });
    }
}

/// <summary>The list of the help and the page over it, with the cat that reads. Festivals have the same before their own background.</summary>
public static class HelpPages
{
    /// <summary>
    /// The caller has to add both results to its scene: the view is not among the parts. The page
    /// follows the contents in the array so that it lies on top.
    /// </summary>
    public static (HelpView View, SceneObject[] Parts) Build()
    {
        Label chapter = new("", TextLook.Title(42, TextLook.Cream) with { SmallestSize = 28 }), title = new("", TextLook.Title(46) with { Horizontal = HorizontalAlignment.Left, SmallestSize = 30 });
        // The list begins at 608, the lower edge of the ribbon: its middle at 560 plus half its
        // height of 96.
        ListBox<HelpCell> list = new(Place.Fill(20, 608, 20, 0), new(HelpCellView.Width, HelpCellView.Height), () => new HelpCellView().Object, gap: new(14)) { Margin = 40 };
        SceneObject ribbon = new("Chapter", Place.Top(0, 560, 720, 96)) { new Skin(Sprites.Ribbon), new SceneObject("Text", Place.Fill(56, 0, 56, 4)) { chapter } };
        var idle = DinerCat.Build("Idle", DinerCat.Yuzu, Place.Bottom(0, -150, 0, 0), 2.1f);
        // The order gives the depth. The cat comes first, then the book with the paws on it, then
        // the sheet that hides what hangs below.
        SceneObject contents = new("Contents", Place.Fill())
        {
            DinerCat.Build("Reader", DinerCat.Sora, Place.Top(0, 546, 0, 0), 1.28f),
            new SceneObject("Book", Place.Top(0, 376, 0, 0)) { Standing.At(PropSprites.Handbook, 0, 0), Paws(192, 28, 1) },
            new SceneObject("Sheet", Place.Fill(0, 560, 0, -100)) { new Skin(Sprites.Sheet) }, idle, list, ribbon,
        };
        PageText body = new(Place.Fill(36, 148, 36, 0));
        // The cat comes before the card and its paws after it, so it seems to hold the card by the
        // upper edge.
        SceneObject page = new("Page", Place.Fill())
        {
            DinerCat.Build("Reader", DinerCat.Sora, Place.TopRight(230, 420, 0, 0), 1),
            new SceneObject("Card", Place.Fill(36, 300, 36, -60))
            {
                new Skin(Sprites.Card), new SceneObject("Title", Place.TopBar(80, top: 36, left: 44, right: 44)) { title }, new SceneObject("Line", Place.Top(0, 132, 920, 8)) { new Skin(Sprites.DottedLine) }, body,
            },
            new SceneObject("Edge", Place.TopRight(230, 300, 0, 0)) { Paws(86, 0, .9f) },
        };
        // Keeps the empty page out of sight until HelpView first sets both roots.
        page.Active = false;
        var view = new HelpView { List = list, IdleCat = idle, ChapterRoot = ribbon, ChapterTitle = chapter, ListRoot = contents, PageRoot = page, PageTitle = title, PageBody = body };
        return (view, [contents, page, new BackArrow().Object, Tag.TitleOf(SceneText.Help.Title).Object]);
    }

    /// <summary>
    /// The reach is counted from the middle to either side, so 192 sets the paws 384 apart.
    /// </summary>
    static SceneObject[] Paws(float reach, float y, float size) => [Standing.At(PropSprites.Paw(DinerCat.Sora), -reach, y, size), Standing.At(PropSprites.Paw(DinerCat.Sora), reach, y, size)];
}
