/*
 * Creates the cats of the restaurant at their homes and holds them by role, for the managers of
 * hall and kitchen to give them work. BeforeRun fills the roles and the list of all; until then
 * the roles are null and All is empty. OnTimeCycleChange then shows or hides everybody together.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Figures;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>The player's cats in their roles, and the cat who washes up. A role without a cat stays empty.</summary>
public sealed class RestaurantStaff(FloorPlan plan, MainCharacterFactory characters, IMainSceneRepository repository)
{
    readonly SceneObject root = new("Staff");
    /// <summary>
    /// Each cat with the place to which it returns when a day begins.
    /// </summary>
    readonly List<(MainCharacter Character, Mark Home)> all = [];

    public MainChefCharacter? Chef { get; private set; }
    public MainChefCharacter? Topping { get; private set; }
    public MainClerkCharacter? Clerk { get; private set; }
    public MainClerkCharacter? Cashier { get; private set; }
    public MainClerkCharacter? NoodleMaker { get; private set; }
    public MainCharacter? Washer { get; private set; }

    public MainCharacter[] All { get; private set; } = [];

    /// <summary>Once the cats are on the field.</summary>
    public void BeforeRun(SceneObject area, TimeCycle timeCycle)
    {
        // The plan must have both staff and service here.
        var (staff, service) = (plan.Staff!, plan.Service!);
        root.Active = timeCycle == TimeCycle.Day;
        root.Place(area);
        Clerk = Add(CharacterType.Clerk, (body, role) => new MainClerkCharacter(body, role), staff.Clerk.Home);
        Chef = Add(CharacterType.Kitchener, (body, role) => new MainChefCharacter(body, role), staff.Chef.Home);
        Topping = Add(CharacterType.Topping, (body, role) => new MainChefCharacter(body, role), staff.Topping.Home);
        Cashier = Add(CharacterType.Cashier, (body, role) => new MainClerkCharacter(body, role), service.Cashier.Clerk);
        NoodleMaker = Add(CharacterType.Noodle, (body, role) => new MainClerkCharacter(body, role), service.NoodleMachine.Table);
        var washer = repository.GetWasher();
        Washer = characters.CreateHelper(washer.PlayableCharacterId, washer.Name, root, staff.Washer.Wait);
        // The washer's view is switched by itself, here and at each change of the time, besides
        // the root.
        Washer.Body.View.Object.Active = root.Active;
        all.Add((Washer, staff.Washer.Wait));
        // A copy, taken only after the washer has joined; later additions to the list would not
        // show in it.
        All = [.. all.Select(one => one.Character)];
    }

    /// <summary>
    /// Without a cat for the role it returns null and lists nothing, so loops over the staff need
    /// no check.
    /// </summary>
    T? Add<T>(CharacterType role, Func<CharacterBody, CharacterType, T> make, Mark home) where T : StaffCharacter
    {
        var cat = characters.CreateStaff(role, make, root, home);
        if (cat != null) all.Add((cat, home));
        return cat;
    }

    /// <summary>By day everybody begins at home; by night the cats do as they like.</summary>
    public void OnTimeCycleChange(TimeCycle timeCycle)
    {
        var isDay = timeCycle == TimeCycle.Day;
        root.Active = isDay;
        foreach (var (character, home) in all)
        {
            // Everybody is told of both changes, but only the day sends them home; at nightfall
            // they are hidden where they stand.
            character.SetTimeCycle();
            if (isDay) character.Body.Agent.Warp(home);
        }
        if (Washer != null) Washer.Body.View.Object.Active = isDay;
    }
}
