/*
 * Builds one row of the reward list in its constructor: the model's IsFirst decides background,
 * title size and crown, and the item icons are lined up at the right.
 */
using Hidamari.Engine.Text;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Rankings.Rewards;

/// <summary>Some ranks, and what each of them wins.</summary>
public sealed class EventRankingRewardView : Component, ICompound
{
    const float Height = 204, IconSize = 160, Pitch = 176;

    /// <param name="icons">Prepared, one for each item.</param>
    public EventRankingRewardView(EventRankingRewardModel model, IReadOnlyList<CompositeItemPresenter> icons)
    {
        var row = new SceneObject("Ranks", Place.Sized(984, Height))
        {
            this, new Skin(model.IsFirst ? Sprites.RowReady : Sprites.RowPlain),
            new SceneObject("Title", Place.Left(model.IsFirst ? 308 : 240, 0, model.IsFirst ? 244 : 400, 90))
            {
                new Label(model.Title, (model.IsFirst ? TextLook.Title(64, TextLook.Price) : TextLook.Title(46)) with { Horizontal = HorizontalAlignment.Left }),
            },
        };
        if (model.IsFirst) row.Add(new SceneObject("Crown", Place.Left(96, 2, 105, 75)) { Pictures.Of(Sprites.Crown) });
        foreach (var (i, icon) in icons.Index())
        {
            // Places are counted from the right edge. The last icon is at 24 + 80 = 104 and each
            // one before it 176 further left, so of three the first is at 104 + 2 * 176 = 456, and
            // the items keep their order from left to right.
            CompositeItemView view = new(Place.Right(24 + IconSize / 2 + (icons.Count - 1 - i) * Pitch, 0, IconSize, IconSize), new(new(), EnableNewIcon: false));
            row.Add(view);
            view.Initialize(icon);
        }
    }
}
