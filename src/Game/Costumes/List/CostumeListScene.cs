namespace Hidamari.Game.Costumes.List;

/// <summary>All clothes of the player's cats, owned or not.</summary>
public sealed class CostumeListScene : SceneBase<CostumeListView>
{
    protected override void OnBackKey() => View.Model.OnBackButton();
}
