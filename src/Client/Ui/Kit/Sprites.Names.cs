namespace Hidamari.Client.Ui.Kit;

public static partial class Sprites
{
    // Buttons. Each colour has a pressed twin, see Pressed.
    public const string
        LargeTeal = "btn_l_teal", LargeCoral = "btn_l_red", LargeMustard = "btn_l_org", LargePaper = "btn_l_wht", LargeOff = "btn_l_gry",
        SmallTeal = "btn_s_teal", SmallCoral = "btn_s_red", SmallMustard = "btn_s_org", SmallPaper = "btn_s_wht", SmallOff = "btn_s_gry",
        RoundPaper = "btn_round", StartButton = "btn_start", ActionButton = "btn_action", Back = "btn_back", Close = "btn_close", Pause = "btn_pause", Help = "btn_help",
        Previous = "btn_previous", Next = "btn_next", Plus = "btn_plus", Minus = "btn_minus", SmallHelp = "btn_help_small", Edit = "btn_edit", PlaceHere = "btn_place_here",
        HoldRing = "btn_hold_ring";

    /// <summary>The same button while a finger is on it.</summary>
    public static string Pressed(string button) => button + "_press";

    /// <summary>A button as wide as one likes. Only these have pictures for pressed and switched off.</summary>
    public static bool IsPill(string button) => button.StartsWith("btn_l_") || button.StartsWith("btn_s_");

    public static string Off(string pill) => pill.StartsWith("btn_l_") ? LargeOff : SmallOff;

    // Round buttons with a coloured ring: the ring alone, and filled for the active one. 146 wide.
    public const string
        RingCoral = "ring_coral", RingLavender = "ring_lavender", RingMustard = "ring_mustard", RingTeal = "ring_teal", RingSky = "ring_sky", RingWood = "ring_wood";

    public static string Active(string ring) => ring + "_active";

    // Surfaces that stretch. A coupon keeps its height of 268 and tears off 330 from its left edge; a name card has a coral head of 84.
    public const string
        Card = "card", CardTeal = "card_teal", Dialog = "dialog", Sheet = "sheet", RowPlain = "row", RowReady = "row_ready", RowPass = "row_pass", RowSilver = "row_silver", RowBronze = "row_bronze", Tile = "tile",
        TileYellow = "tile_yellow", TilePink = "tile_pink", IconTile = "icon_tile", Ribbon = "ribbon", RibbonSky = "ribbon_sky", HeadlineCoral = "headline_coral",
        HeadlineViolet = "headline_violet", Pill = "pill", PillTeal = "pill_teal",
        TagInk = "tag_ink", TagTeal = "tag_teal", TagCoral = "tag_coral", TagMustard = "tag_mustard", TagPaper = "tag_paper", TagRule = "tag_rule",
        DottedLine = "dotted_line", Coupon = "coupon", NameCard = "name_card",
        Line = "line", FrameCream = "frame_crm", FrameWhite = "frame_sp_wht", FrameGrey = "frame_sp_gry", Wood = "wood", WoodNight = "wood_night",
        RankingOpen = "banner_common_ranking_open", RankingTotal = "banner_common_ranking_total", RankingClose = "banner_common_ranking_close", RankingButton = "btn_event_ranking";

    // Balloons
    public const string
        Speech = "speech", SpeechTailDown = "speech_tail_down", SpeechTailLeft = "speech_tail_left", Popup = "popup", PopupTail = "popup_tail", LevelPill = "level_pill",
        LevelPillReady = "level_pill_ready", LevelPillFull = "level_pill_full", Marker = "marker", MarkerGood = "marker_good", MarkerBrush = "marker_brush";

    // Controls
    public const string
        TabOn = "tab_on", TabOff = "tab_off", CheckOff = "check_off", CheckOn = "check_on", SwitchTrack = "switch_track", SwitchKnob = "switch_knob",
        Track = "track", TrackFill = "track_fill", Knob = "knob", Gauge = "gauge", GaugeFill = "gauge_fill", GaugeRest = "gauge_rest", GaugeFrame = "gauge_frame",
        Input = "input", InputActive = "input_active", InputError = "input_error", Dropdown = "dropdown", DropdownRow = "dropdown_row",
        ScrollTrack = "scroll_track", ScrollHandle = "scroll_handle", PageDot = "page_dot", PageDotActive = "page_dot_active",
        ChevronUp = "chevron_up", ChevronDown = "chevron_down", ChevronLeft = "chevron_left", ChevronRight = "chevron_right", ChevronOnButton = "chevron_right_crm";

