using System.Numerics;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>Lets figures walk the floor.</summary>
public sealed class CharacterBodyFactory(NavCrowd crowd, GridController grid, IMainNavMeshAgentRepository mainNavMeshAgentRepository)
{
    /// <summary>Units a second at which no paw slides, and how much room a cat takes.</summary>
    const float WalkingSpeed = 5.5f, Radius = 1, Height = 1;

    readonly float runSpeed = mainNavMeshAgentRepository.RunSpeed;

    /// <param name="model">Already shown on the field.</param>
    /// <param name="root">While it is switched off the figure stands still and nobody minds it.</param>
    public CharacterBody Create(CharacterModel model, SceneObject root, Vector3 position)
    {
        var walker = new NavAgent { Crowd = crowd, Speed = WalkingSpeed, Radius = Radius, Height = Height, Avoidance = NavAvoidance.Low };
        var place = new SceneObject(model.GetName) { walker };
        place.Transform.LocalPosition = position;
        place.Place(root);
        return new(model, new(walker, runSpeed), new(model, walker), grid);
    }
}

/// <summary>A figure that walks: its way, its movements, and its picture that follows.</summary>
public sealed class CharacterBody(CharacterModel model, MainCharacterNavMeshAgent agent, MainCharacterRigController rig, GridController grid)
{
    public CharacterModel Model => model;
    public CharacterView View => model.CharacterView!;
    public MainCharacterNavMeshAgent Agent => agent;
    public MainCharacterRigController Rig => rig;
    public MainCharacterOffMeshLinkSupporter Links { get; } = new(model, agent, rig);

    /// <summary>Gone by itself, or with the whole screen: nobody may wait for it any more, or all of that screen would stay in memory.</summary>
    public bool IsDestroyed => isDestroyed || agent.Agent.IsDestroyed;
    bool isDestroyed;

    /// <param name="isLifted">Guests are always drawn as on the ground, wherever they sit.</param>
    public void OnUpdate(bool isLifted)
    {
        PositionUpdate(isLifted);
        agent.OnUpdate();
        rig.Follow();
        Links.OnUpdate();
    }

    /// <summary>Puts the picture where the figure is.</summary>
    public void PositionUpdate(bool isLifted)
    {
        var at = agent.Position + Links.PositionOffset;
        // The depth of the picture belongs to the order of drawing.
        View.Transform.Position = at with { Z = View.Transform.Position.Z };
        var cell = grid.World2Cell(at);
        View.SetMassPosition(cell with { Z = isLifted ? -cell.Z : 0 });
    }

    public void SetActive(bool isActive)
    {
        agent.Agent.Object.Active = isActive;
        View.Object.Active = isActive;
    }

    /// <summary>With its picture.</summary>
    public void Destroy()
    {
        isDestroyed = true;
        Links.Dispose();
        agent.Agent.Object.Destroy();
        View.Object.Destroy();
    }
}
