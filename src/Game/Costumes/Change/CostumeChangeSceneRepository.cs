/*
 * Gives CostumeChangeSceneModel its data: costumes and cats from the factories, the change of
 * costume through a server request, and the dialog flag from local save data.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Costumes.Change;

public sealed class CostumeChangeSceneRepository(
    IRequestRunnerManager requestRunnerManager, CostumeFactory costumeFactory, CharacterFactory characterFactory, CostumeChangeLocalSaveData saveData)
{
    public bool IgnoreCostumeChangeConfirmDialog { get => saveData.GetIgnoreChangeDialog(); set => saveData.SaveIgnoreChangeDialog(value); }

    public Costume[] GetCharacterCostume(int playableCharacterId) => costumeFactory.GetUserCostumeByPlayableCharacterId(playableCharacterId);

    /// <param name="costumeId">0 leaves the cat in its everyday clothes.</param>
    /// <returns>The cat as it is dressed now.</returns>
    public async Task<PlayableCharacter> RequestCostumeChangeAsync(int costumeId, int playableCharacterId)
    {
        // The cat is built anew from its id, so this has to wait until the request is through. If
        // the request throws, no cat is returned and the model keeps the old one.
        await requestRunnerManager.PostAsync<ExecuteCostumeChangeRequest, ApiResponseBase>(Endpoints.ChangeCostume, new(costumeId, playableCharacterId));
        return characterFactory.CreateUserPlayableCharacter(playableCharacterId);
    }
}
