/*
 * Tests the records that the game keeps on disk, from encryption and damaged files to a missing
 * setup. TestRecords provides a folder with an encrypting file handler, which the record classes
 * reach through the static LocalSaveDataSettings. The tests usually write with one record object
 * and read with a new one, which stands for a restart: what it returns must have come from the
 * file.
 */
using System.Globalization;
using System.Text;
using Hidamari.Client.Core.LocalSaveData;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Brushing;
using Hidamari.Game.Debugging;
using Hidamari.Game.Restaurant.Snapshots;

namespace Hidamari.Game.Tests.Core;

public sealed class LocalSaveDataTests : IDisposable
{
    const string Key = "0123456789abcdef", Iv = "fedcba9876543210";
    readonly TestRecords records = new(folder => new SimpleEncryptionFileHandler(folder, Key, Iv));

    public void Dispose() => records.Dispose();

    [Fact]
    public void Records_survive_a_restart_and_give_nothing_away()
    {
        // Merely asking must not create a file.
        Assert.False(new UserDataLocalSaveData().HasSaveData());
        Assert.Empty(Directory.GetFiles(records.Folder));

        new UserDataLocalSaveData().Set("42", "session", "ねこ", "secret-token");
        new BrushingSelectLocalSaveData().SetLastBrushingData(3, 2, 1);

        Assert.Equal("ねこ", new UserDataLocalSaveData().GetUserName());
        Assert.Equal((2, 1), new BrushingSelectLocalSaveData().GetLastBrushingData(3));
        Assert.All(Directory.GetFiles(records.Folder), file =>
        {
            Assert.Matches("^[0-9a-f]{32}$", Path.GetFileName(file));
            // Latin1 turns each byte into one character, so the secret can be searched for in
            // binary data without anything being lost in decoding.
            Assert.DoesNotContain("secret-token", Encoding.Latin1.GetString(File.ReadAllBytes(file)));
        });
    }

    [Fact]
    public void A_clock_set_for_a_trial_runs_on_through_a_restart_in_another_country()
    {
        var (japan, before) = (DateTimeUtility.JstNow, CultureInfo.CurrentCulture);
        // With nothing saved, the custom time is the present time in Japan.
        Assert.Equal(japan, new DebugSettingRepository(new()).CustomTime, TimeSpan.FromSeconds(5));
        // The trial clock was set to 10:00 as of thirty minutes ago, so it must read 10:30 now.
        // The culture changes between writing and reading because a date stored in local form
        // would not read back.
        new DebugSettingRepository(new()).SaveDebugSetting(true, new(2030, 4, 3, 10, 0, 0), japan.AddMinutes(-30));
        CultureInfo.CurrentCulture = new("de-DE");
        try { Assert.Equal(new(2030, 4, 3, 10, 30, 0), new DebugSettingRepository(new()).CustomTime, TimeSpan.FromSeconds(5)); }
        finally { CultureInfo.CurrentCulture = before; }
    }

    [Fact]
    public void A_saved_day_reads_back_and_a_cleared_one_is_gone()
    {
        var sign = new GoodSignData(new(1.5f, -2, 0), true, 7, 1704078000, 3);
        new MainRestaurantLocalSaveData().SetRestaurantSnapshot(new()
        {
            TableIdList = [4, 5], TableStateList = [TableState.Eating, TableState.Empty], MainMenuIdData = [[1, 2], []], UniqueCharacterData = { [9] = 1704078000 },
            ClosedAt = new(2024, 1, 1, 12, 0, 0), EventGoodSigns = [sign],
        });
        var day = new MainRestaurantLocalSaveData().GetMainSnapShot()!;
        Assert.Equal((TableState.Eating, 1704078000, new DateTime(2024, 1, 1, 12, 0, 0)), (day.TableStateList[0], day.UniqueCharacterData[9], day.ClosedAt));
        Assert.Equal([[1, 2], []], day.MainMenuIdData);
        // The sign read back is another object, so the comparison is by value.
        Assert.Equal([sign], day.EventGoodSigns);

        new MainRestaurantLocalSaveData().ClearMainRestaurantSnapShotData();
        Assert.Null(new MainRestaurantLocalSaveData().GetMainSnapShot());
    }

    /// <summary>
    /// Guests and their times are two lists that together make one dictionary. The first row has no
    /// guests at all, the second the same guest twice, which cannot be two keys.
    /// </summary>
    [Theory]
    [InlineData("null", "[]")]
    [InlineData("[9,9]", "[1,2]")]
    public void A_floor_that_makes_no_sense_is_left_out(string guests, string times)
    {
        var text = $"{{\"RestaurantSnapshot\":{{\"UniqueCharacterIdData\":{guests},\"UniqueCharacterTimeData\":{times}}}}}";
        // Goes through the file handler, so the text is stored like a genuine record and only its
        // content is wrong.
        LocalSaveDataSettings.Instance!.FileHandler.Save("MainRestaurantLocalSaveData", Encoding.UTF8.GetBytes(text));
        Assert.Null(new MainRestaurantLocalSaveData().GetMainSnapShot());
    }

    [Fact]
    public void A_torn_record_is_set_aside_and_begins_anew()
    {
        new UserAgreementLocalSaveData().SaveAgreedTermsId(7);
        var file = Assert.Single(Directory.GetFiles(records.Folder));
        // Keeps only the first nine bytes, as if writing had broken off.
        File.WriteAllBytes(file, File.ReadAllBytes(file)[..9]);

        var record = new UserAgreementLocalSaveData();
        Assert.False(record.HasSaveData());
        record.SaveAgreedTermsId(8);
        Assert.Equal(8, new UserAgreementLocalSaveData().GetAgreedTermsId());
        // The damaged bytes stay beside the new record instead of being overwritten.
        Assert.True(File.Exists(file + ".unreadable"));
    }

    /// <summary>What another reader finds at any moment is what a killed process leaves behind.</summary>
    [Fact]
    public void A_record_is_whole_at_every_moment_of_its_saving()
    {
        var told = 0;
        var saving = Task.Run(() =>
        {
            var record = new UserAgreementLocalSaveData();
            for (var n = 1; n <= 200; n++)
            {
                record.SaveAgreedTermsId(n);
                // Told only after the save has returned, so the number is already on disk when the
                // reader sees it.
                Volatile.Write(ref told, n);
            }
        });
        while (!saving.IsCompleted)
        {
            // Read before the record, which makes it a lower bound: if 57 has been told, the
            // record must give 57 or a later number up to 200. Read afterwards, it could already
            // be ahead of the record.
            var before = Volatile.Read(ref told);
            Assert.InRange(new UserAgreementLocalSaveData().GetAgreedTermsId(), before, 200);
        }
        // Brings up an exception from the saving task, which would otherwise only have ended the
        // loop.
        saving.GetAwaiter().GetResult();
        // A reader that met a half-written record would have set it aside under this ending.
        Assert.Empty(Directory.GetFiles(records.Folder, "*.unreadable"));
    }

    [Fact]
    public void Without_a_place_for_records_nothing_is_read()
    {
        // A forgotten setup must be an error and not pass for a player without records.
        LocalSaveDataSettings.Reset();
        Assert.Throws<InvalidOperationException>(() => new TitleLocalSaveData().GetHasLanguageSelectionFinished());
    }
}
