/*
 * Names the numbers that Shared.Status can be compared with. They are plain int constants, so no
 * cast is needed and an unlisted number passes through without error. The compiler copies
 * constants into the code that uses them, so after changing a value, dependent assemblies must be
 * rebuilt.
 */
namespace Hidamari.Protocol;

/// <summary>How a call ended: the "status" of the envelope.</summary>
public static class StatusCode
{
    /// <summary>
    /// Also the default of an int, so an envelope without "status" reads as OK.
    /// </summary>
    public const int OK = 0;
    public const int API_UNAUTHORIZED = 1;
    public const int API_TOKEN_EXPIRED = 2;
    public const int LOGIN_BONUS_ALREADY_RECEIVED = 100;
    public const int LOGIN_BONUS_IS_RECEIVABLE = 101;
    public const int PRESENT_IS_EXPIRED = 200;
    public const int NO_RECEIVABLE_PRESENT_BY_EXCEEDING = 201;
    /// <summary>
    /// Differs from OK, so a plain comparison with OK does not let it through, although the name
    /// speaks of a partial receipt.
    /// </summary>
    public const int FAIL_TO_RECEIVE_PART_OF_PRESENT_BY_EXCEEDING = 202;
    public const int APPLICATION_UPDATE = 400;
    public const int REDIRECT_TO_SUBMISSION_ENVIRONMENT = 500;
    public const int USER_LACK_OF_COINS = 1003;
    /// <summary>
    /// Each platform has its own code, so a check for maintenance in general has to cover all
    /// three.
    /// </summary>
    public const int MAINTENANCE_ANDROID = 4401;
    public const int MAINTENANCE_IOS = 4402;
    public const int MAINTENANCE_STEAM = 4403;
    public const int FACILITY_NOT_OWNED = 5000;
    public const int FACILITY_LEVEL_LIMIT = 5001;
    public const int USER_INVALID_ACCOUNT = 100000;
    public const int USER_INVALID_NAME = 100001;
    public const int USER_INVALID_UPDATE_KIND = 100002;
    public const int GACHA_NOT_OPEN = 200000;
    public const int GACHA_COSTS_NOT_ENOUGH = 200001;
    public const int GACHA_LIMIT_REACHED = 200002;
    public const int BRUSHING_CHARACTER_LV_MAX = 300000;
    public const int BRUSHING_FREE_EXECUTED = 300001;
    public const int BRUSHING_NOT_ENOUGH_TICKETS = 300002;
    public const int BRUSHING_NOT_SEEN_THE_AD = 300003;
    public const int BRUSHING_AD_EXECUTED = 300004;
    /// <summary>
    /// The numbers jump from 300004 to 300007, so codes cannot be derived by counting on.
    /// </summary>
    public const int BRUSHING_AD_VIEWED = 300007;
    public const int DECORATION_NOT_OWNED = 400000;
    public const int DECORATION_SAME_PLACE = 400001;
    public const int MINI_GAME_NOT_OPEN = 500001;
    public const int VERSION_NOTFOUND_RESOURCE = 600001;
    public const int VERSION_NOTFOUND_TERMS = 600002;
    public const int VERSION_NOTFOUND_APPLICATION = 600003;
    /// <summary>
    /// Lies 12 above the matching not-found code (600001 and 600013), as does the one for terms;
    /// the application has no such partner.
    /// </summary>
    public const int VERSION_INVALID_RESOURCE = 600013;
    public const int VERSION_INVALID_TERMS = 600014;
    public const int COSTUME_NOT_FOUND = 700001;
    public const int CHARACTER_NOT_FOUND = 700002;
    public const int MISSION_NOT_ACHIEVED = 800001;
    public const int MISSION_NOT_SCORED = 800002;
    public const int MISSION_RECEIVE_PART_OF_REWARD_BY_EXCEEDING = 800003;
    public const int SHOP_NOT_OPEN = 900000;
    public const int SHOP_BUY_LIMIT = 900001;
    public const int SHOP_COSTS_NOT_ENOUGH = 900002;
    public const int STATUS_INVALID_ACCOUNT = 1100001;
    public const int STATUS_INVALID_EXEC_TRANSFER = 1100004;
    public const int SAVE_SUDDENLY_EVENT_OUTSIDE_PERIOD = 1300000;
    public const int STATUS_PHRASE_BEFORE_PERIOD = 1500000;
    public const int STATUS_PHRASE_AFTER_PERIOD = 1500001;
    public const int STATUS_PHRASE_INVALID = 1500002;
    public const int STATUS_PHRASE_ALREADY_RECEIVED = 1500003;
    public const int STATUS_REVENUE_RECEIVED = 1600000;
    /// <summary>
    /// The highest number here, apart from the grouped ranges above.
    /// </summary>
    public const int NG = 9999999;
}
