/*
 * Shows the rows of the profile and of the voice list. ProfileLineView writes a line into its
 * labels and switches between an open and a locked half; Row builds its usual shape, but another
 * layout can supply its own labels and halves. VoiceLineView builds itself, plays its line through
 * the button and follows whether that line is being heard. A row may be given another item later,
 * so UpdateContent replaces everything that the former item left.
 */
using Hidamari.Engine.Text;

namespace Hidamari.Game.Characters;

/// <summary>Something about a character, or the friendship that it takes to be told.</summary>
public sealed class ProfileLineView : Component, IListCell<ProfileLine>
{
    static readonly Color pawInk = Color.Hex("#f29b8c");

    public required Label NameText { get; init; }
    public required Label ContentText { get; init; }
    public required Label LevelText { get; init; }

    /// <summary>Only one of both is seen.</summary>
    public required SceneObject Open { get; init; }
    public required SceneObject Locked { get; init; }

    /// <summary>How far the name of a locked line sinks, as nothing stands below it.</summary>
    public float Drop { get; init; }

    /// <summary>
    /// The position is set and not added to, so repeated calls don't let the name sink further.
    /// With a Drop of 25 a locked name stands at -25 and an open one at 0.
    /// </summary>
    public void UpdateContent(ProfileLine item, int index)
    {
        ((RectTransform)NameText.Transform).AnchoredPosition = new(0, item.IsLocked ? -Drop : 0);
        (Open.Active, Locked.Active) = (!item.IsLocked, item.IsLocked);
        NameText.Text = SceneText.CharacterInfo.ProfileItem.ToText(item.Name);
        ContentText.Text = item.Content;
        LevelText.Text = item.IsLocked ? SceneText.CharacterInfo.UnlockFriendshipLevel.ToText(item.UnlockLevel) : "";
    }

    /// <summary>
    /// The name's box lies between 12 and 50 in a row of 112, with its middle at 31. A Drop of 25
    /// brings it to 56, the middle of the row.
    /// </summary>
    public static SceneObject Row()
    {
        var view = new ProfileLineView
        {
            NameText = new("", TextLook.Text(28, TextLook.SoftInk) with { SmallestSize = 22 }), ContentText = new("", Strong(36)), LevelText = new("", TextLook.Title(28)),
            Open = new("Open", Place.Fill()), Locked = new("Locked", Place.Fill()), Drop = 25,
        };
        view.Open.Add([Tile(Sprites.Paw, pawInk), new("Content", Place.Fill(118, 46, 30, 8)) { view.ContentText }]);
        view.Locked.Add([Tile(Sprites.Locked), new("Level", Place.Right(280, 0, 520, 56)) { new Skin(Sprites.TagRule) { TakesTouches = false }, new SceneObject("Heart", Place.Left(34, 0, 36, 36)) { Pictures.Of(Sprites.Heart) }, new SceneObject("Text", Place.Fill(58, 0, 20, 2)) { view.LevelText } }]);
        return new("Line", Place.Sized(960, 112)) { view, new Skin(Sprites.RowPlain) { TakesTouches = false }, view.Open, view.Locked, new SceneObject("Name", Place.Fill(118, 12, 420, 62)) { new SceneObject("Text", Place.Fill()) { view.NameText } } };
    }

    /// <summary>
    /// Shared by both kinds of rows. The inset of 11 leaves 48 of the 70 for the picture.
    /// </summary>
    internal static SceneObject Tile(string sprite, Color? color = null)
    {
        var picture = Pictures.Of(sprite, color);
        picture.KeepsShape = true;
        return new("Tile", Place.Left(58, 0, 70, 70)) { new Skin(Sprites.IconTile) { TakesTouches = false }, new SceneObject("Picture", Place.Fill(11, 11, 11, 11)) { picture } };
    }

    internal static TextStyle Strong(float size) => TextLook.Title(size) with { Horizontal = HorizontalAlignment.Left };
}

public sealed class VoiceLineView : Component, IListCell<VoiceLine>
{
    readonly Label name = new("", ProfileLineView.Strong(36));
    readonly TextButton play;
    /// <summary>
    /// Holds one subscription; assigning the next disposes the one before, so a reused row no
    /// longer listens to its former line.
    /// </summary>
    readonly SerialDisposable follow = new();
    VoiceLine? line;

    public VoiceLineView()
    {
        // The field is read at the press, so the button plays the line shown at that moment, and
        // does nothing before the first UpdateContent.
        play = new(SceneText.CharacterInfo.VoicePlay, ButtonLook.Coral, Place.Right(130, 0, 200, 72), () => line?.Play());
        _ = new SceneObject("Voice", Place.Sized(960, 112))
        {
            this, new Skin(Sprites.RowPlain) { TakesTouches = false }, ProfileLineView.Tile(Sprites.Voice), new SceneObject("Name", Place.Fill(118, 0, 260, 0)) { name }, play,
        };
    }

    public void UpdateContent(VoiceLine item, int index)
    {
        line = item;
        name.Text = item.Voice.Name;
        // Subscribing delivers the current state at once, so a row that is filled while its line
        // is heard starts with the right button. The button is disabled for its own line alone;
        // pressing another row's ends this one.
        follow.Disposable = item.IsPlaying.Subscribe(isPlaying =>
        {
            play.IsEnable = !isPlaying;
            play.Text = (isPlaying ? SceneText.CharacterInfo.VoicePlaying : SceneText.CharacterInfo.VoicePlay).ToText();
        });
    }

    /// <summary>
    /// Otherwise the voice list would go on calling into a destroyed row.
    /// </summary>
    protected override void OnDestroy() => follow.Dispose();
}
