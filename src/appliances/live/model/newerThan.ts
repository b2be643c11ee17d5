import { timeOf } from '@/app/core/timeOf';
import type { ShadowParameter, ShadowParameters } from '../../model/Appliance';
import { parameterOf } from '../../model/parameterOf';

/** Timestamps further in the future come from a wrong clock. Without this limit all later values would be ignored. */
const AHEAD_MS = 5 * 60_000;

function isNewer(value: ShadowParameter | undefined, known: ShadowParameter | undefined) {
  if (!value || !known || known.isGuess) return true;
  const [time, knownTime] = [timeOf(value.lastUpdate), timeOf(known.lastUpdate)];
  if (time === knownTime) return value.parNewVal !== known.parNewVal;
  return !(time < knownTime) || knownTime > Date.now() + AHEAD_MS;
}

const those = (changes: ShadowParameters, known: ShadowParameters, counts: typeof isNewer): ShadowParameters =>
  Object.fromEntries(Object.entries(changes).filter(([name, value]) => counts(value, parameterOf(known, name))));

/** Filters values by their timestamps, since the broker may deliver a message late or twice. */
export const newerThan = (known: ShadowParameters, changes: ShadowParameters) => those(changes, known, isNewer);

/** Filters values that have changed, since notices and snapshots always contain the whole status. */
export const differentFrom = (known: ShadowParameters, changes: ShadowParameters) =>
  those(changes, known, (value, was) => (value?.parNewVal !== was?.parNewVal || !!was?.isGuess) && isNewer(value, was));
