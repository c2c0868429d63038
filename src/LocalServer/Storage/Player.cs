/*
 * Gathers the record sets of one player, each bound to the same database and player id. Request
 * code reads and changes records through these sets, and Tell then collects from them what the
 * client has to hear. The sets down to User appear in Tell, while those after it stay on the
 * server. Session is the one value here that lives outside the sets, and Tell writes it into the
 * user that goes out.
 */
using Hidamari.LocalServer.Account;
using Hidamari.LocalServer.Events;
using Hidamari.LocalServer.Gachas;
using Hidamari.LocalServer.Items;
using Hidamari.LocalServer.MiniGames;
using Hidamari.LocalServer.Phrases;
using Hidamari.LocalServer.Restaurant;

namespace Hidamari.LocalServer.Storage;

/// <summary>Everything that is kept about one player. Nothing in here reaches another player's records.</summary>
sealed class Player(Database database, string id)
{
    public string Id => id;

    /// <summary>The session of this request. The client is told it; what is kept of it is a hash.</summary>
    public string Session { get; set; } = "";

    /// <summary>
    /// A set is given only the database and the player's id, so its record type is what tells it
    /// from the others. The database steps name kinds such as UserCostume, OnceADay and WeekBest
    /// just like these types, so renaming a type can part it from its stored rows. A new set for
    /// the client needs a line in Tell too.
    /// </summary>
    public RecordSet<UserCharacter> Characters { get; } = new(database, id);
    public RecordSet<UserCurrency> Currencies { get; } = new(database, id);
    public RecordSet<UserDecoration> Decorations { get; } = new(database, id);
    public RecordSet<UserFacility> Facilities { get; } = new(database, id);
    /// <summary>
    /// Tell takes the single record of this set, as it does for Brushing, Tutorial and User. A
    /// second record in one of them would make Single throw while the response is built.
    /// </summary>
    public RecordSet<UserStore> Store { get; } = new(database, id);
    public RecordSet<UserBrushing> Brushing { get; } = new(database, id);
    public RecordSet<UserLoginBonus> LoginBonuses { get; } = new(database, id);
    public RecordSet<UserRoom> Rooms { get; } = new(database, id);
    public RecordSet<UserTutorial> Tutorial { get; } = new(database, id);
    public RecordSet<UserTutorialMovie> TutorialMovies { get; } = new(database, id);
    public RecordSet<UserMiniGame> MiniGames { get; } = new(database, id);
    public RecordSet<UserTicket> Tickets { get; } = new(database, id);
    public RecordSet<UserBrush> Brushes { get; } = new(database, id);
    public RecordSet<UserPouch> Pouches { get; } = new(database, id);
    public RecordSet<UserEventPoint> EventPoints { get; } = new(database, id);
    public RecordSet<UserEventMissionPass> MissionPasses { get; } = new(database, id);
    public RecordSet<UserEventMissionPassLevel> MissionPassLevels { get; } = new(database, id);
    public RecordSet<UserComic> Comics { get; } = new(database, id);
    public RecordSet<UserIllustration> Illustrations { get; } = new(database, id);
    public RecordSet<UserVoice> Voices { get; } = new(database, id);
    public RecordSet<UserCostume> Costumes { get; } = new(database, id);
    public RecordSet<UserMission> Missions { get; } = new(database, id);
    public RecordSet<UserGachaGroup> GachaGroups { get; } = new(database, id);
    /// <summary>
    /// The ids contain the beginning of the offer's run, so an offer that returns starts with a new
    /// record. Purchases builds these ids and turns away those of past runs.
    /// </summary>
    public RecordSet<UserShopItemGroup> ShopItemGroups { get; } = new(database, id);
    public RecordSet<UserOvalCoin> OvalCoins { get; } = new(database, id);
    /// <summary>
    /// Tell sends a copy with the SessionId replaced by Session, whatever the stored record holds
    /// there.
    /// </summary>
    public RecordSet<User> User { get; } = new(database, id);

    // Only the server knows these.
    public RecordSet<AccessRecord> Access { get; } = new(database, id);
    public RecordSet<AdvertView> AdvertViews { get; } = new(database, id);
    /// <summary>
    /// Belongs together with Ledger: FirstOpening.Repeat clears the days and resets the ledger in
    /// one go, because both count from the first opening.
    /// </summary>
    public RecordSet<BusinessDay> Days { get; } = new(database, id);
    public RecordSet<CoinsEarned> CoinsEarned { get; } = new(database, id);
    public RecordSet<EventScore> EventScores { get; } = new(database, id);
    /// <summary>
    /// One record for each event and date: event 7 on date 100 has the id 7/100.
    /// </summary>
    public RecordSet<EventSigns> EventSigns { get; } = new(database, id);
    public RecordSet<GachaDraws> GachaDraws { get; } = new(database, id);
    public RecordSet<GachaPointEnd> GachaPointEnds { get; } = new(database, id);
    /// <summary>
    /// Holds one record, as the id is fixed. From a first unpaid day 5 with 7 paid later, paying 5
    /// leaves 6 and 7 as they are due and paid; paying 6 then moves the first unpaid day to 8 and
    /// empties the list.
    /// </summary>
    public RecordSet<Ledger> Ledger { get; } = new(database, id);
    /// <summary>
    /// Asking for today's record of one kind turns away the records of other dates for all kinds. A
    /// record that is newly made there is not yet stored; the caller has to put it.
    /// </summary>
    public RecordSet<OnceADay> OnceADay { get; } = new(database, id);
    public RecordSet<UsedWord> UsedWords { get; } = new(database, id);
    public RecordSet<Present> Presents { get; } = new(database, id);
    public RecordSet<ReceivedPresent> ReceivedPresents { get; } = new(database, id);
    /// <summary>
    /// Ids join game and week, the week being the day number divided by 7, so a game keeps one best
    /// score for each week.
    /// </summary>
    public RecordSet<WeekBest> WeekBests { get; } = new(database, id);

    /// <summary>What the client is told: what this request changed, or everything after a login.</summary>
    public ApiUserData Tell(bool everything) => new()
    {
        UserCharacters = Characters.Collect(everything),
        UserCurrency = Currencies.Collect(everything),
        UserDecorations = Decorations.Collect(everything),
        UserFacilities = Facilities.Collect(everything),
        UserStore = Store.Collect(everything)?.Single(),
        UserBrushing = Brushing.Collect(everything)?.Single(),
        UserLoginBonuses = LoginBonuses.Collect(everything),
        UserRooms = Rooms.Collect(everything),
        UserTutorial = Tutorial.Collect(everything)?.Single(),
        UserTutorialMovie = TutorialMovies.Collect(everything),
        UserMiniGames = MiniGames.Collect(everything),
        UserTicket = Tickets.Collect(everything),
        UserBrush = Brushes.Collect(everything),
        UserPouch = Pouches.Collect(everything),
        UserEventPoint = EventPoints.Collect(everything),
        UserEventMissionPass = MissionPasses.Collect(everything),
        UserEventMissionPassLevel = MissionPassLevels.Collect(everything),
        UserComic = Comics.Collect(everything),
        UserIllustration = Illustrations.Collect(everything),
        UserVoice = Voices.Collect(everything),
        UserCostumes = Costumes.Collect(everything),
        UserMissions = Missions.Collect(everything),
        UserGachaGroups = GachaGroups.Collect(everything),
        UserShopItemGroups = ShopItemGroups.Collect(everything),
        userOvalCoins = OvalCoins.Collect(everything),
        User = User.Collect(everything)?.Single() is { } user ? user with { SessionId = Session } : null,
    };
}
