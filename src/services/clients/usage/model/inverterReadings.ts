import { chance } from './chance';
import { BATTERY_KWH, energyOf, solarDay } from './solarHouse';

const BATTERY_VOLTS = 52;
const PHASES = [1, 2, 3] as const;
/** The strings of solar panels, each with its share of the total power. */
const STRINGS = [
  [1, 0.45],
  [2, 0.35],
  [3, 0.2],
] as const;

/** A sunny morning, at which all energy flows are above zero. */
export const BRIGHT_MORNING = new Date(2026, 3, 12, 10);

const tenths = (value: number) => String(Math.round(value * 10) / 10);
const watts = (kilowatts: number) => String(Math.round(kilowatts * 1000));

const batteryStatusOf = (charging: number) => (charging === 0 ? '0' : charging > 0 ? '1' : '2');

/**
 * The inverter's status at a given time. Power from the grid and into the battery is positive, the opposite directions
 * are negative.
 */
export function inverterReadings(now: Date): Record<string, string> {
  const past = solarDay(now).filter(({ at }) => at <= now);
  const { sun, house, charged, discharged, exported, imported, stored } = past.at(-1)!;
  const grid = imported - exported;
  const charging = charged - discharged;
  const voltage = (phase: number) => 229 + Math.round(3 * chance('grid', phase, Math.floor(now.getTime() / 60_000)));

  const phases = PHASES.flatMap((phase) => {
    const volts = voltage(phase);
    return [
      [`inverterVoltageAc${phase}`, String(volts)],
      [`inverterCurrentAc${phase}`, tenths(((house - grid) * 1000) / 3 / volts)],
      [`gridPhase${phase}Voltage`, String(volts)],
      [`gridPhase${phase}Current`, tenths((grid * 1000) / 3 / volts)],
      [`gridPhase${phase}Power`, watts(grid / 3)],
    ];
  });
  const strings = STRINGS.flatMap(([string, share]) => {
    const volts = sun > 0 ? 380 : 0;
    return [
      [`pvInput${string}Voltage`, String(volts)],
      [`pvInput${string}Current`, volts ? tenths((sun * share * 1000) / volts) : '0'],
      [`pvInput${string}Power`, watts(sun * share)],
    ];
  });
  return {
    ...Object.fromEntries([...phases, ...strings]),
    batteryStatus: batteryStatusOf(charging),
    batterySOC: String(Math.round((100 * stored) / BATTERY_KWH)),
    batteryCapacity: watts(BATTERY_KWH),
    batteryVoltage: String(BATTERY_VOLTS),
    batteryCurrent: tenths((charging * 1000) / BATTERY_VOLTS),
    dailyProduction: tenths(energyOf(past, 'sun')),
    dailyConsumption: tenths(energyOf(past, 'house')),
  };
}
