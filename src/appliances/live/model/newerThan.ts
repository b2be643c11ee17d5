import type { ShadowParameter, ShadowParameters } from '../../model/Appliance';
import { parameterOf } from '../../model/parameterOf';

/** A value dated further ahead comes from a wrong clock, and must not shut out all later ones. */
const AHEAD_MS = 5 * 60_000;

function isNewer(value: ShadowParameter | undefined, known: ShadowParameter | undefined) {
  if (!value || !known || known.isGuess) return true;
  const [time, knownTime] = [Date.parse(value.lastUpdate), Date.parse(known.lastUpdate)];
  if (time === knownTime) return value.parNewVal !== known.parNewVal;
  return !(time < knownTime) || knownTime > Date.now() + AHEAD_MS;
}

const those = (changes: ShadowParameters, known: ShadowParameters, counts: typeof isNewer): ShadowParameters =>
  Object.fromEntries(Object.entries(changes).filter(([name, value]) => counts(value, parameterOf(known, name))));

/** The broker may deliver a message late, or twice: only what is newer than the known values counts. */
export const newerThan = (known: ShadowParameters, changes: ShadowParameters) => those(changes, known, isNewer);

/** Notices and snapshots repeat an appliance's whole status: of them only other values count. */
export const differentFrom = (known: ShadowParameters, changes: ShadowParameters) =>
  those(changes, known, (value, was) => (value?.parNewVal !== was?.parNewVal || !!was?.isGuess) && isNewer(value, was));
