/*
 * Shows the countdown to the next free brushing and the other ways to brush today. PrepareAsync
 * loads the cat's face and rig, fills the three offers from the model, and lets Arrange stack the
 * visible ones and fit the paper to them. A click on an offer closes the dialog with its consume
 * type, and the back key closes it with None.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Game.Items.Friendships;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Brushing.Limit;

public sealed class BrushingLimitConfirmDialogView : DialogViewBase
{
    /// <summary>Of the paper: the countdown alone, with the cat's friendship, and each further way to brush.</summary>
    const float SmallHeight = 400, FullHeight = 604, RowHeight = 196;

    public required RectTransform Frame { get; init; }

    /// <summary>Sleeps on the upper edge.</summary>
    public required SceneObject Sleeper { get; init; }
    public required Label NextTimeNum { get; init; }
    public required SceneObject FriendshipRoot { get; init; }
    public required CharacterIconView CharacterIconView { get; init; }
    public required FriendshipLvGaugeView FriendshipLvGaugeView { get; init; }
    public required BrushingOffer Ticket { get; init; }
    public required BrushingOffer Subscription { get; init; }
    public required BrushingOffer Extra { get; init; }

    BrushingLimitConfirmDialogModel model = null!;
    IAssetManager assetManager = null!;

    void Constructor(BrushingLimitConfirmDialogModel model, IAssetManager assetManager) => (this.model, this.assetManager) = (model, assetManager);

    public override async Task PrepareAsync()
    {
        var face = new CharacterIconPresenter(new(model.Cat.FaceId, model.Cat.Color), assetManager);
        face.Prepare();
        assetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(model.Cat.DefaultCostume.ItemId), LayToSleep);
        // The face is shown only after this wait, when its pictures have had time to load.
        await assetManager.WaitAsync();
        CharacterIconView.Initialize(face);
        FriendshipLvGaugeView.Initialize(new(model.Friendship));
        // The second number is what remains after using one. Without tickets it would be -1, but
        // then Show hides the row.
        Ticket.Show(model.IsAvailableTicket, $"{model.TicketNum}", $"{model.TicketNum - 1}");
        Subscription.Show(model.IsAvailableSubscribe, SceneText.Brushing.PointRatio.ToText(1, 1));
        Extra.Show(model.IsAvailableAd, model.IsAvailableAd ? SceneText.Common.Free.ToText()
            : SceneText.Brushing.PointRatio.ToText(model.RemainAdCount, model.MaxAdCount));
        // Has to follow the three Show calls, because it reads the availability and the active
        // state that they set.
        Arrange();
        Bind(Ticket, ConsumeType.Ticket);
        Bind(Subscription, ConsumeType.Subscription);
        Bind(Extra, ConsumeType.Ad);
    }

    /// <summary>
    /// Only clicks that carry true get through, so an offer that is shown but used up cannot be
    /// chosen.
    /// </summary>
    void Bind(BrushingOffer offer, ConsumeType consumeType) =>
        offer.Button.OnClickAsObservable.Where(isEnable => isEnable).Subscribe(_ => model.Close(consumeType)).AddTo(this);

    /// <summary>What costs nothing comes first. A way that is used up for today still tells so, as long as there is another one.</summary>
    void Arrange()
    {
        BrushingOffer[] rows = [Extra, Subscription, Ticket];
        var isAnyLeft = rows.Any(row => row.IsAvailable);
        FriendshipRoot.Active = isAnyLeft;
        // Show has hidden this row if it is used up. It comes back here while another way is left,
        // and goes with the rest when none is.
        Extra.Object.Active = isAnyLeft;
        var height = isAnyLeft ? FullHeight : SmallHeight;
        // The sort is stable, so available rows keep the order above and a used up Extra goes to
        // the end. With a ticket and no Extra left, the ticket lies at -648 and Extra at -844, and
        // the height grows from 604 over 800 to 996.
        foreach (var row in rows.Where(row => row.Object.Active).OrderByDescending(row => row.IsAvailable))
        {
            ((RectTransform)row.Transform).AnchoredPosition = new(0, -height + (FullHeight - 648));
            height += RowHeight;
        }
        Frame.Height = height;
    }

    void LayToSleep(MainRigTemplate? template)
    {
        // A copy is put to sleep, so pose and animation do not touch the loaded template.
        var cat = template!.Object.CopyInto(Sleeper).Get<MainRigTemplate>()!;
        cat.IsBare = true;
        cat.Initialize(RigType.UI);
        cat.Show(FieldConstant.Direction.SW);
        cat.SetAnimation("sleep", isLoop: true);
    }

    /// <summary>
    /// Worked out anew at each update, so it stays at zero if midnight passes while the dialog is
    /// open.
    /// </summary>
    protected override void OnUpdate() => NextTimeNum.Text = model.RightsUpdateLeftTime.Format(TimeSpanFormatType.HourMinuteSecond);

    protected override void OnAndroidBackKeyCore() => model.Close(ConsumeType.None);
}
