import type { AcValues } from './AcValues';

export const BLADES = [1, 2, 3, 4] as const;
export type Blade = (typeof BLADES)[number];

/** The position of each blade that has one. */
export type BladePositions = Readonly<Partial<Record<Blade, number>>>;

/** "1": all blades move together. "0": they are set one by one. */
export type FourSidesWindType = '0' | '1';

export const ALL_BLADES = 'all4SidesWindDirection';
export const NO_POSITION = '0';

export const bladeParameter = (blade: Blade) => `4SidesWindDirection${blade}` as const;

export const allBladesAt = (position: number): BladePositions =>
  Object.fromEntries(BLADES.map((blade) => [blade, position]));

export const windTypeOf = (values: AcValues): FourSidesWindType => (Number(values[ALL_BLADES]) > 0 ? '1' : '0');

export function bladePositionsOf(values: AcValues): BladePositions {
  if (windTypeOf(values) === '1') return allBladesAt(Number(values[ALL_BLADES]));
  return Object.fromEntries(
    BLADES.map((blade) => [blade, Number(values[bladeParameter(blade)])] as const).filter(([, place]) => place > 0),
  );
}

/** That of the lowest-numbered blade that has one. */
export const sharedPosition = (positions: BladePositions) =>
  String(BLADES.map((blade) => positions[blade]).find((position) => position !== undefined) ?? NO_POSITION);

/** The positions as parameters. Blades that are set one by one take back a position for all, which would outrank them. */
export const bladeValues = (positions: BladePositions, windType: FourSidesWindType | undefined): AcValues => ({
  ...Object.fromEntries(
    BLADES.flatMap((blade) => (blade in positions ? [[bladeParameter(blade), String(positions[blade])]] : [])),
  ),
  [ALL_BLADES]: windType === '1' ? sharedPosition(positions) : NO_POSITION,
});
