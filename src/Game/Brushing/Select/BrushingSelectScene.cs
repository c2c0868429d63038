/*
 * Reads the brush stock again on return from a later scene and treats the back key like a back
 * click.
 */
namespace Hidamari.Game.Brushing;

public sealed partial class BrushingSelectScene : SceneBase<Select.BrushingSelectView>
{
    public override async Task FromNextAsync()
    {
        await base.FromNextAsync();
        View.Model.ReadBrushesAgain();
    }

    protected override void OnBackKey() => View.Model.OnClickBackButton();
}
