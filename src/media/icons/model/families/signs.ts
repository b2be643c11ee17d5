/*
 * Builds one table of general icons for older screens, keyed by icon name. Each row is a motif
 * name, an array of layers or a partial row, and iconFamily spreads it over the shared size of 40
 * and the mineShaft paint. The spread is shallow, so a row that sets its own paint or size
 * replaces the shared value entirely. Small helpers produce rows or layers that several icons have
 * in common, while the constants keep repeated colours and sizes equal. Everything is computed
 * once, when the module loads, and then only read.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, body, iconFamily, lines } from '../iconRows.ts';
import { illustrations } from '../illustrations.ts';
import { heart } from '../sceneParts.ts';
import { box, ring, sparkle } from '../shapes.ts';

/**
 * mineShaft is also the shared paint of the family, so another value here recolours the rows
 * without a paint of their own as well as `dark`, the thermometer and the signal bars. Colours
 * used in fewer places are read from `colors` directly.
 */
const { mineShaft, veniceBlu, solidBlack, solidWhite } = colors;
/**
 * Ends in the same colour as the family's default, but names 'color' as the source to take first,
 * which the plain string does not. A row needs it in full, because its paint replaces the shared
 * one instead of merging with it. `as const` keeps 'color' a literal type; otherwise it would
 * widen to string.
 */
const dark = { from: 'color', or: mineShaft } as const;
/**
 * A plain colour in the notification bell, StatisticsSvg and VideoIcon, but only the `or` part of
 * the rule in SupportSvg.
 */
const grey = '#424242';
/**
 * Ties the backgrounds of empty lists together: behindTexts uses it for its outline,
 * EmptyStateBlog as the paint of a motif. That row repeats the size of 184 and the opacity of 0.6
 * by hand, so a change to behindTexts has to be made there too.
 */
const faint = '#CCE3E8';
/**
 * The CSS keyword for the text colour of the surrounding element, so rows with this paint follow
 * the text beside them instead of a fixed colour.
 */
const current = 'currentColor';
/**
 * Spread into a row to replace the family's size of 40. Keys written after the spread win over it,
 * those before it lose. DoorOpen adds no paint, so it still gets the shared mineShaft.
 */
const square32 = { size: 32, sizing: 'square' } as const;
/**
 * The size equals the family's default, so in most rows only the sizing matters. GenericErrorIcon
 * needs both: it spreads a whole illustration first, and this spread must follow to override the
 * size that comes with it. Its viewBox comes last and keeps the 120 units in which the
 * illustration is drawn.
 */
const square40 = { size: 40, sizing: 'square' } as const;

/**
 * Makes the row of one numeral: digit(7) gives the motif 'tabler:number-7'. A single number as
 * `place` is the side of a centred square, so on the canvas of 40 a motif of 24 leaves (40 - 24) /
 * 2 = 8 units on each side. The value goes into the name unchecked, so a motif with that name has
 * to exist.
 */
const digit = (value: number) => ({
  motif: `tabler:number-${value}`,
  place: 24,
  paint: { from: 'color', or: colors.doveGrey } as const,
});

/** A sign on a white disc within a pale halo. */
const weatherPolicy = (motif: string) => ({
  size: 222,
  layers: [
    { ...area(colors.malibu, ring(111, 111, 111)), opacity: 0.2 },
    area('#FFF', ring(111, 111, 66)),
    { motif, place: 72 },
  ],
});

/** A faint outline for the background of an empty list's title and button. */
const behindTexts = (shape: string) => ({
  size: 184,
  layers: [{ ...body('#E0ECEE', faint, shape), lineWidth: 4, opacity: 0.6 }],
});

/**
 * A layer rather than a row. The decreasing and increasing icons hold this very object, so
 * changing it in place would alter both. TemperatureUpIcon spreads a copy instead and moves it 10
 * units to the right, which makes room for the disc of radius 7 around (8, 9) and its arrow.
 */
const thermometer = { motif: 'thermometerLeft', paint: mineShaft };

/** The signal strength: active bars are dark, the others light. */
const signal = (motif: string) => [
  { motif: 'wifi3', paint: colors.alto },
  { motif, paint: mineShaft },
];

