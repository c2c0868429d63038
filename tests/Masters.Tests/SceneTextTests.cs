/*
 * Looks up screen texts by key and fills in their placeholders, without an exception when a key is
 * unknown or a placeholder has no argument.
 */
namespace Hidamari.Masters.Tests;

public class SceneTextTests
{
    [Fact]
    public void A_fixed_text_is_filled_in_and_never_ends_a_screen()
    {
        // Must run before SetMasterData, which fills a container that is shared through Instance.
        Assert.Equal(("", false), (SceneText.Common.OkButton.ToText(3), SceneText.Common.OkButton.HaveValue()));

        MasterContainer.Instance.SetMasterData(new(new DatabaseBuilder().Append(
        [
            new SceneTextMaster { Key = "common@ok_button", Value = "{0}/{1}" }, new SceneTextMaster { Key = "gacha@rarity_0_star", Value = "{{{0}}}" },
            new SceneTextMaster { Key = "gacha_dialog@title", Value = "{3}" },
        ]).Build()));

        Assert.Equal("{0}/{1}", SceneText.Common.OkButton.ToText());
        Assert.Equal("3/10", SceneText.Common.OkButton.ToText(3, 10));
        Assert.Equal("{5}", SceneText.Gacha.Rarity_0Star.ToText(5));
        // With one argument {3} can't be filled, so the text comes back unformatted.
        Assert.Equal("{3}", new SceneTextId("gacha_dialog@title").ToText(1));
        Assert.Equal("common@Ok_button", new SceneTextId("common@Ok_button").ToText());
        Assert.False(new SceneTextId("common@Ok_button").HaveValue());
    }
}
