/*
 * Couples one event decoration with the shared decoration icon: the model wraps the decoration in
 * that icon's model, and the presenter builds the matching icon presenter and loads the pictures.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Events.Decorations;

/// <summary>A tap tells more about the decoration.</summary>
public sealed class EventDecorationItemIconModel(EventDecoration eventDecoration, IDialogManager dialogManager)
{
    public EventDecoration EventDecoration => eventDecoration;
    public DecorationItemIconModel DecorationItemIconModel { get; } = new(eventDecoration.Decoration, dialogManager);
}

public sealed class EventDecorationItemIconPresenter(EventDecorationItemIconModel model, IAssetManager assetManager)
{
    public EventDecoration EventDecoration => model.EventDecoration;
    public DecorationItemIconPresenter DecorationItemIconPresenter { get; } = new(model.DecorationItemIconModel, assetManager);
    public Sprite? RankingPointIconSprite { get; private set; }

    public void Prepare()
    {
        DecorationItemIconPresenter.Prepare();
        // The sprite is set by a callback and stays null until then, so a view that copies it must
        // be filled after the asset manager has been waited for.
        assetManager.LoadPicture(AssetPath.Event.GetRankingPointIconPath(EventDecoration.EventId), sprite => RankingPointIconSprite = sprite);
    }
}
