/*
 * Holds the state of one brushing and takes it through its stages. PrepareAsync loads what the
 * screen needs and creates the Game; once that has been played, SendResultAsync turns its result
 * into points and fetches the reward; LeaveAsync goes back to the field. The calls must come in
 * this order, because each stage reads properties that the one before has filled.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Presentation.Rigs.Brushing;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Shops.Review;

namespace Hidamari.Game.Brushing.Play;

/// <summary>One brushing of one cat, from its pictures to its reward.</summary>
public sealed class BrushingModel(
    BrushingScene.Input input, BrushingRepository repository, BrushingFactory brushingFactory, CharacterFactory characterFactory, BrushingSounds sounds,
    IAssetManager assetManager, ILoader loader, AppStoreReview appStoreReview, ISceneController sceneController) : IDisposable
{
    /// <summary>
    /// Difficulty multiplies the points that the game asks for, and Reward multiplies the
    /// friendship points that its result earns.
    /// </summary>
    readonly BrushingPostureCoefficient coefficient = brushingFactory.GetPostureCoefficient(input.PostureId);

    public PlayableCharacter Cat { get; } = characterFactory.CreatePlayableCharacter(input.PlayableCharacterId);
    public BrushingPose Posture { get; } = brushingFactory.GetPostureType(input.PostureId);
    public BrushingFurColor FurColor { get; private set; } = null!;
    public BrushingSkeletonAnimationModel Likes { get; private set; } = null!;
    /// <summary>
    /// Null until PrepareAsync has created it, like the other properties with a private setter that
    /// it fills.
    /// </summary>
    public BrushingGame Game { get; private set; } = null!;
    public BrushingSounds Sounds => sounds;
    public Sprite? Background { get; private set; }
    public Sprite? Brush { get; private set; }
    public BrushingRigTemplate Rig { get; private set; } = null!;
    public BrushingResultData ResultData { get; private set; } = null!;
    public Sprite? Reward { get; private set; }
    public Sprite? NextReward { get; private set; }

    /// <summary>
    /// The load calls only queue work and hand over their results in callbacks, so the properties
    /// for pictures and rig can be read only after the wait.
    /// </summary>
    public async Task PrepareAsync()
    {
        FurColor = brushingFactory.GetFurColor(Cat.PlayableCharacterId, Posture);
        Likes = new(repository.GetLikeAreas(Posture, Cat.PlayableCharacterId));
        // Takes the areas from Likes instead of asking the repository again, since each call there
        // shuffles anew and the two would disagree.
        Game = new(repository.GetBrushingSetting(), Likes.LikeAreas, coefficient.Difficulty);
        sounds.Load(Cat.PlayableCharacterId);
        assetManager.LoadPicture(AssetPath.Brushing.GetBrushingBackgroundPath(brushingFactory.GetBackgroundResourceId(input.PostureId)), sprite => Background = sprite);
        assetManager.LoadPicture(Backgrounds.BrushInHand(brushingFactory.CreateBrushByBrushId(input.BrushId, 1).ItemId), sprite => Brush = sprite);
        assetManager.Load<BrushingRigTemplate>(AssetPath.Rig.GetBrushingPath(Cat.ItemId, (int)Posture), rig => Rig = rig!);
        await assetManager.WaitAsync();
        // Has to follow the wait, because it registers and plays sounds that the callbacks have
        // filled in by then.
        await sounds.PrepareAsync();
    }

    /// <param name="token">Ends with the screen: what its reward looks like then interests nobody.</param>
    public async Task SendResultAsync(CancellationToken token)
    {
        using (loader.ShowConnection())
        {
            // The number behind the enum member is the base of the points, so renumbering
            // BrushingResultType would change what a brushing earns.
            ResultData = await repository.RequestBrushingFinishAsync(input, (int)Game.Result * coefficient.Reward);
            // The token is not passed to the request: the brushing is still reported when the
            // screen closes, and only the loading of pictures is dropped.
            token.ThrowIfCancellationRequested();
            Load(ResultData.RewardItem, sprite => Reward = sprite);
            Load(ResultData.NextRewardItem, sprite => NextReward = sprite);
            await assetManager.WaitAsync();
        }
    }

    void Load(IItem? item, Action<Sprite?> onLoaded)
    {
        // Without an item the callback is not called and the picture stays null.
        if (item != null) assetManager.LoadPicture(AssetPath.Item.GetIconPath(item.ItemType, item.ItemId), onLoaded);
    }

    public async Task LeaveAsync()
    {
        await appStoreReview.RequestReviewAsync(Client.Domain.Shops.DisplayTiming.BrushingResult);
        await sceneController.GoNextAsync(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
    }

    /// <summary>
    /// Game is still null if the scene closes before PrepareAsync has come that far.
    /// </summary>
    public void Dispose() => Game?.Dispose();
}
