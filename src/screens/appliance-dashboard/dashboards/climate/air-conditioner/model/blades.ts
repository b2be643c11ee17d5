import type { AcUnit } from './AcUnit';
import type { AcValues } from './AcValues';

export const BLADES = [1, 2, 3, 4] as const;
export type Blade = (typeof BLADES)[number];

/** The blades' positions. Blades without one are missing. */
export type BladePositions = Readonly<Partial<Record<Blade, number>>>;

/** "1": all blades move together. "0": each blade has its own position. */
export type FourSidesWindType = '0' | '1';

export const ALL_BLADES = 'all4SidesWindDirection';
export const NO_POSITION = '0';

export const bladeParameter = (blade: Blade) => `4SidesWindDirection${blade}` as const;

export const allBladesAt = (position: number): BladePositions =>
  Object.fromEntries(BLADES.map((blade) => [blade, position]));

export const windTypeOf = (values: AcValues): FourSidesWindType => (Number(values[ALL_BLADES]) > 0 ? '1' : '0');

/** At 0 the blades of a compact cassette are fixed. Those of another one then have no position. */
export function bladePositionsOf(values: AcValues, { outlet }: Pick<AcUnit, 'outlet'>): BladePositions {
  if (windTypeOf(values) === '1') return allBladesAt(Number(values[ALL_BLADES]));
  const first = outlet === 'compactCassette' ? 0 : 1;
  return Object.fromEntries(
    BLADES.map((blade) => [blade, Number(values[bladeParameter(blade)])] as const).filter(
      ([, place]) => place >= first,
    ),
  );
}

/** The position of the first blade that has one. */
export const sharedPosition = (positions: BladePositions) =>
  String(BLADES.map((blade) => positions[blade]).find((position) => position !== undefined) ?? NO_POSITION);

/**
 * Converts the positions to parameters. For individual blades the shared position is reset, as it would override them.
 */
export const bladeValues = (positions: BladePositions, windType: FourSidesWindType | undefined): AcValues => ({
  ...Object.fromEntries(
    BLADES.flatMap((blade) => (blade in positions ? [[bladeParameter(blade), String(positions[blade])]] : [])),
  ),
  [ALL_BLADES]: windType === '1' ? sharedPosition(positions) : NO_POSITION,
});

/**
 * Adds a reset of the shared position if individual blades are set. A schedule doesn't store the reset, and the
 * program's default would override the blades.
 */
export const withOwnBlades = (values: AcValues): AcValues =>
  BLADES.some((blade) => bladeParameter(blade) in values) ? { [ALL_BLADES]: NO_POSITION, ...values } : values;
