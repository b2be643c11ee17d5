import { colors } from '@/_shared/design-system/model/legacyColors';
import type { Band } from '../../air-quality/model/bands';

const band = (name: string, from: number, range: string, color: string, textColor: string) => ({
  from,
  range,
  title: `AS.DUST_INFO_DRAWER.${name}_LEVEL`,
  description: `AS.DUST_INFO_DRAWER.${name}_DESCRIPTION`,
  color,
  textColor,
});

export const dataDustInfoDrawer = [
  band('LOW', 0, '0 -\r\n10.000', colors.lightishGreen, colors.greenPea),
  band('MEDIUM', 10_000, '10.000 -\r\n120.000', colors.orangeYellow, colors.orangeDarkYellow),
  band('HIGH', 30_000, '30.000 -\r\n140.000', colors.ecstasy, colors.ecstasyDark),
  band('VERY_HIGH', 40_000, '40.000 -\r\n150.000', colors.red2, colors.darkRed),
] as const;

export const dustBands: readonly Band[] = dataDustInfoDrawer.map((row) => ({ ...row, colorText: row.textColor }));

/** The ranges overlap: a total belongs to the last range whose start it has reached. */
export const dustBandOf = (total: number | undefined) =>
  total === undefined ? undefined : dustBands[dataDustInfoDrawer.filter(({ from }) => total >= from).length - 1];

export const isTimeToDust = (total: number | undefined) => total !== undefined && total >= dataDustInfoDrawer[2].from;
