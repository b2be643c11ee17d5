import { bandsOf } from '../../air-quality/model/bands';

const starts = [0, 10_000, 30_000, 40_000];

export const dataDustInfoDrawer = bandsOf('AS.DUST_INFO_DRAWER', [
  '0 -\r\n10.000',
  '10.000 -\r\n120.000',
  '30.000 -\r\n140.000',
  '40.000 -\r\n150.000',
]);

/** The ranges overlap: a total belongs to the last range whose start it has reached. */
export const dustBandOf = (total: number | undefined) =>
  total === undefined ? undefined : dataDustInfoDrawer[starts.filter((start) => total >= start).length - 1];

export const isTimeToDust = (total: number | undefined) => total !== undefined && total >= starts[2]!;
