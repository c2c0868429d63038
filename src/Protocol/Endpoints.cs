/*
 * Catalogues the calls of the server, each as an HTTP method with a path. The fields are built
 * through Get or Post, which fix the method, and All then gathers them by reflection while the
 * class is being initialised. A path holding "{0}" has to go through Endpoint.For before it is
 * sent, since the implicit conversion to string leaves the mark in place. Some paths, such as
 * "/mission" and "/presents", serve both methods, so a call is identified by method and path
 * together, not by path alone.
 */
namespace Hidamari.Protocol;

/// <summary>Every call that the game server answers.</summary>
public static class Endpoints
{
    /// <summary>
    /// Has no leading slash, unlike the paths below, so plain concatenation to a host needs a
    /// separator. Being a string constant, it is also left out of All.
    /// </summary>
    public const string MaintenanceNoticePath = "maintenance/messages.json";

    /// <summary>Of a server that plays the providers of accounts too.</summary>
    public const string SignInPagePath = "/sign-in";

    // Start and account
    public static readonly Endpoint Version = Get("/version");
    public static readonly Endpoint SubmissionRedirect = Get("/submission-redirect");
    public static readonly Endpoint CreateUser = Post("/users");
    public static readonly Endpoint Login = Get("/login");
    public static readonly Endpoint RefreshToken = Post("/auth/refresh-token");
    public static readonly Endpoint DayBreak = Post("/day-break");
    public static readonly Endpoint DeleteUser = Post("/users/delete");
    public static readonly Endpoint UserSettings = Post("/users/me/settings");
    public static readonly Endpoint TutorialUserSettings = Post("/tutorial/users/me/settings");
    public static readonly Endpoint TutorialStep = Post("/tutorial");
    public static readonly Endpoint Movie = Post("/movie/{0}");

    // Restaurant
    public static readonly Endpoint GenerateGame = Post("/generate-game");
    /// <summary>
    /// For(7) turns this into "/events/7/generate-suddenly"; the id is formatted with the invariant
    /// culture, so no local digits or signs get in.
    /// </summary>
    public static readonly Endpoint GenerateEventSuddenly = Post("/events/{0}/generate-suddenly");
    public static readonly Endpoint SaveSuddenlyGood = Post("/save/suddenly-good");
    public static readonly Endpoint CheckRevenue = Post("/check-revenue");
    public static readonly Endpoint ReceiveRevenue = Post("/receive-revenue");
    public static readonly Endpoint ReceiveLeaveRevenue = Post("/receive-leave-revenue");
    public static readonly Endpoint FacilityLevel = Post("/facilities/{0}/level");
    public static readonly Endpoint EditDecorations = Post("/decorations");
    public static readonly Endpoint Profile = Get("/profile");

    // Cats
    public static readonly Endpoint BrushingRight = Get("/brushing/right");
    public static readonly Endpoint BrushingFinish = Post("/brushing/finish");
    public static readonly Endpoint Costume = Get("/costume");
    public static readonly Endpoint ChangeCostume = Post("/costume");

    // Games and gachas
    public static readonly Endpoint MiniGameResult = Post("/mini-game/result");
    public static readonly Endpoint EventMiniGameResult = Post("/events/{0}/mini-game/result");
    public static readonly Endpoint Gachas = Get("/gacha-groups/gachas");
    public static readonly Endpoint DrawGacha = Post("/gacha-groups/gachas/{0}");
    /// <summary>
    /// The pattern also fits "/gacha-groups/gachas", the path of Gachas, and both are GET. Whoever
    /// matches incoming paths against these patterns has to prefer the literal segment, or "gachas"
    /// would be taken for an id.
    /// </summary>
    public static readonly Endpoint GachaRates = Get("/gacha-groups/{0}");

    // Progress and events
    public static readonly Endpoint Missions = Get("/mission");
    public static readonly Endpoint ReceiveMissions = Post("/mission");
    public static readonly Endpoint LoginBonus = Post("/login-bonus");
    public static readonly Endpoint Phrase = Post("/phrase");
    public static readonly Endpoint Event = Get("/events/{0}");
    public static readonly Endpoint EventMissions = Get("/events/{0}/mission");
    public static readonly Endpoint ReceiveEventMissions = Post("/events/{0}/mission");
    public static readonly Endpoint ReceiveEventMissionPass = Post("/events/{0}/mission-pass");
    public static readonly Endpoint EventRanking = Get("/events/{0}/ranking");
    public static readonly Endpoint EventRankingTop = Get("/events/{0}/ranking/top");
    public static readonly Endpoint RankingTop = Get("/ranking/top");

    // Shop, presents, notices
    public static readonly Endpoint Shop = Post("/shop");
    public static readonly Endpoint AdvertViews = Post("/ad/views");
    public static readonly Endpoint Presents = Get("/presents");
    public static readonly Endpoint ReceivePresents = Post("/presents");
    public static readonly Endpoint PresentHistories = Get("/present-histories");
    public static readonly Endpoint Notices = Get("/notices");

    // Moving an account to another device
    public static readonly Endpoint TransferInfo = Get("/transfer/info");
    public static readonly Endpoint CreateTransferPassword = Post("/transfer");
    public static readonly Endpoint TransferWithPassword = Post("/transfer/exec");
    public static readonly Endpoint TransferNonce = Get("/transfer/nonce");
    public static readonly Endpoint LinkToGoogle = Post("/transfer/google");
    public static readonly Endpoint LinkToApple = Post("/transfer/apple");
    public static readonly Endpoint CheckGoogle = Post("/transfer/google/check");
    public static readonly Endpoint CheckApple = Post("/transfer/apple/check");
    public static readonly Endpoint TransferWithGoogle = Post("/transfer/google/exec");
    public static readonly Endpoint TransferWithApple = Post("/transfer/apple/exec");
    public static readonly Endpoint DeleteGoogleLink = Post("/transfer/google/delete");
    public static readonly Endpoint DeleteAppleLink = Post("/transfer/apple/delete");

    /// <summary>
    /// Picks the public fields whose type is exactly Endpoint, so the string constants above drop
    /// out. Static initialisers run from top to bottom, so this must stay below the endpoint
    /// fields: one declared after it would still be unset here and enter the list as null. A new
    /// public field above it is included with no further step. Reflection promises no order of
    /// fields, so nothing should depend on positions in the list.
    /// </summary>
    public static IReadOnlyList<Endpoint> All { get; } =
    [
        .. typeof(Endpoints).GetFields().Where(field => field.FieldType == typeof(Endpoint)).Select(field => (Endpoint)field.GetValue(null)!),
    ];

    /// <summary>
    /// Needs no static state, which is why the field initialisers can call it before the class is
    /// fully initialised.
    /// </summary>
    static Endpoint Get(string path) => new(ApiRequestMethod.Get, path);

    /// <summary>
    /// Same as Get but for POST; choosing the wrong one of the two changes the identity of the
    /// endpoint, since the record compares method and path.
    /// </summary>
    static Endpoint Post(string path) => new(ApiRequestMethod.Post, path);
}
