/*
 * Defines the icons for air conditioners: modes, directions of the air, and outdoor units with
 * their indoor units. A row is the name of a motif, an object that overrides the family's
 * defaults, or a list of layers built by a helper. `vertical`, `horizontal` and `blades` draw
 * every possible direction and let `choice` fade those not selected. Their positions count from 1,
 * so a call without arguments leaves all directions faint. `served` draws one indoor unit per
 * height and uses fixed colours, so the caller's `color` doesn't affect it.
 */
import { colors } from '../../../../_shared/design-system/model/legacyColors.ts';
import { area, iconFamily, lines, type RowLayer } from '../iconRows.ts';
import { box, ring } from '../shapes.ts';

/**
 * A missing or empty `color` becomes `mineShaft`. Without `as const`, `from` would widen to string
 * and no longer fit the type of a paint.
 */
const dark = { from: 'color', or: colors.mineShaft } as const;
/** A direction of the air: dark if it's selected, otherwise faint. */
const choice = (isChosen: boolean, lineWidth: number, path: string): RowLayer => ({
  lines: path,
  lineWidth,
  paint: dark,
  opacity: isChosen ? 1 : 0.3,
});

/**
 * The path of a straight line pointing away from (x, y), starting `from` and ending `to` units
 * along it, which leaves a gap beside the unit. Angles run clockwise from the right, because y
 * grows downwards: 90 points down and 150 down to the left. `ray(20, 11, 90, 6, 22)` gives 'M20.00
 * 17.00L20.00 33.00', and with 150 degrees it gives 'M14.80 14.00L0.95 22.00'.
 */
const ray = (x: number, y: number, degrees: number, from: number, to: number) => {
  // The direction as a vector of length 1, so that `from` and `to` are distances in canvas units.
  // `Math.cos` and `Math.sin` expect radians.
  const [dx, dy] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
  // Rounds to two decimals, so that the path holds no long fractions from the trigonometry.
  const at = (length: number) => `${(x + length * dx).toFixed(2)} ${(y + length * dy).toFixed(2)}`;
  return `M${at(from)}L${at(to)}`;
};

/** The unit from the side, with the possible directions of the air. The selected ones are dark. */
const vertical = (...chosen: number[]) => [
  lines(dark, 'M5 6h13a3 3 0 0 1 3 3v1a5 5 0 0 1-5 5H5z'),
  ...[8, 28, 48, 68, 88].map((degrees, index) => choice(chosen.includes(index + 1), 2.5, ray(14, 13, degrees, 8, 21))),
];

/** The unit from above. */
const horizontal = (...chosen: number[]) => [
  lines(dark, box(8, 5, 24, 7, 2)),
  ...[150, 120, 90, 60, 30].map((degrees, index) =>
    choice(chosen.includes(index + 1), 2.5, ray(20, 11, degrees, 6, 22)),
  ),
];

/** A unit in the ceiling with its four outlets. */
const blades = (chosen: number) => [
  lines(dark, box(4, 4, 32, 32, 3), box(14, 14, 12, 12, 1.5)),
  ...['M14 9h12', 'M31 14v12', 'M9 14v12', 'M14 31h12'].map((outlet, index) =>
    choice(index + 1 === chosen, 3.5, outlet),
  ),
];

/** One outdoor unit with its indoor units. */
const served = (...heights: number[]) => ({
  size: [96, 64] as const,
  viewBox: true as const,
  layers: [
    lines(colors.mineShaft, box(4, 20, 34, 26, 3), ring(17, 33, 8), 'M31 27v12M10 46v3M32 46v3'),
    area(colors.mineShaft, ring(17, 33, 2)),
    lines(colors.veniceBlu, ...heights.map((y) => `M38 33h8V${y}h10`)),
    lines(colors.mineShaft, ...heights.flatMap((y) => [box(56, y - 6, 36, 12, 3), `M62 ${y + 2}h24`])),
  ],
});

/** Air conditioners: modes, air flow and groups. */
export const airConditioner = iconFamily(
  { size: 40, paint: dark },
  {
    VerticalFixed: vertical(),
    VerticalSwing1: vertical(1),
    VerticalSwing2: vertical(2),
    VerticalSwing3: vertical(3),
    VerticalSwing4: vertical(4),
    VerticalSwing5: vertical(5),
    VerticalFanPendulum: vertical(1, 2, 3, 4, 5),
    HorizontalSwing0: horizontal(),
    HorizontalSwing1: horizontal(1),
    HorizontalSwing2: horizontal(2),
    HorizontalSwing3: horizontal(3),
    HorizontalSwing4: horizontal(4),
    HorizontalSwing5: horizontal(5),
    HorizontalSwing6: horizontal(1, 5),
    HorizontalSwing7: horizontal(1, 2, 3, 4, 5),
    HorizontalSwingSlimDuct2: horizontal(2, 3, 4),
    HorizontalSwingSlimDuct3: horizontal(1, 2, 4, 5),
    Blade1UpCAC: blades(1),
    Blade2RightCAC: blades(2),
    Blade3LeftCAC: blades(3),
    Blade4DownCAC: blades(4),
    AirFlowUp: 'sprayUp',
    AirFlowDown: { motif: 'sprayUp', transform: 'translate(4 36)scale(.0333 -.0333)' },

    AcAirFlow: 'air',
    AcAuto: 'mode_dual',
    AcCool: 'mode_cool',
    AcDefrost: 'severe_cold',
    AcEco: 'eco',
    AcHeat: 'mode_heat',
    AcHeatstroke: 'heat',
    AcMildew: 'microbiology',
    AcRapid: 'bolt',
    AcSelfClean: 'water_drop',
    AcSilent: 'volume_off',
    AcTemperature: 'device_thermostat',
    AcUltraviolet: 'flare',

    ACDashboardGroup: { motif: 'airConditioners', size: 32 },
    ApplianceACIcon: 'airConditioner',
    AutoDoubleArrow: 'autorenew',
    Dehumidification: 'dehumidify',
    FanSvg: 'mode_fan',
    Forecast: 'partly_cloudy_day',
    Group: { motif: 'dashboard_customize', sizing: 'square' },
    GroupOff: { motif: 'groupOff', sizing: 'square', paint: colors.mineShaft },
    AvoidTouch: 'flowPastPerson',
    FollowTouch: 'flowToPerson',
    TouchOff: 'person_off',
    MinusSvg: 'remove',
    PlusSvg: 'add',
    NoSchedule: { motif: 'event_busy', viewBox: true, sizing: 'square' },
    PlombActionBtnIcon: { motif: 'air', paint: { from: 'fill' } },
    Sleep: { motif: 'moonSleep', viewBox: '0 8 40 40', place: [4, 12, 32], paint: { from: 'color', or: '#000' } },
    SmartGridAC: 'smartGrid',
    SpeedIndicator: 'speed',
    TimerAc: { motif: 'timer', size: 32, paint: { from: 'fill', or: '#FFF' } },

    OneToOneSvg: served(33),
    OneToTwoSvg: served(18, 48),
    OneToNSvg: served(10, 33, 56),
  },
);
