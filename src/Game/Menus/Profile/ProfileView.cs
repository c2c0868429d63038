/*
 * Fills the profile page with the model's numbers and passes an edited name back to it.
 * PrepareAsync loads the model, hands facilities to the first units and coming store levels to the
 * rest, waits for the pictures and then writes the texts. The two component classes below each
 * build their own piece of the tree in the constructor and stay empty until a Show method is
 * called.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Menus.Profile;

public sealed class ProfileView : Component, ISceneView
{
    public required InputBox UserNameInput { get; init; }
    public required Label UserIdText { get; init; }
    public required IReadOnlyList<ProfileDataUnit> Facilities { get; init; }
    public required Label FacilityTotalText { get; init; }
    public required Label OtherTotalText { get; init; }
    public required Label TotalText { get; init; }
    public required ProfileEffect Decorations { get; init; }
    public required ProfileEffect Outfits { get; init; }

    IAssetManager assetManager = null!;

    public ProfileModel Model { get; private set; } = null!;

    /// <summary>
    /// Has to run before PrepareAsync, which uses both.
    /// </summary>
    void Constructor(ProfileModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        await Model.PrepareAsync();
        // Zip stops at the shorter list: with five facilities and eight units, units 0 to 4 are
        // filled.
        foreach (var (unit, facility) in Facilities.Zip(Model.Facilities)) unit.Show(facility, assetManager);
        // The units left over take the coming levels in order, here 5 to 7. A unit for which no
        // level is left stays locked without a text.
        foreach (var (unit, storeLevel) in Facilities.Skip(Model.Facilities.Count).Zip(Model.LevelsToCome)) unit.ShowLocked(storeLevel);
        // Comes after the units have asked for their pictures, so the page does not appear with
        // gaps.
        await assetManager.WaitAsync();
        (UserIdText.Text, UserNameInput.Text) = (Model.UserId, Model.UserName);
        // When the writing ends, the field takes what the model returns, so a name that is empty
        // or too long gives way to the last one the server took.
        UserNameInput.Field.Left.Subscribe(_ => UserNameInput.Text = Model.ChangeUserName(UserNameInput.Text)).AddTo(this);
        (FacilityTotalText.Text, OtherTotalText.Text, TotalText.Text) = (AmountText.Of($"{Model.Total}"), AmountText.Of($"{Model.OtherEffectTotal}"), $"{Model.GrandTotal}");
        Decorations.Show(Model.DecoDeck.DeckCount, Model.DecoDeck.EffectValue);
        Outfits.Show(Model.CostumeCount, Model.CostumeEffectValueSum);
    }
}

/// <summary>A facility with its level and what it adds; locked until the player has it.</summary>
public sealed class ProfileDataUnit : Component, ICompound
{
    readonly Image icon = Pictures.Of("");
    readonly Label title = new("", TextLook.Title(33) with { Horizontal = HorizontalAlignment.Left }), level = new("", TextLook.Text(27, TextLook.SoftInk)), coefficient = new("", TextLook.Title(40) with { Horizontal = HorizontalAlignment.Right });
    readonly Label opens = new("", TextLook.Title(30, TextLook.SoftInk) with { Horizontal = HorizontalAlignment.Left });
    /// <summary>
    /// Just one of the two is active at a time.
    /// </summary>
    readonly SceneObject locked, unlocked;

    /// <summary>
    /// The unit puts itself on the object it builds, so the layout can add the unit to the page
    /// without knowing its parts.
    /// </summary>
    public ProfileDataUnit(RectTransform place)
    {
        icon.KeepsShape = true;
        locked = new("Lock", Place.Fill())
        {
            new CanvasGroup { Alpha = .55f }, new SceneObject("Icon", Place.Left(64, 0, 52, 60)) { Pictures.Of(Sprites.Locked) },
            new SceneObject("Text", Place.Fill(122, 0, 20)) { opens },
        };
        unlocked = new("Unlock", Place.Fill())
        {
            new SceneObject("Icon", Place.Left(64, 0, 84, 84)) { new Skin(Sprites.IconTile) { TakesTouches = false }, new SceneObject("Picture", Place.Fill(4, 4, 4, 4)) { icon } },
            new SceneObject("Title", Place.Left(248, -20, 252, 46)) { title }, new SceneObject("Level", Place.Left(248, 24, 252, 36)) { level }, new SceneObject("Value", Place.Right(84, 0, 130, 60)) { coefficient },
        };
        // Starts locked. ShowLocked relies on this, as it writes the text and switches nothing.
        unlocked.Active = false;
        _ = new SceneObject("Facility", place) { this, new Skin(Sprites.RowPlain), locked, unlocked };
    }

    /// <param name="storeLevel">The one that brings it.</param>
    public void ShowLocked(int storeLevel) => opens.Text = SceneText.UserProfile.Locked.ToText(storeLevel);

    /// <summary>
    /// The texts change at once, the picture when its loading calls back.
    /// </summary>
    public void Show(Facility facility, IAssetManager assetManager)
    {
        (locked.Active, unlocked.Active) = (false, true);
        (title.Text, level.Text, coefficient.Text) = (facility.FacilityName, $"Lv{facility.Level}", $"{facility.GoodIncreaseCoefficient}");
        // Until the callback runs, the icon keeps the empty picture it was made with.
        assetManager.LoadPicture(AssetPath.Item.GetIconPath(ItemType.Facility, facility.ItemId), sprite => icon.Sprite = sprite);
    }
}

/// <summary>A collection: how many there are and what they add.</summary>
public sealed class ProfileEffect : Component, ICompound
{
    readonly Label count = new("", TextLook.Text(31, TextLook.SoftInk)), effect = new("", TextLook.Title(52) with { Horizontal = HorizontalAlignment.Right });

    /// <summary>
    /// Hangs itself on an object named after the caption, as ProfileDataUnit does. The caption and
    /// the icon are fixed here; the count and the effect wait for Show.
    /// </summary>
    public ProfileEffect(Caption caption, string icon, RectTransform place)
    {
        var picture = Pictures.Of(icon);
        // Keeps the proportions of the icon inside the square that the frame leaves: 156 less 16
        // on either side, so 124.
        picture.KeepsShape = true;
        _ = new SceneObject(caption.Name, place)
        {
            this, new Skin(Sprites.RowPlain), new SceneObject("Frame", Place.Left(102, 0, 156, 156)) { new Skin(Sprites.Frame(0)) { TakesTouches = false }, new SceneObject("Icon", Place.Fill(16, 16, 16, 16)) { picture } },
            new SceneObject("Name", Place.Left(342, -50, 290, 46)) { new Label(caption.Text, TextLook.Title(33) with { Horizontal = HorizontalAlignment.Left }) },
            new SceneObject("Count", Place.Left(342, -4, 290, 42)) { count }, new SceneObject("Effect", Place.Right(128, 50, 200, 66)) { effect },
        };
    }

    /// <summary>
    /// The count goes through a localized pattern, the effect is written as a bare number.
    /// </summary>
    public void Show(int many, int value) => (count.Text, effect.Text) = (SceneText.Common.NumSymbol.ToText(many), $"{value}");
}
