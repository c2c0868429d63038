/*
 * Gathers what the catalogue needs into one DecorationListInfo. The deck comes from the server's
 * profile, while the decorations, the event decorations and the help id come from local factories.
 * The model sees only the interface.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Events;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Decorating.Listing;

/// <summary>Every decoration there is, and the player's best ones, which make up the deck.</summary>
/// <param name="EventDecorationIds">Decorations that help in some event.</param>
/// <param name="DeckDecorationIds">Decorations of the deck.</param>
public sealed record DecorationListInfo(
    IReadOnlyDictionary<int, Decoration> DecorationsAll, IReadOnlySet<int> EventDecorationIds, int DeckEffectValue, IReadOnlySet<int> DeckDecorationIds, int DecorationListHelpId);

public interface IDecorationListRepository
{
    Task<DecorationListInfo> GetDecorationListInfoAsync();
}

public sealed class DecorationListRepository(
    IRequestRunnerManager requestRunnerManager, AppDateTime dateTime, DecorationFactory decorationFactory, EventDecorationFactory eventDecorationFactory,
    GameSettingFactory gameSettingFactory) : IDecorationListRepository
{
    /// <summary>
    /// Without this setting the help id falls back to 0.
    /// </summary>
    const string HelpIdKey = "decoration_list_help_id";

    public async Task<DecorationListInfo> GetDecorationListInfoAsync()
    {
        // Only this step waits for the server; a failed request ends the whole call.
        var deck = (await requestRunnerManager.GetAsync<ProfileResponse>(Endpoints.Profile)).DecoDeck;
        // A player without a deck gets an effect of 0 and an empty set, so the model needs no null
        // checks. The sets also merge ids: a decoration that helps in two events appears once.
        return new(
            decorationFactory.GetDecorationsAll(dateTime.Now),
            eventDecorationFactory.GetUserEventDecorationAllEvent(dateTime.Now).Select(one => one.Decoration.DecorationId).ToHashSet(),
            deck?.EffectValue ?? 0, (deck?.DecorationIds ?? []).ToHashSet(), gameSettingFactory.GetInt(HelpIdKey, 0));
    }
}
