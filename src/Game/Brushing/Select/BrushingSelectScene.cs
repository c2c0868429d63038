namespace Hidamari.Game.Brushing;

public sealed partial class BrushingSelectScene : SceneBase
{
    Select.BrushingSelectView view = null!;

    void Constructor(Select.BrushingSelectView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromNextAsync()
    {
        await base.FromNextAsync();
        view.Model.ReadBrushesAgain();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.OnClickBackButton();
        return Task.CompletedTask;
    }
}
