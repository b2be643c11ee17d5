import type { Appliance, ShadowParameter } from './Appliance';
import { parameterOf } from './parameterOf';

const isNewer = (known: ShadowParameter | undefined, than: ShadowParameter | undefined) =>
  known !== undefined && Date.parse(known.lastUpdate) > Date.parse(than?.lastUpdate ?? '1970-01-01');

/**
 * Merges an appliance from the cloud's list with the values that it has reported since the request, and with the unit
 * that is currently shown.
 */
export function withNewerValues<T extends Appliance>(received: T, known: Appliance | undefined): T {
  if (!known) return received;
  const own = received.lastShadow?.parameters ?? {};
  const newer = Object.entries(known.lastShadow?.parameters ?? {}).filter(([name, value]) =>
    isNewer(value, parameterOf(own, name)),
  );
  return {
    ...received,
    ...(known.unitName && !received.unitName && { unitName: known.unitName }),
    ...(newer.length > 0 && { lastShadow: { parameters: { ...own, ...Object.fromEntries(newer) } } }),
  };
}
