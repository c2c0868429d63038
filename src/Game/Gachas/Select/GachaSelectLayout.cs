/*
 * Assembles the gacha selection screen in code and hands GachaSelectView the parts that it drives.
 * Parts needed in two places are made first as locals, then set on the view or carousel and also
 * placed in the object tree. No gacha is known at this point: the view's PrepareAsync adds the
 * pages and fills in the texts, marks and button states.
 */
using Hidamari.Client.Ui.Paging;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Gachas.Select;

sealed class GachaSelectLayout : ISceneLayout
{
    /// <summary>
    /// The sheet begins 56 units above the lower edge of the pages (1340 - 1284) and follows them
    /// in the tree, so it covers their foot.
    /// </summary>
    const float PageHeight = 1340, SheetTop = 1284;

    public string Name => SceneName.GachaSelect;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // The arrows mirror each other: 66 from the left, and 1014 = 1080 - 66.
        var (left, right) = (Arrow("PreviousPage", Sprites.Previous, 66), Arrow("NextPage", Sprites.Next, 1014));
        var content = new SceneObject("Pages", Place.Fill());
        var carousel = new HorizontalCarousel { Content = (RectTransform)content.Transform, LeftScrollButton = left, RightScrollButton = right };
        // The arrows have a parent of their own so that the view can switch off both at once when
        // there is nothing to turn to.
        var arrows = new SceneObject("Arrows", Place.Fill()) { left, right };
        PageMarks marks = new();
        // Sits on the "Controls" object below, so its alpha and Interactable reach the points, the
        // shop, the rates and the draw buttons together, but not the arrows or the way back.
        var group = new CanvasGroup();
        Label points = new("", TextLook.Title(35) with { Horizontal = HorizontalAlignment.Right });
        Image pointIcon = new() { TakesTouches = false, HidesWithoutSprite = true };
        // The x of the shop button holds only until the first page is shown.
        // GachaSelectView.ShowCurrent then sets it from its own constants, so a lasting move has
        // to be made there too.
        TextButton shop = new(SceneText.GachaSelect.ShopButton, ButtonLook.Mustard, Place.TopLeft(450, 1386, 156, 72)), rates = new(SceneText.Gacha.ProvisionRate, ButtonLook.Paper, Place.TopLeft(912, 1386, 240, 72));
        GachaPullButton once = new("Draw1", ButtonLook.Teal, Place.Sized(480, 116)), ten = new("Draw10", ButtonLook.Coral, Place.Sized(480, 116));
        var pointRow = new SceneObject("Points", Place.TopLeft(288, 1386, 480, 72))
        {
            new Skin(Sprites.RowPlain), new SceneObject("Icon", Place.Left(40, 0, 56, 56)) { pointIcon },
            new SceneObject("Caption", Place.Left(150, 0, 140, 50)) { new Label(SceneText.Shop.ConsumeGachaPoint.ToText(), TextLook.Title(28, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Number", Place.Left(262, 0, 90, 50)) { points },
        };
        var buttons = new AppButtonExclusivePresenter(once.Button, ten.Button, shop, rates);
        var view = new GachaSelectView
        {
            Carousel = carousel, Arrows = arrows, Marks = marks, Controls = group, Points = pointRow, PointIcon = pointIcon, PointText = points, ShopButton = shop, ProvisionRatioButton = rates,
            OnceButton = once, TenTimesButton = ten, Buttons = buttons,
        };
        scene.Add(new SceneObject("GachaSelect", new RectTransform())
        {
            new GachaSelectLifetimeScope(),
            new GachaSelectScene { Option = new SceneOption { IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Gacha } },
            new Canvas { Order = CanvasOrder.Screen }, view, buttons,
            new SceneObject("Machines", Place.TopBar(PageHeight)) { carousel, new TouchArea(), content },
            arrows,
            new SceneObject("Sheet", Place.Fill(0, SheetTop, 0, -60)) { new Skin(Sprites.Sheet) },
            new SceneObject("Marks", Place.TopLeft(540, 1318, 400, 24)) { new Row { Gap = 16, Align = new(.5f, .5f), KeepSizes = true }, marks },
            new SceneObject("Controls", Place.Fill()) 
            {
                group, pointRow, shop, rates,
                // A lone button stands in the middle.
                new SceneObject("Draws", Place.TopLeft(540, 1588, 984, 116)) { new Row { Gap = 24, Align = new(.5f, .5f), KeepSizes = true }, once, ten },
            },
            new BackArrow(), Tag.TitleOf(SceneText.Fotter.GachaButton),
        });
    }

    static RoundButton Arrow(string name, string sprite, float x) => new(sprite, Place.TopLeft(x, 640, 92, 92)) { Name = name };
}
