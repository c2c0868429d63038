/*
 * Keeps the page index of the character panel and sorts taps on its characters into one stream per
 * kind of wish. UpdateItemList wraps each character in an item model and merges their clicks; a
 * click passes a shared throttle and reaches OnClickButton, which picks the stream to send it on.
 * The scroll position comes in through UpdateScrollPosition and is rounded and clamped to a page.
 * The page count follows from ItemModels, so the list has to be set before a position can lead
 * beyond page 0.
 */
using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Hud.Panel;

/// <summary>The characters over the footer, two a page. Tells what the player wants of whom; the footer does it.</summary>
public sealed class CharacterInfoPanelModel : IDisposable
{
    public const int CELL_GROUP_COUNT = 2;

    /// <summary>Frames after a tap in which others are dropped, so that two fingers don't open two screens.</summary>
    const int RestFrames = 10;

    readonly ReactiveProperty<int> indicatorIndex = new();
    readonly Subject<int> follow = new();
    readonly Subject<CharacterInfoPanelItemData> info = new(), voiceList = new(), brush = new();
    readonly Subject<PlayableCharacter> costume = new();
    IDisposable? clicks;

    /// <summary>The page that is shown.</summary>
    public ReadOnlyReactiveProperty<int> IndicatorIndex => indicatorIndex;
    /// <summary>
    /// Rounds up, so a half-filled last page counts: 3 characters give (3 + 2 - 1) / 2 = 2 pages,
    /// and an empty list gives 0.
    /// </summary>
    public int IndicatorCount => (ItemModels.Count + CELL_GROUP_COUNT - 1) / CELL_GROUP_COUNT;
    public IReadOnlyList<CharacterInfoPanelItemModel> ItemModels { get; private set; } = [];

    /// <summary>Id of the character that the camera is to follow.</summary>
    public Observable<int> CharacterFollowButtonAsObservable => follow;
    public Observable<CharacterInfoPanelItemData> CharacterInfoButtonAsObservable => info;
    public Observable<CharacterInfoPanelItemData> VoiceListButtonAsObservable => voiceList;
    public Observable<PlayableCharacter> CostumeButtonAsObservable => costume;
    public Observable<CharacterInfoPanelItemData> BrushButtonAsObservable => brush;

    /// <summary>
    /// Leaves the page index as it was. It is clamped to the new count by the next
    /// UpdateScrollPosition, which the view triggers at the end of its own UpdateItemList.
    /// </summary>
    public void UpdateItemList(IEnumerable<CharacterInfoPanelItemData> items)
    {
        // Cuts the link to the earlier item models; otherwise a tap on a cell still bound to one
        // would be handled beside those of the new list.
        clicks?.Dispose();
        ItemModels = [.. items.Select(item => new CharacterInfoPanelItemModel(item))];
        // The throttle sits behind the merge, so the first tap passes at once and holds back taps
        // on the other characters too. A throttle per item would let two characters through
        // together.
        clicks = Observable.Merge(ItemModels.Select(model => model.OnClickAsObservable)).ThrottleFirstFrame(RestFrames)
            .Subscribe(click => OnClickButton(click.Item, click.Button));
    }

    /// <param name="position">Counted in pages.</param>
    public void UpdateScrollPosition(float position) =>
        indicatorIndex.Value = Math.Clamp((int)MathF.Round(position, MidpointRounding.ToEven), 0, Math.Max(0, IndicatorCount - 1));

    public void OnClickButton(CharacterInfoPanelItemData item, CharacterInfoPanelButtonType button)
    {
        switch (button)
        {
            case CharacterInfoPanelButtonType.Follow: follow.OnNext(item.CharacterId); break;
            case CharacterInfoPanelButtonType.Info: info.OnNext(item); break;
            // The ! checks nothing at run time, so the costume button relies on PlayableCharacter
            // being set for that character.
            case CharacterInfoPanelButtonType.Costume: costume.OnNext(item.PlayableCharacter!); break;
            case CharacterInfoPanelButtonType.Brushing: brush.OnNext(item); break;
            case CharacterInfoPanelButtonType.VoiceList: voiceList.OnNext(item); break;
        }
    }

    public void Dispose() => clicks?.Dispose();
}

/// <summary>One character of the panel.</summary>
public sealed class CharacterInfoPanelItemModel(CharacterInfoPanelItemData item)
{
    readonly Subject<(CharacterInfoPanelItemData Item, CharacterInfoPanelButtonType Button)> onClick = new();

    public CharacterInfoPanelItemData Item => item;
    public Observable<(CharacterInfoPanelItemData Item, CharacterInfoPanelButtonType Button)> OnClickAsObservable => onClick;

    public void OnClickCharacterIcon()
    {
        // With another follow type the icon tap ends here, so it doesn't start the throttle's
        // pause either.
        if (item.FollowButtonType == FollowButtonType.Normal) OnClickButton(CharacterInfoPanelButtonType.Follow);
    }

    public void OnClickButton(CharacterInfoPanelButtonType button) => onClick.OnNext((item, button));
}
