/*
 * Estimates a cycle's energy from fixed tables and hourly rates. The appliance type picks an
 * estimator: washers and washer-dryers go by temperature, length and program type, dishwashers by
 * eco index, and dryers by time alone. The result is rounded at the end, in one place.
 */
import type { Appliance } from '@/appliances/model/Appliance';

type Values = Readonly<Record<string, unknown>>;
type Command = { parameters?: Values; ancillaryParameters?: Values } | undefined;
type KWh = number | undefined;

/** kWh by temperature in °C. */
const washing: Readonly<Record<number, { short: number; long: number } | undefined>> = {
  0: { short: 0.11, long: 0.25 },
  20: { short: 0.16, long: 0.27 },
  30: { short: 0.38, long: 0.42 },
  40: { short: 0.54, long: 0.68 },
  50: { short: 0.62, long: 0.92 },
  60: { short: 0.65, long: 1.12 },
  90: { short: 0.71, long: 1.89 },
};
/**
 * Inclusive: at 40 °C, 70 minutes count as short and give 0.54, while 71 count as long and give
 * 0.68.
 */
const SHORT_MINUTES = 70;

/**
 * The keys are strings, so the lookup converts the index first: 4.5 becomes '4.5' and gives 0.84.
 */
const byEcoIndex = new Map([
  ['5', 0.73],
  ['4.5', 0.84],
  ['4', 0.93],
  ['3.5', 1.04],
  ['3', 1.13],
  ['2.5', 1.25],
  ['2', 1.36],
  ['1.5', 1.47],
  ['1', 1.52],
]);

/** kWh for drying: added to a wash, or per hour for drying only. */
const DRYING = 0.95;
const DRYER_PER_HOUR = 0.46;

function getExpectedEnergyConsumptionWMWD(command: Command, minutes: number | undefined): KWh {
  const { temp, dryTime, dryLevel, dryProgFlag } = command?.parameters ?? {};
  // Undefined without minutes or for a temperature that isn't in the table.
  const wash = minutes && washing[Number.parseFloat(String(temp))]?.[minutes <= SHORT_MINUTES ? 'short' : 'long'];
  // An unknown wash counts as 0 here, which leaves the drying share of 0.95. A long wash at 40 °C
  // gives 0.68 + 0.95 = 1.63.
  const washAndDry = (wash ?? 0) + DRYING;
  switch (command?.ancillaryParameters?.programType) {
    case 'W':
    case 'WS':
    case 'W+S':
      return wash;
    case 'D':
    case 'SD':
      // Drying only goes by time: 120 minutes give 0.95 × 2 = 1.9.
      return minutes && DRYING * (minutes / 60);
    case 'WD':
    case 'WDS':
      return washAndDry;
    case 'W+D':
    case 'W+D+S':
      // One value other than zero is enough to add drying. A missing value becomes NaN, which also
      // differs from 0, so callers have to fill in '0' to mean no drying.
      return [dryTime, dryLevel, dryProgFlag].some((value) => Number(value) !== 0) ? washAndDry : wash;
    default:
      return undefined;
  }
}

const getExpectedEnergyConsumptionDW = (command: Command): KWh =>
  byEcoIndex.get(String(command?.ancillaryParameters?.ecoIndex));

/**
 * 90 minutes give 0.46 × 1.5 = 0.69.
 */
const getExpectedEnergyConsumptionTD = (minutes = Number.NaN): KWh => DRYER_PER_HOUR * (minutes / 60);

const estimates: Readonly<Record<string, ((command: Command, minutes: number | undefined) => KWh) | undefined>> = {
  WM: getExpectedEnergyConsumptionWMWD,
  WD: getExpectedEnergyConsumptionWMWD,
  TD: (_, minutes) => getExpectedEnergyConsumptionTD(minutes),
  DW: getExpectedEnergyConsumptionDW,
};

interface Cycle {
  appliance: Pick<Appliance, 'applianceTypeName'>;
  scheduledCommand: Command;
  /** Minutes. */
  cycleDurationForEnergy?: number;
}

/** The program's expected energy in kWh from tables; undefined if they have no entry. */
export function getExpectedEnergyConsumption({ appliance, scheduledCommand, cycleDurationForEnergy }: Cycle): KWh {
  const estimate = estimates[appliance.applianceTypeName]?.(scheduledCommand, cycleDurationForEnergy);
  // Rounds to two decimals and turns the text from toFixed back into a number; undefined passes
  // through unrounded.
  return estimate && Number(estimate.toFixed(2));
}
