/*
 * Presents the outcome of a brushing as a sequence that ends with a tap. The constructor builds
 * the whole tree and hides it. ShowAsync fills in cat, friendship and reward, makes the tree
 * active, and then awaits banner, growth, gift and tap in turn, so its caller continues only when
 * the player has finished. It needs a model whose SendResultAsync is complete.
 */
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Ui.Prompts;
using Hidamari.Engine.Text;

namespace Hidamari.Game.Brushing.Play;

/// <summary>The grade, the friendship that grew and its gift. Lies above the blur; a tap ends it.</summary>
public sealed class BrushingResultView : Component, ICompound
{
    static readonly Color dim = Color.Hex("#43265c");

    /// <summary>
    /// The root fades in over .3 seconds. The cat waits at -420 until .25, overshoots to 26 at .55
    /// and settles at .7, while the card grows and appears from .3 on. Cat and Card are the names
    /// of child objects below.
    /// </summary>
    static readonly AnimatorPlan plan = AnimatorPlan.Of(new AnimatorState("In", new Clip("In", .7f)
    {
        ClipTrack.Alpha("", (0, 0), (.3f, 1)), ClipTrack.MoveY("Cat", (0, -420), (.25f, -420), (.55f, 26), (.7f, 0)), ClipTrack.Scale("Card", (0, .8f), (.3f, .8f), (.5f, 1.03f), (.62f, 1)),
        ClipTrack.Alpha("Card", (0, 0), (.3f, 0), (.42f, 1)),
    }));

    readonly LetterBanner banner = new(Place.Top(0, 226, 0, 0));
    readonly Label name = new("", TextLook.Title(38) with { Horizontal = HorizontalAlignment.Left });
    readonly SceneObject cat = new("Cat", Place.Top(0, 1108, 0, 0)), light = FestiveLight.Build(Place.Top(0, 690, 0, 0));
    readonly FigureStage dressed = new(Place.Center(0, -380, 600, 690));
    readonly FriendshipGrowth friendship;
    readonly RewardShelf reward = new(Place.Top(0, 450, 804, 250));
    readonly SceneObject prompt = TapPromptLayout.Build();

    public BrushingResultView()
    {
        // Created here and not at its field, because it shares the name label and a field
        // initializer cannot read another instance field.
        friendship = new(Place.Top(0, 148, 804, 220), name);
        BrushingPraise.AddHearts(light);
        cat.Add(dressed);
        _ = new SceneObject("Result", Place.Fill())
        {
            this, new CanvasGroup(), new Animator { Plan = plan }, new TouchArea(), new SceneObject("Dim", Place.Fill(-20, -20, -20, -20)) { new Image(dim.WithAlpha(.6f)) { TakesTouches = false } },
            light, cat,
            new SceneObject("Card", Place.Top(0, 1282, 928, 640))
            {
                new Skin(Sprites.Dialog), friendship, new SceneObject("Rule", Place.Top(0, 302, 820, 6)) { Pictures.Of(Sprites.DottedLine) }, reward,
            },
            banner, prompt,
        };
        // Comes last, since this component gets its Object only by being added to the tree above.
        Object.Active = false;
    }

    public async Task ShowAsync(BrushingModel model)
    {
        var (result, data) = (model.Game.Result, model.ResultData);
        name.Text = model.Cat.Name;
        friendship.Prepare(data);
        reward.Show(data.RewardItem, model.Reward);
        light.Active = result != BrushingResultType.Miss;
        // A cat in a costume is drawn by the figure stage, whose loading is not awaited, so the
        // sequence goes on meanwhile; a cat without one gets a built figure. Both have a quieter
        // pose for a miss.
        if (model.Cat.WearCostume is { } costume) dressed.ShowAsync(costume.ItemId, result == BrushingResultType.Miss ? "stand1" : "happy").Forget();
        else cat.Add(DinerCat.Build("Figure", model.Cat.ItemId, Place.Center(0, 0, 0, 0), 2.35f, result == BrushingResultType.Miss ? "modest" : "cheer"));
        // Texts, reward and light are set before this, so that nothing stale is seen when the tree
        // appears.
        Object.Active = true;
        model.Sounds.Result(result);
        // By now the fade is over and the card is coming in; only then does the banner start.
        await Wait.Seconds(.35f, DestroyToken);
        await banner.PlayAsync((result switch
        {
            BrushingResultType.Miss => SceneText.Brushing.Miss, BrushingResultType.Success => SceneText.Brushing.Success, _ => SceneText.Brushing.GreatSuccess,
        }).ToText());
        // Added only after the banner, because the stars start popping up as soon as they are in
        // an active tree: one for Success, three for GreatSuccess.
        if (result != BrushingResultType.Miss) Object.Add(BrushingPraise.Stars(result, Place.Top(0, 116, 0, 0)));
        await friendship.GrowAsync(data, model.Sounds.LevelUp);
        // A new level without a gift skips the handover, as does a gift whose level is not reached
        // yet.
        if (data.IsLevelUp && data.RewardItem != null)
        {
            model.Sounds.RewardComplete();
            await reward.HandOverAsync(data.NextRewardItem, model.NextReward);
        }
        await prompt.Get<TapScreenAnimator>()!.WaitUntilTapAsync(TextLook.Cream, DestroyToken);
    }
}
