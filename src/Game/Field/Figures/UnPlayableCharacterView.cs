using System.Numerics;
using Hidamari.Client.Presentation.Rigs;

namespace Hidamari.Game.Field.Figures;

/// <summary>A guest, or the cat who washes up.</summary>
public sealed class UnPlayableCharacterView : CharacterView
{
    /// <summary>Out of sight until somebody leads it in.</summary>
    static readonly Vector3 waitingPlace = new(20, 20, 0);

    MainRigTemplate? mainRig;

    public override MainRigTemplate CurrentMainRig => mainRig ?? throw new InvalidOperationException($"{Name} is not initialised.");

    public void Initialize(CharacterModel model, GridController grid, ContentDrawOrder drawOrder, MainRigTemplate rigTemplate)
    {
        InitializeCore(model, grid, drawOrder);
        mainRig = AddRig(rigTemplate);
        mainRig.Show(model.Direction);
        Transform.Position = waitingPlace;
        Register();
    }
}
