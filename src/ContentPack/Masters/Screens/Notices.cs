/*
 * Fills the tables for banners, pop-ups, terms, report pictures and the look of the gachas. Add
 * handles the festivals first, giving each three banners and one promotion with times from the
 * event calendar, then the rows that hang on no event. The numbers of the gacha groups link
 * banners, looks and picture names.
 */
using Hidamari.ContentPack.Films;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.ContentPack.Masters.Texts;
using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.ContentPack.Masters.Screens;

/// <summary>Banners, pop-ups, terms, pictures of the away report, and how the gachas look.</summary>
static class Notices
{
    const int EverydayGacha = 1;

    /// <summary>For each gacha group: the particles that fall before its machine, and their picture. Its name tells the game the emitter and the size.</summary>
    static readonly (int Group, GachaSelectParticleType Particles, string Texture)[] looks =
    [
        (1, GachaSelectParticleType.Twinkle, "star_index=0_scale=0.5"), (2, GachaSelectParticleType.Rise, "lantern_index=0_scale=0.6"),
        (3, GachaSelectParticleType.SteamAndSpark, "spark_index=0_scale=0.4"),
        (4, GachaSelectParticleType.RotationalFall, "coin_index=0_scale=0.5"), (5, GachaSelectParticleType.SwayFall, "petal_index=0_scale=0.5"),
        (6, GachaSelectParticleType.Twinkle, "comet_index=0_scale=0.6"),
        (7, GachaSelectParticleType.VerticalFall, "snow_index=0_scale=0.4"),
    ];

    public static void Add(MasterRows rows)
    {
        foreach (var festival in Festivals.All)
        {
            var (id, group) = (festival.Id, festival.GachaGroup);
            // The second argument is an offset in days: 0 opens the festival and Days closes it.
            // The end is also the start of the later banner with priority 5, so the two meet
            // without a gap.
            var (start, end) = (rows.Events.Noon(id, 0), rows.Events.Noon(id, EventCalendar.Days));
            // Banner ids are the festival's id with 1, 2 or 3 behind it: festival 2 has 21 to 23,
            // clear of the everyday banner's 1.
            rows.Add(new MainBannerMaster { Id = id * 10 + 1, BannerType = (int)MainBannerType.Event, Priority = 30, BannerParam = id, LinkParam = id, StartAt = start,
                EndAt = end });
            // What is over makes way for what goes on.
            rows.Add(new MainBannerMaster { Id = id * 10 + 3, BannerType = (int)MainBannerType.Event, Priority = 5, BannerParam = id, LinkParam = id, StartAt = end,
                EndAt = rows.Events.Noon(id, EventCalendar.DaysShown) });
            // BannerParam keeps the festival's id, while the link takes the number of its gacha
            // group.
            rows.Add(new MainBannerMaster { Id = id * 10 + 2, BannerType = (int)MainBannerType.EventGacha, Priority = 20, BannerParam = id, LinkParam = group,
                StartAt = start, EndAt = end });
            rows.Add(new PromotionMaster
            {
                Id = id, ImageName = $"promotion_event_{id}", TransitionType = (int)PromotionTransitionType.Event, TransitionParam = id, IntervalDayCount = 5,
                InitiationStoreLevel = 2, Priority = 10,
                StartAt = start, EndAt = end,
            });
        }
        rows.Add(new MainBannerMaster { Id = 1, BannerType = (int)MainBannerType.Gacha, Priority = 10, BannerParam = EverydayGacha, LinkParam = EverydayGacha,
            StartAt = "", EndAt = "" });

        rows.Add(new TermsMaster { Id = 1, TermsOfUseTextPath = TermsFiles.TermsOfUse, PrivacyPolicyTextPath = TermsFiles.PrivacyPolicy,
            StartAt = EventCalendar.Always });
        // The first one is shown whenever no other is due.
        for (var id = 1; id <= 2; id++)
            rows.Add(new LeavingReportImageMaster { Id = id, ImageName = $"Images/LeavingReport/leaving_report_{id}", StartAt = "", EndAt = "" });

        // The group's number also forms the names of its logo, content and background pictures, so
        // a new group needs a line in looks and three pictures, such as gacha_logo_8.
        foreach (var (group, particles, texture) in looks)
            rows.Add(new GachaGroupBackgroundMaster
            {
                Id = group, GachaGroupId = group, LogoImagePath = $"gacha_logo_{group}", ContentImagePath = $"gacha_content_{group}",
                BackgroundType = (int)GachaSelectBackgroundType.Single, BackgroundPath = $"gacha_bg_{group}",
                ParticleType = (int)particles, ParticleTexture_1 = texture, ParticleTexture_2 = "", ParticleTexture_3 = "",
            });
        // The Id is the number of stars, and all three movies state the same prologue length,
        // taken from Reveal.
        for (var stars = 1; stars <= 3; stars++) rows.Add(new GachaMovieMaster { Id = stars, MoviePath = $"Movies/Gacha/gacha_{stars}", PrologueDuration = Reveal.Prologue });
    }
}
