/*
 * Builds the settings page: a sleeping cat above three cards for sound, picture and account.
 * Volume rows come complete from the view, while the other rows are made here and get their
 * control added afterwards. Card and Line share one set of measures, so a card's height has to
 * match the number of its rows.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Skeletons;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.Settings;

sealed class SettingLayout : ISceneLayout
{
    /// <summary>Sora as he walks about the restaurant, for only there cats can sleep.</summary>
    static readonly string sleeper = AssetPath.Rig.GetMainPath(103040001);

    public string Name => SceneName.Setting;
    /// <summary>
    /// The skeleton has to be named here, because Build looks it up in the loaded content without
    /// waiting.
    /// </summary>
    public IEnumerable<string> Needs => [PropSprites.Atlas, sleeper];

    public void Build(Scene scene)
    {
        SettingView view = null!;
        // The choice for high graphics comes first, as the model and the view take index 0 for
        // high.
        view = new SettingView
        {
            Bgm = new(SceneText.Setting.Bgm, Sprites.Note, Line(0)), Se = new(SceneText.Setting.Se, Sprites.Effects, Line(1)), Voice = new(SceneText.Setting.Voice, Sprites.Voice, Line(2)),
            Graphics = new(Place.Right(264, 0, 432, 84), SceneText.Setting.GraphicsHigh, SceneText.Setting.GraphicsLow), Language = new(Place.Right(264, 0, 432, 84)),
        };
        // Line counts within a card and not down the page, which is why the account row starts at
        // 0 again.
        SceneObject graphics = Row(SceneText.Setting.Graphics, Sprites.Picture, Line(0)), language = Row(SceneText.Setting.Language, Sprites.Language, Line(1)), account = Row(SceneText.Setting.UserDataDelete, Sprites.Bin, Line(0));
        graphics.Add(view.Graphics);
        language.Add(view.Language);
        // The model is read when the button is pressed; while the page is being built it is not
        // there yet.
        account.Add(new TextButton(SceneText.Setting.UserDataDeleteButton, ButtonLook.Paper, Place.Right(174, 0, 252, 72), () => view.Model.OnUserDeleteButton().Forget()));
        // The cushion comes before the cat, so he lies on top of it.
        scene.Add(new SceneObject("Settings", new RectTransform())
        {
            new SettingLifetimeScope(), new SettingScene { Option = new() { IsShowFooter = true, FooterButtonType = FooterButtonType.Menu } },
            new Canvas { Order = CanvasOrder.Screen }, view,
            new SceneObject("Room", Place.Fill()) { new Backdrop(Backgrounds.Room) },
            new SceneObject("Cushion", Place.Top(0, 500, 0, 0)) { Standing.At(PropSprites.Cushion, 0, 0, 1.05f) },
            DinerCat.Build("Sleeper", DinerCat.Sora, Place.Top(0, 500, 0, 0), 1.72f, "sleep", World.Current.Content.Find<SkeletonData>(sleeper)),
            new SceneObject("Dream", Place.Top(0, 0, 0, 0)) { Note(282, 330, 1, 2.3f), Note(360, 262, 1.3f, 2.6f), Note(446, 190, 1.6f, 3) },
            new BackArrow(), Tag.TitleOf(SceneText.Setting.Title),
            Card("Sound", 586, 504, view.Bgm.Object, view.Se.Object, view.Voice.Object),
            // The list of languages opens over what lies below.
            Card("Account", 1486, 192, account), Card("Picture", 1114, 348, graphics, language),
        });
    }

    /// <summary>Sways to a music of its own.</summary>
    static SceneObject Note(float x, float y, float size, float seconds)
    {
        // Turn and height end where they began, so the loop has no jump. The three notes take 2.3,
        // 2.6 and 3 seconds and so drift out of step.
        var sway = new Clip("Sway", seconds, loops: true) { ClipTrack.Turn("", (0, -8), (seconds / 2, 8), (seconds, -8)), ClipTrack.MoveY("", (0, 0), (seconds / 2, 16), (seconds, 0)) };
        var note = Standing.At(Sprites.Note, x, y, size);
        note.Add(new Animator { Plan = AnimatorPlan.Of(new AnimatorState(sway.Name, sway)) });
        return note;
    }

    /// <summary>
    /// Gives the middle of a row: 144 high with a gap of 12 makes steps of 156. Row 2 sits at 408
    /// and ends at 480, which leaves 24 in the sound card of 504, as much as above row 0.
    /// </summary>
    static RectTransform Line(int index) => Place.Top(0, 96 + index * 156, 960, 144);

    static SceneObject Card(string name, float top, float height, params ReadOnlySpan<SceneObject> rows)
    {
        // Place.Top wants the middle, so half the height is added: the sound card from 586 with
        // 504 is placed at 838.
        var card = new SceneObject(name, Place.Top(0, top + height / 2, 1008, height)) { new Skin(Sprites.Card) };
        foreach (var row in rows) card.Add(row);
        return card;
    }

    /// <summary>
    /// Leaves the right side free for a control. VolumeRow builds on it too, so changes here reach
    /// the sound rows.
    /// </summary>
    internal static SceneObject Row(Caption caption, string icon, RectTransform place)
    {
        var picture = Pictures.Of(icon);
        picture.KeepsShape = true;
        return new(caption.Name, place)
        {
            new Skin(Sprites.RowPlain), new SceneObject("Tile", Place.Left(66, 0, 84, 84)) { new Skin(Sprites.IconTile) { TakesTouches = false }, new SceneObject("Icon", Place.Fill()) { picture } },
            new SceneObject("Name", Place.Left(240, 0, 220, 60)) { new Label(caption.Text, TextLook.Title(35) with { Horizontal = HorizontalAlignment.Left }) },
        };
    }
}
