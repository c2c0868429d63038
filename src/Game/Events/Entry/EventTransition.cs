/*
 * Leads from a button to the event that started last: the view shows the button if there is a
 * displayable event when it is prepared, and the model looks for the event again at each tap.
 */
using Hidamari.Client.Domain.Events;
using Hidamari.Game.Events.Main;

namespace Hidamari.Game.Events.Entry;

/// <summary>The way from the restaurant to the latest event.</summary>
public sealed class EventTransitionModel(ISceneController sceneController, IDialogManager dialogManager, EventFactory eventFactory, AppDateTime dateTime)
{
    Event[] Displayable => eventFactory.GetDisplayableEventAll(dateTime.Now);

    public bool HasDisplayableEvent => Displayable.Length > 0;

    public void OnTransitionButton()
    {
        // Of events that began on the 1st and the 10th, the latter is opened. The list may have
        // emptied since the button was shown, hence the message.
        if (Displayable.OrderByDescending(e => e.StartAt).FirstOrDefault() is { } latest)
            sceneController.GoNext(SceneHistoryBehaviour.Clear, new EventMainScene.Input { EventId = latest.EventId });
        else dialogManager.TellAsync(SceneText.Common.Error, SceneText.EventCommon.ErrorNoOpeningEvent).Forget();
    }
}

/// <summary>Whether the button is there is decided once, when the screen prepares.</summary>
public sealed class EventTransitionView
{
    EventTransitionModel? model;

    /// <summary>
    /// The action reads the field at the tap, so before Prepare a tap does nothing.
    /// </summary>
    public EventTransitionView(RectTransform place) =>
        TransitionButton = new RingButton(SceneText.Notice.Event, Sprites.RingCoral, Sprites.Stall, place, () => model?.OnTransitionButton());

    public RingButton TransitionButton { get; }

    public void Prepare(EventTransitionModel model)
    {
        this.model = model;
        TransitionButton.Object.Active = model.HasDisplayableEvent;
    }
}
