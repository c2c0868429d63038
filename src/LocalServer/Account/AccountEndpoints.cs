/*
 * Answers the requests about accounts: creating a player, login, token renewal, the player's name
 * and the tutorial. AddTo binds each address to its handler and to the access it needs. The
 * handlers check the request first, then change the records of call.Player, and refuse bad input
 * by throwing.
 */
using Hidamari.LocalServer.Restaurant;
using Hidamari.Masters.Codes;

namespace Hidamari.LocalServer.Account;

sealed class AccountEndpoints(Database database, Credentials credentials, LocalServerOptions options) : IAnswers
{
    public void AddTo(GameApi api)
    {
        api.On(Endpoints.Version, _ => new ApiResponseBase(), Access.Anyone);
        api.On(Endpoints.SubmissionRedirect, _ => new ApiResponseBase(), Access.Anyone);
        api.On(Endpoints.CreateUser, CreateUser, Access.Anyone);
        api.On(Endpoints.Login, Login, Access.Login);
        api.On(Endpoints.RefreshToken, call => new RefreshTokenResponse { Token = credentials.Renew(call) }, Access.Renewal);
        api.On(Endpoints.UserSettings, ChangeSetting);
        api.On(Endpoints.TutorialUserSettings, ChangeSetting);
        api.On(Endpoints.TutorialStep, ReachTutorialStep);
        api.On(Endpoints.Movie, WatchMovie);
    }

    /// <summary>
    /// The player must exist before a session can start, and the token is issued for that player
    /// last. Unlike Login, this answer carries the token itself.
    /// </summary>
    UsersResponse CreateUser(Call call)
    {
        var player = NewPlayers.Create(database, PlayerIds.Draw(database, call.Random), call, options.StartAfterTutorial);
        credentials.StartSession(player, call.Now);
        call.Enter(player, tellEverything: true);
        return new UsersResponse { Token = credentials.IssueToken(player, call.Now) };
    }

    ApiResponseBase Login(Call call)
    {
        // Single throws unless exactly one row has this id.
        var createdAt = database.Read("SELECT created_at FROM players WHERE id = $1", row => row.GetInt64(0), call.Player.Id).Single();
        NewPlayers.PutClockRight(call.Player, createdAt, call.Now);
        // Voices are added only when the player has a store record.
        if (call.Player.Store.Only != null) NewPlayers.AddVoices(call.Player, call);
        credentials.StartSession(call.Player, call.Now);
        call.Enter(call.Player, tellEverything: true);
        return new ApiResponseBase();
    }

    static ApiResponseBase ChangeSetting(Call call)
    {
        var (kind, value) = call.Read<ExecuteUserSettingRequest>();
        // The name is the one setting that can be changed; any other kind is refused before the
        // value is looked at.
        if (kind != "name") throw new Refusal(StatusCode.USER_INVALID_UPDATE_KIND);
        if (!PlayerName.IsAllowed(value, call.Masters)) throw new Refusal(StatusCode.USER_INVALID_NAME);
        // Copies the user record with only the name replaced. It relies on the player already
        // having one.
        call.Player.User.Put(call.Player.User.Only! with { Name = value });
        return new ApiResponseBase();
    }

    static TutorialResponse ReachTutorialStep(Call call)
    {
        // Whether the movie was played is not the client's to say: it always sends "no".
        var step = call.Read<TutorialStepUpdateRequest>().Step;
        // Both ends are allowed: 0 and LastTutorialStep pass, -1 and LastTutorialStep + 1 don't.
        if (step is < 0 or > NewPlayers.LastTutorialStep) throw new BadRequest($"there is no step {step}");
        NewPlayers.ReachStep(call.Player, call, step);
        // Worked out after the step is reached, so it is based on what ReachStep has changed.
        return new TutorialResponse { LeaveMaxAt = new Diner(call).LeaveMaxAt };
    }

    static TutorialResponse WatchMovie(Call call)
    {
        var movie = call.Masters.TutorialMovieMasterTable.FindById(call.Id) ?? throw new BadRequest($"there is no movie {call.Id}");
        // The id comes from the movie, for example "movie-7" for movie 7, so watching it again
        // yields the same id and not a new one.
        call.Player.TutorialMovies.Put(new UserTutorialMovie { Id = $"movie-{movie.Id}", TutorialMovieId = movie.Id });
        // Only the beginner movie ends the tutorial; other movies are just noted as watched.
        if (movie.MovieType == (int)TutorialMovieType.BeginnerMovie) NewPlayers.FinishTutorial(call.Player, call);
        return new TutorialResponse { LeaveMaxAt = new Diner(call).LeaveMaxAt };
    }
}
