/*
 * Builds figures in layers: a model with its view, a body that walks under the given root, and the
 * character that takes orders. Guests and helpers get a new model and view at each call, while
 * staff take the model that the field already has. No figure is remembered here, only the pictures
 * of carried things.
 */
using System.Numerics;
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Customers;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>Brings guests and staff onto the floor.</summary>
public sealed class MainCharacterFactory(
    CharacterBodyFactory bodies, FieldObjectModel fieldObjectModel, FieldObjectView fieldObjectView, IAssetManager assetManager)
{
    static readonly ContentSize size = new(2, 2, 2);

    readonly CarriedPictures carried = new();

    /// <summary>Queues what guests hold; cats have their own.</summary>
    public CarriedPictures Prepare()
    {
        carried.Load(assetManager);
        return carried;
    }

    public MainCharacter CreateCustomer(Customer customer, SceneObject root, Vector3 position) =>
        new(CreateBody(customer.CharacterId, customer.Name, root, position), CharacterType.Customer) { CustomerData = customer };

    /// <summary>Somebody who is none of the player's cats.</summary>
    public MainCharacter CreateHelper(int characterId, string name, SceneObject root, Mark home)
    {
        var helper = new MainCharacter(CreateBody(characterId, name, root, home.Position), CharacterType.Kitchener);
        // The body has only been placed so far; the warp also turns it to the mark's face.
        helper.Body.Agent.Warp(home);
        return helper;
    }

    CharacterBody CreateBody(int characterId, string name, SceneObject root, Vector3 position)
    {
        var model = new UnPlayableCharacterModel(characterId, name, size, assetManager);
        // Comes before the body, whose View counts on the model having its view.
        fieldObjectView.CreateUnPlayableCharacterView(model);
        return bodies.Create(model, root, position);
    }

    /// <summary>None while the player does not own the cat of that role.</summary>
    public T? CreateStaff<T>(CharacterType role, Func<CharacterBody, CharacterType, T> make, SceneObject root, Mark home) where T : StaffCharacter
    {
        // The role's number serves as the model's id, and a model without a view counts as none.
        if (fieldObjectModel.GetCharacterModel((int)role) is not { CharacterView: not null } model) return null;
        var cat = make(bodies.Create(model, root, home.Position), role);
        cat.Body.Agent.Warp(home);
        return cat;
    }
}
