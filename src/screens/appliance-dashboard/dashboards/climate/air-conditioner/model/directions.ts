/*
 * Maps position codes to icons and titles, for the direction pickers and for cards. Two systems of
 * codes meet here and must not be mixed: blades use consecutive numbers in which 6 is the
 * pendulum, while flaps use the codes of their `windDirection` parameters, whose order of display
 * differs from their numbers. Blade codes come from the place of an icon in its array, so the
 * arrays' order is part of the data. The icon lookups return undefined for an unknown code and
 * leave the fallback to the caller.
 */
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import * as icons from '@/generated/icons/airConditioner';
import { FanDirection } from './acProgramEnums';
import type { AcValues } from './AcValues';
import { BLADES, bladeParameter, type Blade } from './blades';

export interface DirectionItem<Id extends number = number> {
  id: Id;
  svg: AnyIcon;
  title: string;
  /** The default selection if nothing else is known. */
  selected: boolean;
}

type IconsByValue = Readonly<Record<string, AnyIcon | undefined>>;

const { VerticalSwing1, VerticalSwing2, VerticalSwing3, VerticalSwing4, VerticalSwing5 } = icons;
const { AirFlowUp, AirFlowDown, VerticalFanPendulum, VerticalFixed } = icons;

/**
 * Both blade lists preselect this position, so the pendulum icon has to stay where its id comes
 * out as 6.
 */
export const PENDULUM = 6;

export const positionTitle = (number: number | string) => translate('AC.PROGRAM_DETAIL.POSITION_NUMBER', { number });

const bladeIcons = {
  1: icons.Blade1UpCAC,
  2: icons.Blade2RightCAC,
  3: icons.Blade3LeftCAC,
  4: icons.Blade4DownCAC,
};

/**
 * Each title contains the blade's current position in brackets, such as (3), or `NO_VALUE` if its
 * parameter is missing.
 */
export const getCACBlades = (values: AcValues): DirectionItem<Blade>[] =>
  BLADES.map((blade) => ({
    id: blade,
    svg: bladeIcons[blade],
    title: translate('AC.PROGRAM_DETAIL.BLADE_POSITION', {
      number: blade,
      position: positionTitle(`(${values[bladeParameter(blade)] ?? NO_VALUE})`),
    }),
    selected: true,
  }));

const bladeTitles: Record<number, string | undefined> = {
  0: 'AC.PROGRAM_DETAIL.FAN_MODE_FIXED',
  [PENDULUM]: 'AC.PROGRAM_DETAIL.AUTOMATIC_PENDULUM',
};

export const bladePositionTitle = (id: number) => (bladeTitles[id] ? translate(bladeTitles[id]) : positionTitle(id));

/**
 * The ids count up from `first`: six icons from 1 give the ids 1 to 6, and the last one is
 * selected.
 */
const positionsFrom = (first: number, svgs: readonly AnyIcon[]): DirectionItem[] =>
  svgs.map((svg, place) => {
    const id = first + place;
    return { id, svg, title: bladePositionTitle(id), selected: id === PENDULUM };
  });

/** The blade positions of a cassette. */
export const directionFanCAC = () =>
  positionsFrom(1, [
    VerticalSwing1,
    VerticalSwing2,
    VerticalSwing3,
    VerticalSwing4,
    VerticalSwing5,
    VerticalFanPendulum,
  ]);

/**
 * The index is the position code. `VerticalSwing3` serves both 3 and 4; dropping the repetition
 * would move the pendulum from 6 to 5.
 */
const roomBladeIcons = [
  VerticalFixed,
  VerticalSwing1,
  VerticalSwing2,
  VerticalSwing3,
  VerticalSwing3,
  VerticalSwing4,
  VerticalFanPendulum,
  AirFlowUp,
  AirFlowDown,
];

/** The blade positions of a room unit. Its vertical flap uses other codes: see `getPositionSvg`. */
export const directionFanRAC = () => positionsFrom(0, roomBladeIcons);

/**
 * Compares strings, so an empty or undefined value finds nothing. Converted to a number, an empty
 * string would become 0 and get the fixed icon.
 */
