namespace Hidamari.Game.Costumes.List;

/// <summary>All clothes of the player's cats, owned or not.</summary>
public sealed class CostumeListScene : SceneBase
{
    CostumeListView view = null!;

    void Constructor(CostumeListView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnBackButton();
        return Task.CompletedTask;
    }
}
