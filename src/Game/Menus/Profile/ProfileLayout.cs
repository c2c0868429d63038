/*
 * Builds the profile page in code: backdrop, name card, grand total, a grid of facilities and two
 * collections. The view and its labels are made first, then placed in the tree, so the view later
 * fills in texts that already sit on the page. Heading and Card build the repeated or larger
 * pieces and take those same labels. Children are listed from back to front.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.Profile;

sealed class ProfileLayout : ISceneLayout
{
    /// <summary>As many as the diner can ever have.</summary>
    const int Facilities = 8;

    public string Name => SceneName.Profile;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // A function and not a shared label, because each call has to give a label of its own for
        // its own heading.
        Label Total() => new("", TextLook.Title(40, TextLook.Teal).Behind(Sprites.Thumb) with { Horizontal = HorizontalAlignment.Right });
        // Facilities stand in two columns: an even index goes left, an odd one right, and each
        // pair moves 129 down. Index 5 lands at x 255 and y 1058 + 2 * 129 = 1316.
        var view = new ProfileView
        {
            UserNameInput = new(Place.TopLeft(630, 230, 588, 100)), UserIdText = new("", TextLook.Title(36) with { Horizontal = HorizontalAlignment.Left }),
            Facilities = [.. Enumerable.Range(0, Facilities).Select(i => new ProfileDataUnit(Place.Top(i % 2 == 0 ? -255 : 255, 1058 + i / 2 * 129, 498, 117)))],
            FacilityTotalText = Total(), OtherTotalText = Total(), TotalText = new("", TextLook.Title(88, TextLook.Price) with { Horizontal = HorizontalAlignment.Right }),
            Decorations = new(SceneText.UserProfile.DecoNumber, Sprites.Sofa, Place.Top(-255, 1704, 498, 204)), Outfits = new(SceneText.UserProfile.OutfitsWorn, Sprites.Clothes, Place.Top(255, 1704, 498, 204)),
        };
        // The room comes first so that the rest is drawn over it, and the sheet comes before the
        // rows that lie on it.
        var page = new SceneObject("Profile", new RectTransform())
        {
            new ProfileLifetimeScope(), new ProfileScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.RoomWithCounter) },
            new SceneObject("Strap", Place.Top(0, 0, 0, 0)) { Standing.At(PropSprites.Strap, 0, 0) }, Card(view),
            new BackArrow(), Tag.TitleOf(SceneText.Menu.Profile),
            new SceneObject("Sheet", Place.Fill(0, 696, 0, -100)) { new Skin(Sprites.Sheet) },
            new SceneObject("GrandTotal", Place.Top(0, 816, 1008, 168))
            {
                new Skin(Sprites.RowReady), new SceneObject("Icon", Place.Left(80, 0, 100, 100)) { Pictures.Of(Sprites.Thumb) },
                new SceneObject("Name", Place.Left(400, 0, 500, 80)) { new Label(SceneText.UserProfile.GrandTotal.ToText(), TextLook.Title(40) with { Horizontal = HorizontalAlignment.Left }) },
                new SceneObject("Value", Place.Right(214, 0, 340, 120)) { view.TotalText },
            },
            Heading(SceneText.UserProfile.Facilities, view.FacilityTotalText, 958), Heading(SceneText.UserProfile.Others, view.OtherTotalText, 1562), view.Decorations, view.Outfits,
        };
        // All eight are added whatever the player owns, since the view shows those without a
        // facility as locked. Added last, they lie on top of the sheet.
        foreach (var unit in view.Facilities) page.Add(unit);
        scene.Add(page);
    }

    /// <summary>
    /// The total is one of the view's labels, passed in empty and filled once the profile is
    /// loaded; y is measured from the top of the page.
    /// </summary>
    static SceneObject Heading(Caption caption, Label total, float y) => new(caption.Name, Place.Top(0, y, 984, 60))
    {
        new SceneObject("Name", Place.Left(260, 0, 520, 56)) { new Label(caption.Text, TextLook.Title(36) with { Horizontal = HorizontalAlignment.Left }) }, new SceneObject("Total", Place.Right(150, 0, 300, 56)) { total },
    };

    /// <summary>The name card with its coral head, which hangs on the strap.</summary>
    static SceneObject Card(ProfileView view)
    {
        // The image takes no touches.
        var portrait = Pictures.Rounded(Place.TopLeft(168, 252, 264, 264), new Image(Color.Hex("#f8d595")) { TakesTouches = false });
        // Added before the cat, so it shines behind him. At 400 wide in a picture of 264 it still
        // covers every edge, though it is moved by -14 and 26.
        portrait.Add(new SceneObject("Glow", Place.Center(-14, 26, 400, 400)) { Pictures.Of(Sprites.Glow, Color.Hex("#fff3cf")) });
        portrait.Add(DinerCat.Build("Boss", DinerCat.Momo, Place.Bottom(0, -84, 0, 0), 1.02f));
        // The input box and the id label belong to the view and are only placed here. The round
        // button lies over the right end of the input box and puts the cursor into it, so a press
        // on either starts the writing.
        return new("Card", Place.Top(0, 426, 960, 420))
        {
            new Skin(Sprites.NameCard), new SceneObject("Slot", Place.Top(0, 30, 0, 0)) { Standing.At(PropSprites.StrapClip, 0, 0) },
            new SceneObject("Diner", Place.TopLeft(220, 44, 340, 50)) { new Label(SceneText.UserProfile.Diner.ToText(), TextLook.Title(31, TextLook.Cream) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Job", Place.TopRight(190, 44, 280, 50)) { new Label(SceneText.UserProfile.Boss.ToText(), TextLook.Title(31, TextLook.Cream) with { Horizontal = HorizontalAlignment.Right }) },
            portrait, new SceneObject("Name", Place.TopLeft(630, 150, 588, 44)) { new Label(SceneText.UserProfile.Name.ToText(), TextLook.Text(29, TextLook.SoftInk)) }, view.UserNameInput,
            new RoundButton(Sprites.Edit, Place.TopLeft(880, 230, 72, 72), () => view.UserNameInput.Field.Focus()),
            new SceneObject("Id", Place.TopLeft(366, 342, 60, 50)) { new Label("ID", TextLook.Text(30, TextLook.SoftInk)) }, new SceneObject("Number", Place.TopLeft(640, 342, 460, 50)) { view.UserIdText },
        };
    }
}