export const getDirectionFanRACFanOne = (value: string | undefined): AnyIcon | undefined =>
  roomBladeIcons.find((_, id) => String(id) === value);

/**
 * Codes 7 and 8 share an icon, so only the text tells the swing (8) from the fixed position.
 */
const verticalIcons: IconsByValue = {
  1: AirFlowUp,
  2: VerticalSwing1,
  3: AirFlowDown,
  4: VerticalSwing2,
  5: VerticalSwing3,
  6: VerticalSwing4,
  7: VerticalSwing5,
  8: VerticalSwing5,
};
const horizontalIcons: IconsByValue = {
  0: icons.HorizontalSwing0,
  1: icons.HorizontalSwing1,
  2: icons.HorizontalSwing2,
  3: icons.HorizontalSwing3,
  4: icons.HorizontalSwing4,
  5: icons.HorizontalSwing5,
  6: icons.HorizontalSwing6,
  7: icons.HorizontalSwing7,
};
/**
 * The spread has to come first, so that the entries for 1 and 2 replace the general ones.
 */
const slimDuctIcons: IconsByValue = {
  ...horizontalIcons,
  1: icons.HorizontalSwingSlimDuct2,
  2: icons.HorizontalSwingSlimDuct3,
};

/** The icon for a flap's position. `value` is the code in `windDirectionVertical` or `windDirectionHorizontal`. */
export function getPositionSvg(value: string, direction: FanDirection, isSlimDuct = false) {
  // `isSlimDuct` has no effect on a vertical flap.
  if (direction !== FanDirection.HORIZONTAL) return verticalIcons[value];
  return (isSlimDuct ? slimDuctIcons : horizontalIcons)[value];
}

/**
 * A missing or unknown code also reads as fixed, so callers have to handle an empty value first.
 */
export function getVerticalFanDirectionLabel(value: string | undefined) {
  if (value === '1' || value === '3') return 'AC.PROGRAM_CARD.HEALTH_AIR_FLOW_LABEL';
  return value === '8' ? 'AC.PROGRAM_CARD.VERTICAL_SWING' : 'AC.PROGRAM_CARD.VERTICAL_FIXED';
}

export const getHorizontalFanDirectionLabel = (value: string | undefined) =>
  value === '7' ? 'AC.PROGRAM_CARD.HORIZONTAL_SWING' : 'AC.PROGRAM_CARD.HORIZONTAL_FIXED';

/** The two flaps with their names, and their positions in the order of display. */
export const flaps = {
  VERTICAL: {
    parameter: 'windDirectionVertical',
    title: 'AC.PROGRAM_DETAIL.VERTICAL',
    positions: ['8', '2', '4', '5', '6', '7', '1', '3'],
  },
  HORIZONTAL: {
    parameter: 'windDirectionHorizontal',
    title: 'AC.PROGRAM_DETAIL.HORIZONTAL',
    positions: ['7', '0', '1', '2', '3', '4', '5', '6'],
  },
} as const;
export type Flap = keyof typeof flaps;

const flapTitles: Record<Flap, Record<string, string | undefined>> = {
  VERTICAL: { 8: 'AC.PROGRAM_DETAIL.SWING', 1: 'AC.PROGRAM_DETAIL.HEALTH_UP', 3: 'AC.PROGRAM_DETAIL.HEALTH_DOWN' },
  HORIZONTAL: { 7: 'AC.PROGRAM_DETAIL.SWING' },
};

/** A fixed position is named by its index in the list, not by its code. */
export function flapPositionTitle(flap: Flap, value: string | undefined) {
  // The swing is at index 0 in both lists, so fixed positions count from 1: the vertical code '5'
  // is at index 3 and becomes position 3, and the horizontal code '0' becomes position 1. Codes
  // with a name of their own skip the number, and a code outside the list gives `NO_VALUE`.
  const named = flapTitles[flap][value ?? ''];
  const place = flaps[flap].positions.findIndex((position) => position === value);
  if (named) return translate(named);
  return place < 0 ? NO_VALUE : positionTitle(place);
}
