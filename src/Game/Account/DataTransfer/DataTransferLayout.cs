/*
 * Builds the object tree of the data transfer screen: a picture of two phones with a cat between
 * them, and below it a sheet with a heading, a hint and two rows. Build makes the view first,
 * because its rows, its waiting cat and its back button are also nodes of the tree, and the view
 * later shows, hides or shifts those same objects. The picture comes from Move, which joins the
 * standing phones with the parts that Diner, Trail and Mover make. Positions are fixed numbers
 * that several parts share, so the phones, the screen on the left one and the trail between them
 * have to be moved together.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Skeletons;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Account.DataTransfer;

/// <summary>A cat carries the diner from one phone to the other; below lies what makes it possible.</summary>
sealed class DataTransferLayout : ISceneLayout
{
    const float PhoneFoot = 916, CatFoot = 930;

    public string Name => SceneName.DataTransfer;
    public IEnumerable<string> Needs => [PropSprites.Atlas];

    public void Build(Scene scene)
    {
        // Both rows start at the same height, 1278. DataTransferView moves this one down by a
        // row's pitch when the phone has a platform; else the account row is hidden and this one
        // keeps the place.
        var password = new TransferRow(1278, Sprites.Key, SceneText.DataTransfer.IdPasswordButton, SceneText.DataTransfer.IdPasswordHint, SceneText.DataTransfer.IdPasswordEnabled);
        var view = new DataTransferView
        {
            BackButton = new BackArrow(),
            Account = new(1278, Sprites.Link, SceneText.DataTransfer.AccountLinkage, SceneText.DataTransfer.AccountLinkageHint, SceneText.DataTransfer.AccountLinkageEnabled),
            Password = password, Waiting = DinerCat.Build("Waiting", DinerCat.Hai, Place.Bottom(0, -130, 0, 0), 2),
        };
        scene.Add(new SceneObject("DataTransfer", new RectTransform())
        {
            new DataTransferLifetimeScope(), new DataTransferScene(), new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.RoomWithCounter) },
            Move(),
            new SceneObject("Sheet", Place.Fill(0, 1000, 0, -100)) { new Skin(Sprites.Sheet) },
            Line("Head", 1058, TextLook.Title(40), SceneText.DataTransfer.Head), Line("Hint", 1116, TextLook.Title(29, TextLook.SoftInk), SceneText.DataTransfer.Hint),
            view.Waiting, view.Account, view.Password,
            view.BackButton, Tag.TitleOf(SceneText.DataTransfer.SceneTitle),
        });
    }

    static SceneObject Line(string name, float y, TextStyle style, SceneTextId text) => new(name, Place.Top(0, y, 984, 60)) { new Label(text.ToText(), style) };

    static SceneObject Move() => new("Move", Place.Top(0, 0, 0, 0))
    {
        Standing.At(PropSprites.PhoneTeal, -350, PhoneFoot), Diner(), Standing.At(PropSprites.PhoneSky, 350, PhoneFoot), Trail(),
        Mover(),
    };

    /// <summary>Waves with one paw, the carrier in the other.</summary>
    static SceneObject Mover()
    {
        // Goes to the cat and to the follower of its hand alike; with two different sizes the
        // carrier would drift away from the paw.
        const float size = 1.5f;
        var cat = DinerCat.Build("Mover", DinerCat.Kuro, Place.Center(0, CatFoot, 0, 0), size, "action");
        // A cat without a figure has no hand to follow, so it is returned without the carrier.
        if (cat.Get<Figure>() is { } figure) cat.Add(new SceneObject("Paw", Place.Center(0, 0, 0, 0)) { new FigureFollower(figure, "handF", size), Standing.At(PropSprites.Carrier, 0, 46, .7f) });
        return cat;
    }

    /// <summary>A narrow part of the hall, on the phone that it leaves.</summary>
    static SceneObject Diner()
    {
        const float height = 376;
        var hall = Pictures.Of(TitleSprites.TipHall);
        // Keeps the picture's proportions at the fixed height: one of 800 by 400 becomes 752 by
        // 376, wider than the screen of 220. Without a sprite the width is 0.
        var width = hall.Sprite is { } picture ? picture.Size.X / picture.Size.Y * height : 0;
        var screen = new SceneObject("Screen", Place.Center(-350, 674, 220, height)) { new SceneObject("Hall", Place.Center(width, height)) { hall } };
        // The mask cuts the wide hall to the shape of the phone's screen. It is left out when its
        // sprite cannot be found.
        if (World.Current.Content.Sprite(Sprites.FrameCream) is { } shape) screen.Add(new SpriteMask(shape));
        return screen;
    }

    /// <summary>Paw prints lead over from phone to phone, one after the other.</summary>
    static SceneObject Trail()
    {
        const int steps = 7;
        const float pace = .32f, rest = 3.4f;
        // One round lasts 3.4 + 7 * 0.32 = 5.64 seconds. The rest has to outlast the fading, or
        // the last prints would have to vanish before they have appeared.
        var clip = new Clip("Walk", rest + steps * pace, loops: true);
        var trail = new SceneObject("Trail", Place.Center(0, 0)) { new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Walk", clip)) } };
        for (var step = 0; step < steps; step++)
        {
            // Runs evenly from -1 to 1: step 0 gives -1, step 3 gives 0 and step 6 gives 1. The
            // square of it bends the trail, with 334 at both ends and 242 in the middle. A single
            // step would divide zero by zero.
            var side = (step - (steps - 1) / 2f) / ((steps - 1) / 2f);
            var print = new SceneObject($"Step{step}", Place.Center(266 * side, 242 + 92 * side * side, 56, 56)) { Pictures.Of(Sprites.Paw, Color.Hex("#f3a08c")) };
            // Turns the prints along the bend: -55 degrees at the first, -90 in the middle, -125
            // at the last.
            print.Transform.LocalAngle = -90 - 35 * side;
            trail.Add(print);
            // The track refers to the print by its name, so the names must differ. Step 2 is
            // unseen until 0.64, full at 0.84, and fades with all the others from 5.14 to 5.54,
            // shortly before the round begins again.
            clip.Add(ClipTrack.Alpha(print.Name, (0, 0), (step * pace, 0), (step * pace + .2f, 1), (clip.Length - .5f, 1), (clip.Length - .1f, 0)));
        }
        return trail;
    }
}
