/*
 * Shows how one or more mini games are played and returns whether the player wants to play. The
 * model sorts the help texts and completes the result; the view loads the pictures, sizes the
 * window and fills the list; the layout builds the frame and the buttons. The play button appears
 * only when the input says that a game is about to begin, and the other ways out shown here answer
 * no.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Engine.Text;

namespace Hidamari.Game.MiniGames.Entry;

/// <summary>Tells how games are played, one below the other.</summary>
public sealed class MiniGameHelpDialog : DialogBase
{
    /// <param name="IsBeforeGame">The only one is about to begin.</param>
    public sealed record Input(IReadOnlyList<int> MiniGameIds, bool IsBeforeGame = false) : IDialogInput<Output>;

    /// <param name="IsPositive">The player wants to play it.</param>
    public sealed record Output(bool IsPositive);
}

public sealed class MiniGameHelpDialogModel(MiniGameHelpDialog.Input input, MiniGameFactory miniGameFactory) : DialogModelBase
{
    /// <summary>
    /// Sorted once, when the model is made; the view relies on this order to match pictures and
    /// texts by index. Games of equal priority keep the order in which the factory gives them.
    /// </summary>
    public IReadOnlyList<MiniGame.Help> Helps { get; } = [.. miniGameFactory.CreateHelpAll(input.MiniGameIds).OrderByDescending(help => help.Priority)];

    public bool IsBeforeGame => input.IsBeforeGame;

    /// <summary>
    /// The first answer counts: TrySetResult ignores a second tap instead of throwing.
    /// </summary>
    public void OnPlayButton() => ResultCompletionSource.TrySetResult(new MiniGameHelpDialog.Output(IsPositive: true));
    public void OnCloseButton() => ResultCompletionSource.TrySetResult(new MiniGameHelpDialog.Output(IsPositive: false));
}

public sealed class MiniGameHelpDialogView : DialogViewBase
{
    /// <summary>Of a card that holds four of them, and what it needs around them.</summary>
    public const float Height = 1330;
    const float Rest = 270;

    public const float Gap = 14;

    /// <summary>From the middle of one button to that of the other.</summary>
    public const float ButtonsApart = 432;
    const float GameHeight = 230, LineHeight = 6;

    public required RectTransform Window { get; init; }
    public required ScrollBox List { get; init; }
    public required TextButton PlayButton { get; init; }
    public required TextButton CloseButton { get; init; }

    MiniGameHelpDialogModel model = null!;
    IAssetManager assets = null!;

    void Constructor(MiniGameHelpDialogModel model, IAssetManager assetManager) => (this.model, assets) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        PlayButton.Object.Active = model.IsBeforeGame;
        // The layout puts the close button in the middle and the play button 216 to the right.
        // Moving this one 216 to the left sets them 432 apart; without a play button it stays in
        // the middle.
        if (model.IsBeforeGame) ((RectTransform)CloseButton.Transform).AnchoredPosition -= new Vector2(ButtonsApart / 2, 0);
        PlayButton.OnClickAsObservable.Subscribe(_ => model.OnPlayButton()).AddTo(this);
        // Each game takes 230 + 6 + 2 * 14 = 264. One game makes 534 and four make 1326, just
        // below the limit; five would need 1590 and are held at 1330, so the list has to scroll.
        Window.Height = Math.Min(Height, Rest + model.Helps.Count * (GameHeight + LineHeight + 2 * Gap));
        Image[] pictures = [.. model.Helps.Select(_ => new Image { TakesTouches = false })];
        for (var i = 0; i < pictures.Length; i++)
        {
            // Declared inside the loop so that each callback fills its own picture, whatever the
            // order in which they finish loading.
            var picture = pictures[i];
            assets.Load<Sprite>(model.Helps[i].IconPath, loaded => picture.Sprite = loaded);
        }
        await assets.WaitAsync();
        for (var i = 0; i < pictures.Length; i++)
        {
            // Only between two games: three games get two lines.
            if (i > 0) List.Add(new SceneObject("Border", Place.Sized(800, LineHeight)) { new Skin(Sprites.DottedLine) { TakesTouches = false } });
            List.Add(Block(model.Helps[i], pictures[i]));
        }
    }

    static SceneObject Block(MiniGame.Help help, Image picture) => new(help.MiniGameName, Place.Sized(840, GameHeight))
    {
        Pictures.Rounded(Place.Left(115, 0, 210, 210), picture),
        new SceneObject("Name", Place.Fill(260, 16, 10, 150)) { new Label(help.MiniGameName, TextLook.Title(40) with { Horizontal = HorizontalAlignment.Left }) },
        new SceneObject("Text", Place.Fill(260, 84, 10, 10)) { new Label(help.Description, TextLook.Text(32) with { SmallestSize = 26, Vertical = VerticalAlignment.Top }) },
    };

    /// <summary>
    /// The back key counts as closing, so whoever waits for the result gets a no instead of waiting
    /// on.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.OnCloseButton();
}

sealed class MiniGameHelpDialogLayout : DialogLayout<MiniGameHelpDialog, MiniGameHelpDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        // Built at full height; PrepareAsync shortens the window once the number of games is
        // known.
        var frame = new DialogFrame(980, MiniGameHelpDialogView.Height, SceneText.MinigameHelpDialog.Title);
        var view = new MiniGameHelpDialogView
        {
            Window = (RectTransform)frame.Object.Transform, List = new(Place.Fill(60, 90, 60, 200), gap: MiniGameHelpDialogView.Gap),
            PlayButton = new(SceneText.MinigameHelpDialog.PlayButton, ButtonLook.Teal, Place.Bottom(MiniGameHelpDialogView.ButtonsApart / 2, 116, 400, 108)), CloseButton = TextButton.Close(Place.Bottom(0, 116, 400, 108)),
        };
        view.PlayButton.Object.Add(new EnterPress());
        frame.Object.Add([view.List.Object, view.PlayButton.Object, view.ClosedBy(view.CloseButton).Object]);
        frame.Guest = DinerCat.Latte;
        return (view, frame.Object);
    }
}
