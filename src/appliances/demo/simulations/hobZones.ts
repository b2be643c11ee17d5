type Values = Readonly<Record<string, string | undefined>>;

export type HobStep = readonly [power: number, minutes: number];

/** How long food takes to reach the probe's temperature. */
const PROBE_MINUTES = 12;

/** The zone that a command names, by its number or by its bit. */
export const zoneOf = ({ zone, zoneMap }: Values) =>
  (zoneMap ? Math.log2(Number.parseInt(zoneMap, 16)) + 1 : Number(zone)) || undefined;

/** A start without a program only sets the limit of power. */
export const setsLimit = ({ prCode }: Values) => prCode === '0';

export const stepsOf = (values: Values): HobStep[] =>
  [1, 2, 3, 4, 5].flatMap((phase) => {
    const [power = 0, minutes, degrees] = ['Power', 'Time', 'Temp'].map(
      (name) => Number(values[`prPhase${phase}_${name}`]) || 0,
    );
    return power ? [[power, minutes || (degrees && values.probe === '1' ? PROBE_MINUTES : 0)] as const] : [];
  });

export const minutesOf = (steps: readonly HobStep[]) => steps.reduce((sum, [, minutes]) => sum + minutes, 0);

/** What a zone reports with so many minutes left. */
export function cookingAt(steps: readonly HobStep[], left: number, highestPower = Infinity) {
  const index = Math.max(
    0,
    steps.findIndex((_, step) => minutesOf(steps.slice(step + 1)) < left),
  );
  return {
    prPhase: String(index + 1),
    power: String(Math.min(steps[index]?.[0] ?? 0, highestPower)),
    remainingTimeHH: String(Math.floor(left / 60)),
    remainingTimeMM: String(left % 60),
  };
}

export const switchedOff = {
  onOffStatus: '0',
  prCode: '0',
  prPhase: '0',
  power: '0',
  sensorAlgoId: '0',
  remainingTimeHH: '0',
  remainingTimeMM: '0',
};

/** The values under the names of one zone. */
export const ofZone = <Value>(zone: number, values: Readonly<Record<string, Value>>) =>
  Object.fromEntries(Object.entries(values).map(([name, value]) => [`${name}Z${zone}`, value]));
