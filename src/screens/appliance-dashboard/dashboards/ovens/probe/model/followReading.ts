import type { LastScan, ProbeReading, StandAloneProbeErrors, StandAloneProbeStatus } from './Probe';
import { ALL_ARMED, type AlertFlags, type CookingAlert, type ProbeProgram, type Sample } from './ProbeProgram';

/** The alerts for "nearly done" and "overcooked" are this far from the target. */
export const MARGIN_DEGREES = 5;
export const LOW_CHARGE = 15;
const UNCHARGED = 3;
const FAINTEST_DBM = -90;
/** The sensor's range in °C. */
const MEASURES = { from: -10, to: 100 };
/** The curve gets a sample when the temperature changes by a degree, within these limits for the interval. */
const SAMPLE_SECONDS = { soonest: 5, latest: 120 };

/** After such a time without a reading the food may have become ready unseen. */
const BREAK_SECONDS = 300;

interface ErrorRule {
  error: StandAloneProbeErrors;
  holds: (reading: ProbeReading) => boolean;
  /** The probe can be used in spite of this error. */
  isMild?: true;
}

/** In order of severity, most severe first. */
const errorRules: readonly ErrorRule[] = [
  { error: 'probeShortFailure', holds: ({ fault }) => fault === 'probeShortFailure' },
  { error: 'probeOpenFailure', holds: ({ fault }) => fault === 'probeOpenFailure' },
  { error: 'probeOverTemperature', holds: ({ temperature }) => temperature > MEASURES.to },
  { error: 'probeUnderTemperature', holds: ({ temperature }) => temperature < MEASURES.from },
  { error: 'probeUncharged', holds: ({ batteryLevel }) => batteryLevel <= UNCHARGED },
  { error: 'probeLowCharge', holds: ({ batteryLevel }) => batteryLevel <= LOW_CHARGE, isMild: true },
  { error: 'probeFar', holds: ({ rssi = 0 }) => rssi < FAINTEST_DBM, isMild: true },
];

const coldestOf = ({ startTemp = Infinity, stepsCooking }: ProbeProgram) =>
  Math.min(startTemp, ...stepsCooking.map(({ temp }) => temp));

/**
 * Whether the food has warmed up to a temperature. What the probe has brought along doesn't count: it may still be hot
 * from the last dish.
 */
export const hasWarmedTo = (degrees: number, cooking: ProbeProgram, temperature: number | undefined) =>
  temperature !== undefined && temperature >= degrees && coldestOf(cooking) < degrees;

/** The temperature that triggers each alert, in ascending order of urgency. */
const thresholdsOf = ({ firstTargetTemperature, targetTemperature }: ProbeProgram) =>
  [
    ['tempIncreased', targetTemperature - MARGIN_DEGREES],
    ['firstTarget', firstTargetTemperature || Infinity],
    ['finalTarget', targetTemperature],
    ['overcooking', targetTemperature + MARGIN_DEGREES],
  ] as const;

/** The curve, and the start temperature, begin where the probe stops cooling down to the food. */
function sampled(cooking: ProbeProgram, temp: number, time: number): ProbeProgram {
  const { stepsCooking, targetTemperature, startTemp = Infinity } = cooking;
  const last = stepsCooking.at(-1);
  const isReady = [targetTemperature, targetTemperature + MARGIN_DEGREES].some((from) =>
    hasWarmedTo(from, cooking, temp),
  );
  const isTargetTemp = isReady && !stepsCooking.some((sample) => sample.isTargetTemp);
  const age = time - (last?.time ?? 0);
  const hasMoved = Math.abs(temp - (last?.temp ?? temp)) >= 1 && age >= SAMPLE_SECONDS.soonest;
  if (!isTargetTemp && !hasMoved && age < SAMPLE_SECONDS.latest) return cooking;
  const sample: Sample = { time, temp, ...(isTargetTemp && { isTargetTemp }) };
  const isCoolingDown = temp < startTemp && stepsCooking.every((earlier) => earlier.temp <= startTemp);
  return isCoolingDown
    ? { ...cooking, startTemp: temp, stepsCooking: [sample] }
    : { ...cooking, stepsCooking: [...stepsCooking, sample] };
}

interface Followed {
  scan: LastScan;
  status: StandAloneProbeStatus;
  /** The same object if the curve has no new sample. */
  cooking?: ProbeProgram;
  /** If several alerts are triggered at once, only the most urgent one is shown, but all are marked as done. */
  call?: { alert: CookingAlert | 'alreadyHot'; flags: AlertFlags };
}

/** Evaluates a reading: errors, curve and alerts. `now` is in seconds since 1970. */
export function followReading(
  reading: ProbeReading,
  now: number,
  cooking?: ProbeProgram,
  armed: AlertFlags = ALL_ARMED,
): Followed {
  const rule = errorRules.find(({ holds }) => holds(reading));
  const temperature = reading.fault ? undefined : reading.temperature;
  const scan = { lastTimeScanned: now, temperature, batteryLevel: reading.batteryLevel, error: rule?.error };
  if (!cooking) return { scan, status: rule && !rule.isMild ? 'ERROR' : 'NO_ACTIVITY' };
  if (temperature === undefined) return { scan, status: 'COOKING', cooking };

  const followed = { scan, status: 'COOKING', cooking: sampled(cooking, temperature, now) } as const;
  const passed = thresholdsOf(cooking).filter(([alert, from]) => temperature >= from && armed[`${alert}Alert`]);
  const due = passed.findLast(([, from]) => hasWarmedTo(from, cooking, temperature));
  if (!due) {
    const isFirst = now - (cooking.stepsCooking.at(-1)?.time ?? 0) > BREAK_SECONDS;
    return isFirst && passed.length > 0 ? { ...followed, call: { alert: 'alreadyHot', flags: armed } } : followed;
  }
  const flags = { ...armed };
  for (const [alert] of passed) flags[`${alert}Alert`] = false;
  return { ...followed, call: { alert: due[0], flags } };
}

/** The progress from the start temperature to the target, in per cent. */
export function progressOf({ startTemp = Infinity, targetTemperature }: ProbeProgram, temperature: number) {
  if (startTemp >= targetTemperature) return 0;
  return Math.min(100, Math.max(0, ((temperature - startTemp) / (targetTemperature - startTemp)) * 100));
}
