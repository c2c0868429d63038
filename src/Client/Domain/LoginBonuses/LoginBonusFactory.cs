/*
 * Builds login bonuses with all their days and rewards from the master data. A received sheet id
 * leads to a row, whose bonus and day go to CreateLoginBonusData; that gathers the days of the
 * bonus and has CreateLoginBonusSheet build each one, with ItemFactory making the rewards. Both
 * read the rows through FindSheets, whose order by id decides which row speaks for a day and how
 * its rewards are lined up.
 */
using Hidamari.Client.Domain.Items;
using Hidamari.Masters.Codes;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.LoginBonuses;

public sealed class LoginBonusFactory(MasterContainer masterContainer, ItemFactory itemFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public int[] GetActiveLoginBonusIds(DateTime now) =>
        [.. Masters.LoginBonusMasterTable.All.Where(row => Period.Read(row.StartAt, row.EndAt).Contains(now)).Select(row => row.Id)];

    /// <summary>The server counts the days and names the sheet of each day reached.</summary>
    public LoginBonusData[] CreateLoginBonusData(IEnumerable<ReceivedLoginBonus> receivedLoginBonuses) => [.. receivedLoginBonuses
        .CreateEach(received => Masters.LoginBonusSheetMasterTable.FindById(received.SheetId).Found(received.SheetId))
        .CreateEach(sheet => CreateLoginBonusData(sheet.LoginBonusId, sheet.Day))];

    /// <summary>
    /// The day is stored as given and must be one that the bonus has rows for, or reading
    /// TodaySheet throws. A missing bonus, title or voice throws too; when the call comes from the
    /// list of received bonuses, that bonus is then left out.
    /// </summary>
    public LoginBonusData CreateLoginBonusData(int loginBonusId, int day)
    {
        var row = Masters.LoginBonusMasterTable.FindById(loginBonusId).Found(loginBonusId);
        var period = Period.Read(row.StartAt, row.EndAt);
        // Rows for days 2, 1, 1 become 1, 2. Without Distinct the dictionary below would refuse
        // the repeated day, and it keeps the order in which the days are added.
        var days = FindSheets(loginBonusId).Select(sheet => (int)sheet.Day).Distinct().Order();
        return new()
        {
            LoginBonusId = row.Id,
            LoginBonusName = Masters.PresentTextMasterTable.FindById(row.PresentTextId).Found(row.PresentTextId).TitleText,
            CharacterPositionType = (LoginBonusCharacterPositionType)row.ViewableCharacterPos,
            LogoId = row.LogoId,
            IsDisplayableDate = row.IsDisplayableDate,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
            ElapsedDay = day,
            SheetsAll = new OrderedDictionary<int, LoginBonusSheet>(days.Select(number => KeyValuePair.Create(number, CreateLoginBonusSheet(loginBonusId, number)))),
        };
    }

    /// <summary>A day with several rewards has a row for each; the first also tells the rest.</summary>
    public LoginBonusSheet CreateLoginBonusSheet(int loginBonusId, int day)
    {
        // A day without rows gives an empty array, and rows[0] on the next line then throws.
        var rows = FindSheets(loginBonusId).Where(row => row.Day == day).ToArray();
        var voice = Masters.LoginBonusSheetVoiceMasterTable.FindById(rows[0].LoginBonusSheetVoiceId).Found(rows[0].LoginBonusSheetVoiceId);
        return new()
        {
            Id = rows[0].Id,
            LoginBonusId = loginBonusId,
            Day = day,
            BackgroundId = rows[0].BackgroundId,
            RigResourceId = rows[0].RigResourceId,
            Text = voice.Text,
            VoiceCueSheetName = voice.CueSheetName,
            VoiceCueName = voice.CueName,
            LipSyncCount = voice.LipSyncCount,
            Rewards = [.. rows.CreateEach(CreateReward)],
        };
    }

    /// <summary>
    /// Called through CreateEach, so a reward whose item cannot be built is logged and left out
    /// while the day itself stays.
    /// </summary>
    LoginBonusReward CreateReward(LoginBonusSheetMaster row)
    {
        // The item has to come first, because GetRarity goes by its kind.
        var item = itemFactory.CreateItemData(row.ItemId, row.Value);
        return new(row.Id, row.LoginBonusId, item, itemFactory.GetRarity(item));
    }

    IEnumerable<LoginBonusSheetMaster> FindSheets(int loginBonusId) => Masters.LoginBonusSheetMasterTable.FindByLoginBonusId(loginBonusId).OrderBy(row => row.Id);
}
