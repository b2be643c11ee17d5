/**
 * Both tables are searched from the top, so their order matters: the first holds lower limits, the
 * second upper ones.
 */
const kitIcons = [
  [90, 'IconFullBattery'],
  [60, 'IconHighBattery'],
  [40, 'IconMediumBattery'],
  [10, 'IconLowBattery'],
] as const;

/** For the probes of an oven. */
export const kitBatteryIcon = (level: number) => kitIcons.find(([least]) => level >= least)?.[1] ?? 'IconEmptyBattery';

/**
 * A missing level becomes NaN, which fails each comparison and gives 'BatteryStatusFull'.
 */
const statusIcons = [
  [25, 'BatteryStatus25'],
  [50, 'BatteryStatus50'],
  [75, 'BatteryStatus75'],
] as const;

/** For the stand-alone probe. */
export const batteryStatusIcon = (level = Number.NaN) =>
  level === 0 ? 'BatteryStatus0' : (statusIcons.find(([most]) => level <= most)?.[1] ?? 'BatteryStatusFull');