/** General icons of the older screens. */
export const signs = iconFamily(
  { size: 40, paint: mineShaft },
  {
    Number0: digit(0),
    Number1: digit(1),
    Number2: digit(2),
    Number3: digit(3),
    Number4: digit(4),
    Number5: digit(5),
    Number6: digit(6),
    Number7: digit(7),
    Number8: digit(8),
    Number9: digit(9),
    ActionPowerOn: { motif: 'power_settings_new', paint: { from: 'color' } },
    AlertFullSvg: { motif: 'warning-fill', paint: '#FFB000' },
    ExclamationAlert: { motif: 'warning', paint: '#FF3434' },
    Cancel: { motif: 'backspace', paint: veniceBlu },
    Close: { motif: 'close', size: [40, 43], paint: current },
    CommonDown: [
      area(
        '#313131',
        'm20 21.586-5.293-5.293a1 1 0 0 0-1.414 1.414l6 6a1 1 0 0 0 1.414 0l6-6a1 1 0 0 0-1.414-1.414L20 21.586z',
      ),
    ],
    CompleteSvg: [area('#C3DEEA', ring(20, 20, 17)), { motif: 'check', paint: colors.easternBlu }],
    Success: { motif: 'check', size: 144, paint: colors.brightGreen, takes: [] },
    Details: { motif: 'document_search', ...square32, paint: dark },
    DocumentSvg: { motif: 'page', paint: colors.easternBlu },
    Memo: 'pending_actions',
    ReceiptIcon: { motif: 'receipt_long', size: 32, paint: { from: 'fill', or: mineShaft } },
    DoorOpen: { motif: 'doorSwung', ...square32 },
    EqualIconSvg: { motif: 'equal', size: 42, paint: { from: 'color', or: '#FFF', under: '#000' } },
    EuroSymbol: 'euro',
    PriceTag: { motif: 'sell', ...square32, paint: dark },
    Flag: { motif: 'pennant', ...square40, paint: dark },
    GenderFemale: { motif: 'female', size: 20, viewBox: true, sizing: 'square', paint: dark },
    GenderMale: { motif: 'male', size: 20, viewBox: true, sizing: 'square', paint: dark },
    Help: { motif: 'help', place: [0, 0, 32], paint: '#000' },
    Drop: { motif: 'humidity_low', paint: current },
    DropNew: { motif: 'humidity_low', place: [0, 0, 32], paint: { from: 'color', orAbsent: mineShaft } },
    ExclamationPoint: { motif: 'exclamation', paint: current },
    InfoExclamationPoint: { motif: 'error', size: 30, viewBox: '0 0 35 35', paint: dark },
    RaisedFinger: { motif: 'tabler:hand-finger', paint: current },
    GenericErrorIcon: { ...illustrations.ERROR, ...square40, viewBox: '0 0 120 120' },
    LeftRightArrows: { motif: 'sync_alt', ...square32, viewBox: true, paint: dark },
    More: { size: [18, 4], layers: [area(current, ring(2, 2, 2), ring(9, 2, 2), ring(16, 2, 2))] },
    Programs: {
      size: [20, 14],
      layers: [
        area(current, ring(1.5, 1.5, 1.5), ring(1.5, 7, 1.5), ring(1.5, 12.5, 1.5)),
        lines(current, 'M7 1.5h12M7 7h12M7 12.5h12'),
      ],
    },
    AscendingOrder: { size: [22, 19], layers: [lines(current, 'M2 1.5v16M7 3h4M7 9.5h8.5M7 16h13.5')] },
    DescendingOrder: { size: [22, 19], layers: [lines(current, 'M2 1.5v16M7 3h13.5M7 9.5h8.5M7 16h4')] },
    Notifications: {
      size: 32,
      layers: [
        { motif: 'notifications', paint: grey },
        area({ when: { showDot: '#EC2426' }, or: 'none' }, ring(22, 9, 4)),
      ],
    },
    StatisticsSvg: { motif: 'trending_up', size: 32, paint: grey },
    Stats: { motif: 'trending_up', ...square40, paint: dark },
    SupportSvg: { motif: 'support', size: 32, paint: { from: 'color', or: grey } },
    Tasks: { motif: 'event_available', ...square40, paint: dark },
    CalendarPlus: {
      motif: 'calendar_add_on',
      viewBox: true,
      paint: { from: 'color', or: solidWhite, under: solidBlack },
    },
    CalendarEmpty: { motif: 'calendar_today', size: [40, 41], viewBox: true, sizing: 'onePointHigher', paint: dark },
    DurationIcon: { motif: 'schedule', size: 32, paint: current },
    FilterIcon: { motif: 'filter_alt', paint: current },
    Play: { motif: 'play_arrow', paint: current },
    Camera: { motif: 'photo_camera', paint: current },
    FlashAuto: { motif: 'flash_auto', paint: current },
    FlashOff: { motif: 'flash_off', paint: current },
    FlashOn: { motif: 'flash_on', paint: current },
    Gallery: { motif: 'photo_library', paint: current },
    VideoIcon: { motif: 'videoWindow', paint: grey },
    Webcam: { motif: 'photo_camera', paint: dark },
    QrCodeSvg: { motif: 'qr_code', place: 24, paint: { from: 'fill', or: veniceBlu } },
    Buzzer: 'buzzer',
    Tips: { motif: 'lightbulb', size: 45, paint: { from: 'color', or: '#FFB000' } },
    Upload: { motif: 'upload', size: 52, viewBox: true, paint: '#53B457' },
    Feedback: { motif: 'rate_review', viewBox: true, paint: '#000' },
    FeedbackHomeSvg: { motif: 'rate_review', place: [0, 0, 24], paint: colors.codGrey },

    WiFiExcellent: 'wifi3',
    WiFiGood: signal('wifi2'),
    WiFiLow: signal('wifi1'),
    WiFiNoSignal: { motif: 'wifi_off', ...square40, viewBox: true, paint: dark },

    CheckShoppingListIcon: { motif: 'check', paint: { from: 'color', or: '#000' } },
    CheckShoppingListWhiteIcon: { motif: 'check', paint: '#FFF' },
    RefreshIconShoppingListItems: { motif: 'refresh', size: [40, 41], paint: { from: 'color', or: '#000' } },

    TemperatureDecreasing: { size: 32, layers: [thermometer, lines(colors.pictonBlue, 'M23 8v15M18 18l5 5 5-5')] },
    TemperatureIncreasing: { size: 32, layers: [thermometer, lines(colors.froly, 'M23 23V8M18 13l5-5 5 5')] },
    TemperatureUpIcon: {
      size: 32,
      layers: [
        { ...thermometer, place: [10, 0, 32] },
        area(veniceBlu, ring(8, 9, 7)),
        lines('#FFF', 'M8 12.5V5.5M5 8.5l3-3 3 3'),
      ],
    },
    IconCommonNews: { motif: 'newsmode', size: 32, viewBox: true, paint: colors.doveGrey },
    IconWashSpecialDetergent: { motif: 'detergent', size: 32, paint: { from: 'fill', or: colors.hippiBlue } },

    SmartSchedule: { motif: 'energy_savings_leaf', size: 32, paint: colors.green },
    StandardScheduleSVG: { motif: 'update', size: 32, paint: colors.pictonBlue },
    EcoDelayStartSVG: { motif: 'ecoTimer', size: 32, grows: true, paint: { from: 'fillColor', or: colors.green } },
    Sterilize: { motif: 'shieldPlus', size: 32, paint: { from: 'color', orAbsent: colors.easternBlu } },

    EmptyStateFavorites: behindTexts(heart(92, 92, 3.1)),
    EmptyStatePrograms: behindTexts(
      'M48 164v-52a36 36 0 0 1-2-70 47 47 0 0 1 92 0 36 36 0 0 1-2 70v52a6 6 0 0 1-6 6H54a6 6 0 0 1-6-6z',
    ),
    EmptyStateBlog: { motif: 'menu_book', size: 184, paint: faint, opacity: 0.6 },
    ErrorBar: {
      size: [188, 6],
      viewBox: '1 0 188 6',
      layers: [
        area(colors.alto, box(1, 0, 188, 6, 3)),
        area(colors.froly, ...Array.from({ length: 15 }, (_, index) => `M${10 + index * 12} 0h6l-4 6h-6z`)),
      ],
    },
    SmartDrink: {
      viewBox: true,
      layers: [
        { motif: 'local_bar', place: [1, 10, 28], paint: { from: 'fill', or: solidBlack } },
        area({ from: 'fill', or: solidBlack }, sparkle(30, 9, 6), sparkle(34, 21, 4), sparkle(20, 6, 3.5)),
      ],
    },
    SmartGridHome: [area('#C3DEEA', ring(20, 20, 20)), { motif: 'tabler:home-bolt', place: 24, paint: veniceBlu }],
    InvertedBorderRadius: {
      size: [10, 20],
      viewBox: true,
      layers: [area({ from: 'fill', or: colors.alto }, 'M0 0h10v20H0a10 10 0 0 0 0-20z')],
    },
    ProactiveTemperatureWeatherPolicyMarkSvg: weatherPolicy('location_on'),
    ProactiveTemperatureWeatherPolicySettingsSvg: weatherPolicy('tabler:temperature-sun'),
    ErrorRadarSvg: {
      size: 270,
      layers: [
        { ...area('red', ring(135, 135, 135)), opacity: 0.1 },
        { ...lines('#FEBABC', ring(135, 135, 45), ring(135, 135, 89), ring(135, 135, 133)), lineWidth: 2 },
      ],
    },
  },
);
