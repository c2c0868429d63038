/*
 * Builds the body of the dialog that asks before a draw and returns the player's choice. The
 * layout at the end makes the frame and hands it to the view; PrepareAsync then fills it from the
 * model's input and waits for the machine's picture. Fill stacks the parts from top to bottom with
 * one running height and sizes the paper by it. Each button, like the back key, ends in the
 * model's Choose, whose result GachaDrawing acts upon.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Ui.Texts;

namespace Hidamari.Game.Gachas.Drawing;

public sealed class GachaDrawDialogView : DialogViewBase
{
    /// <summary>
    /// Fill measures the box by PurseHeight and Purses places its rows by it, so both must use the
    /// same number. Two purses need 2 * 116 + 24 = 256: two rows with 12 free above and below.
    /// </summary>
    const float PurseHeight = 116, BoxWidth = 808;

    public required DialogFrame Frame { get; init; }

    GachaDrawDialogModel model = null!;
    IAssetManager assets = null!;

    void Constructor(GachaDrawDialogModel model, IAssetManager assets) => (this.model, this.assets) = (model, assets);

    public override async Task PrepareAsync()
    {
        // The text goes in first and doesn't depend on the picture. Without a ribbon the title
        // given to the frame stays.
        Fill(model.Input);
        assets.Load<Sprite>(AssetPath.Gacha.GetBannersImagePath(model.Input.Machine.BackgroundData.BannerLogoPath), ShowMachine);
        await assets.WaitAsync();
    }

    /// <summary>By the ribbon that hangs over it, small enough for the capsules beside it.</summary>
    void ShowMachine(Sprite? ribbon)
    {
        if (ribbon != null) Frame.ReplaceTitle(new("Machine", Place.Center(0, -4, 592, 109)) { new Image(ribbon) { TakesTouches = false } });
    }

    /// <summary>
    /// GachaDrawing has no case for Cancel, so its switch falls through and nothing is drawn or
    /// paid.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.Choose(GachaSelectResult.Cancel);

    /// <summary>One below the other; the paper becomes as high as they need.</summary>
    void Fill(GachaDrawDialog.Input input)
    {
        Frame.Add(new SceneObject("Question", Place.Top(0, 150, 820, 80)) { new Label(input.Question, TextLook.Title(44)) });
        // The lower edge of what is placed so far. Place.Top takes the middle of a part, so the
        // question at 150 with a height of 80 ends at 190.
        var y = 190f;
        if (input.Period is { } period)
        {
            Frame.Add(Period(period.Start, period.End));
            y = 276;
        }
        if (input.Purses.Count > 0)
        {
            var height = input.Purses.Count * PurseHeight + 24;
            Frame.Add(Purses(input.Purses, Place.Top(0, y + height / 2, BoxWidth, height)));
            y += height;
        }
        if (input.Guide is { } guide)
        {
            Frame.Add(new SceneObject("Guide", Place.Top(0, y + 49, BoxWidth, 44)) { new Label(guide, TextLook.Title(27, TextLook.SoftInk)) });
            y += 57;
        }
        // OfType drops the missing ones, so with no Draw the other way moves up into its place.
        foreach (var button in new[] { input.Draw, input.OtherWay }.OfType<DrawButton>())
        {
            Frame.Add(Button(button, Place.Top(0, y + 110, 648, 124)));
            // A button ends at y + 110 + 62, which is y + 172. One with a note counts only 152, so
            // whatever follows comes 20 nearer. A period, one purse and one plain button give 276
            // + 140 + 172 = 588, and a paper 686 high.
            y += button.Note == null ? 172 : 152;
        }
        ((RectTransform)Frame.Transform).Height = y + 98;
    }

    static SceneObject Period(DateTime start, DateTime? end)
    {
        // Must have its text before the row is built, because the width of "Dates" is read from it
        // there.
        var text = new Label("", TextLook.Title(32, TextLook.SoftInk));
        if (end == null) text.Text = SceneText.Time.PeriodIndefinite.ToText();
        else new TimePeriodText(text, DateTimeFormatType.MonthDayHourMinute).SetStartAndEnd(start, end);
        return new("Period", Place.Top(0, 220, 820, 50))
        {
            new Row { Gap = 16, Align = new(.5f, .5f), KeepSizes = true },
            new Tag(SceneText.GachaDialog.GachaEventPeriod, Sprites.TagRule, Place.Sized(0, 44)),
            new SceneObject("Dates", Place.Sized(text.Layout.PreferredWidth, 44)) { text },
        };
    }

    static SceneObject Purses(IReadOnlyList<PurseLine> purses, RectTransform place)
    {
        var box = new SceneObject("Purses", place) { new Skin(Sprites.RowPlain) };
        foreach (var (i, purse) in purses.Index())
        {
            var y = 12 + (i + .5f) * PurseHeight;
            if (i > 0) box.Add(new SceneObject("Line", Place.Top(0, y - PurseHeight / 2, 740, 6)) { Pictures.Of(Sprites.DottedLine) });
            box.Add(ChangeRow.Build(Place.TopBar(PurseHeight, y - PurseHeight / 2), World.Current.Content.Sprite(purse.Picture), purse.Name, purse.Before.ToStringWithComma(),
                BalanceText.Of(purse.After), BalanceText.ColorOf(purse.After)));
        }
        return box;
    }

    TextButton Button(DrawButton draw, RectTransform place)
    {
        var button = new TextButton(draw.Caption, draw.Look, place, () => model.Choose(draw.Choice)) { Icon = draw.Picture, IsEnable = draw.IsEnable, Name = draw.Choice.ToString() };
        if (draw.Note != null) button.Add(new Tag(draw.Note, Sprites.TagMustard, Place.TopRight(90, 0, 0, 44)));
        return button;
    }
}

sealed class GachaDrawDialogLayout : DialogLayout<GachaDrawDialog, GachaDrawDialogModel>
{
    protected override (DialogViewBase, SceneObject) Build()
    {
        var frame = new DialogFrame(928, 858, SceneText.GachaDialog.ConsumeConfirmDialogTitle) { Guest = DinerCat.Sora };
        // A radius of 62 puts the capsule at 8 - 62 = -54, so a larger one is set higher and still
        // overlaps the edge.
        frame.Add(Capsule(PropSprites.Capsule(3), 110, 62));
        frame.Add(Capsule(PropSprites.CapsuleCoral, 802, 50));
        var view = new GachaDrawDialogView { Frame = frame };
        frame.Add(view.ClosedBy(RoundButton.Close(28, 16)));
        return (view, frame.Object);
    }

    /// <summary>Lies on the upper edge of the paper.</summary>
    static SceneObject Capsule(string sprite, float x, float radius) => new("Capsule", Place.TopLeft(x, 8 - radius, 0, 0)) { Standing.At(sprite, 0, 0, radius / PropSprites.CapsuleRadius) };
}
