/*
 * Builds one tappable cell per day and hands back the stamps, which LoginBonusView keeps so that
 * its entrance clip can strike today's. LayOut first splits the days into rows, then walks each
 * row from its left edge, adding cells to the card in day order. Days before today are marked as
 * done here; today's stamp is left open for the clip.
 */
using Hidamari.Client.Domain.LoginBonuses;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.LoginBonuses;

/// <summary>Lays the days out in rows of four, or five of them as three and two. The last day is twice as wide where there is room.</summary>
static class LoginBonusCard
{
    const int MostInRow = 4;
    const float Width = 204, Height = 232, Gap = 16, TodaySize = 1.12f;

    /// <returns>The days in order.</returns>
    public static LoginBonusStampView[] LayOut(SceneObject card, LoginBonusData bonus, ItemIconPresenter[] rewards, Action onStrike, Action<ItemIconPresenter> onTap)
    {
        var inFirst = rewards.Length == 5 ? 3 : MostInRow;
        // With seven days, indices 4 to 6 give 1 + 0 / 4 up to 1 + 2 / 4, all row 1, so the rows
        // hold four and three.
        var rows = rewards.Index().GroupBy(day => day.Index < inFirst ? 0 : 1 + (day.Index - inFirst) / MostInRow).Select(row => row.ToArray()).ToArray();
        var stamps = new LoginBonusStampView[rewards.Length];
        SceneObject? today = null;
        for (var row = 0; row < rows.Length; row++)
        {
            // A doubled cell measures 2 * 204 + 16 = 424, two columns with the gap between, so
            // seven days end flush with the row of four.
            var widths = rows[row].Select(day => day.Index == rewards.Length - 1 && rows[row].Length < MostInRow ? 2 * Width + Gap : Width).ToArray();
            // Both start values are relative to the card's centre: x is the left edge of the row,
            // and y spreads the rows evenly around zero.
            var (x, y) = (-(widths.Sum() + Gap * (widths.Length - 1)) / 2, (row - (rows.Length - 1) / 2f) * (Height + Gap));
            foreach (var ((index, reward), width) in rows[row].Zip(widths))
            {
                var (isToday, isLast) = (index == bonus.ElapsedDay - 1, index == rewards.Length - 1);
                stamps[index] = new(index + 1, isToday || isLast, reward, onStrike);
                var cell = new SurfaceButton(isToday ? Sprites.RowReady : isLast ? Sprites.TileYellow : Sprites.RowPlain, Place.Center(x + width / 2, y, width, Height), () => onTap(reward)) { stamps[index] };
                card.Add(cell);
                if (isToday) today = cell.Object;
                if (index < bonus.ElapsedDay - 1) stamps[index].ShowDone();
                x += width + Gap;
            }
        }
        // Larger than the others and over them.
        if (today == null) return stamps;
        today.Transform.LocalScale = new(TodaySize, TodaySize, 1);
        today.SiblingIndex = rewards.Length - 1;
        return stamps;
    }
}