    // Item frames
    public const string
        FrameChosen = "frame_chosen", FrameGlow = "frame_glow", FrameLine = "frame_thumbnail_line", FrameDay = "frame_day", FrameNight = "frame_night", FrameOff = "frame_thumbnail_gry",
        FrameOffChosen = "frame_thumbnail_red_gry", Star = "star", StarRimmed = "star_rimmed", StarEmpty = "star_empty", LargeStar = "star_large", LargeStarRimmed = "star_large_rimmed", Tick = "tick",
        Locked = "lock";

    /// <summary>Ground of an item's frame, 220 wide; rarity 0 is a thing without stars.</summary>
    public static string Frame(int rarity) => rarity == 0 ? "frame_thumbnail_bg_common" : $"frame_thumbnail_bg_{rarity}";

    /// <summary>The same, 440 wide, for cards that show one thing large.</summary>
    public static string LargeFrame(int rarity) => rarity == 0 ? "frame_thumbnail_bg_XL_common" : $"frame_thumbnail_bg_XL_{rarity}";

    /// <summary>Row of one to three stars with a paper rim.</summary>
    public static string Stars(int rarity) => $"stars_{rarity}";

    // Marks
    public const string
        Badge = "badge", BadgeAlert = "badge_alert", NewMark = "new", Coin = "icon_coin", Gem = "icon_gem", CoinOnButton = "icon_coin_crm", GemOnButton = "icon_gem_crm",
        Thumb = "icon_thumb", Heart = "icon_heart", Crown = "icon_crown", Clock = "icon_clock", ClockRed = "icon_clock_red", Sun = "icon_sun", Moon = "icon_moon",
        Dial = "day_dial", GachaPoint = "icon_gacha_point", SparklingGem = "icon_gem_sparkling", Ticket = "icon_ticket", Paw = "paw", Stamp = "stamp", Bowl = "icon_bowl", Arrow = "icon_arrow";

    /// <summary>Medal of a mini game: 1 bronze, 2 silver, 3 gold, 0 not won.</summary>
    public static string Medal(int type) => $"medal_{type}";

    /// <summary>For the first three of a ranking, with their number.</summary>
    public static string RankMedal(int rank) => $"medal_rank_{rank}";

    // Pictures of functions, about 120 wide
    public const string
        Sofa = "icon_sofa", Capsules = "icon_capsules", Missions = "icon_missions", Menu = "icon_menu", Bell = "icon_bell", Gift = "icon_gift", Shop = "icon_shop",
        Pouch = "icon_pouch",
        Album = "icon_album", Profile = "icon_profile", Cup = "icon_cup", Password = "icon_password",
        Tree = "icon_tree", Clothes = "icon_clothes";

    // Small pictures, about 76 wide
    public const string
        HelpIcon = "icon_help", Gear = "icon_gear", Transfer = "icon_transfer", Home = "icon_home", Terms = "icon_terms", Broom = "icon_broom", Mail = "icon_mail",
        Note = "icon_note", Effects = "icon_effects", Voice = "icon_voice", Picture = "icon_picture", Language = "icon_language", Bin = "icon_bin", Info = "icon_info",
        Brush = "icon_brush", Sort = "icon_sort", Descending = "icon_descending", Ascending = "icon_ascending", Pencil = "icon_pencil", Link = "icon_link",
        Key = "icon_key",
        Stall = "icon_stall", Pass = "icon_pass", Hanger = "icon_hanger", Play = "icon_play", Copy = "icon_copy", Film = "icon_film";

    // Light, for effects and behind things
    public const string
        White = "white", WhiteRound = "white_round", Disc = "disc", Ring = "ring", SoftShadow = "soft_shadow", Glow = "glow", Rays = "rays", Sparkle = "sparkle",
        TouchRing = "touch_ring",
        TouchPaw = "touch_paw", Confetti = "confetti", Vignette = "vignette", FadeDown = "fade_down", Snore = "snore", ThreadBall = "thread_ball";
}
