import { timeOf } from '@/app/core/timeOf';
import type { Appliance, ShadowParameter } from './Appliance';
import type { ListedAppliance } from './ApplianceSnapshot';
import { parameterOf } from './parameterOf';

/** How long the app's own guess counts more than the cloud's list. */
const GUESS_MS = 30_000;

export function isNewer(known: ShadowParameter | undefined, than: ShadowParameter | undefined) {
  if (!known) return false;
  const time = timeOf(known.lastUpdate);
  if (known.isGuess && Date.now() - time > GUESS_MS) return false;
  return time > timeOf(than?.lastUpdate ?? '1970-01-01');
}

/** The broker may have reported a change of the connection since the list was made. */
function newerConnection(
  { connectionStatus, lastConnEvent, lastShadow }: ListedAppliance,
  known: Appliance['connectionStatus'],
) {
  const at = connectionStatus?.at ?? lastConnEvent?.timestampEvent;
  if (at === undefined) return connectionStatus;
  const knownAt = known?.at ?? 0;
  if (!(knownAt > at)) return { ...connectionStatus, at };
  // It may have been the end of a former connection, if the appliance has reported something since.
  const hasReported = Object.values(lastShadow?.parameters ?? {}).some((value) => timeOf(value?.lastUpdate) > knownAt);
  const isBack = known?.category === 'DISCONNECTED' && connectionStatus?.category === 'CONNECTED' && hasReported;
  return isBack ? { ...connectionStatus, at: knownAt + 1 } : known;
}

/** The start of its last program; with the end too if that's known, which then sorts it behind. */
export const stageOf = ({ lastActivity }: Pick<Appliance, 'lastActivity'>) =>
  `${lastActivity?.activityStarted ?? ''} ${lastActivity?.activityEnded ?? ''}`;

/**
 * Merges an appliance from the cloud's list with the values that it has reported since the request, with its newest
 * connection status and program, and with the unit that is currently shown.
 */
export function withNewerValues<T extends ListedAppliance>(received: T, known: Appliance | undefined): T {
  const connectionStatus = newerConnection(received, known?.connectionStatus);
  const dated = { ...received, ...(connectionStatus && { connectionStatus }) };
  if (!known) return dated;
  const own = received.lastShadow?.parameters ?? {};
  const newer = Object.entries(known.lastShadow?.parameters ?? {}).filter(([name, value]) =>
    isNewer(value, parameterOf(own, name)),
  );
  return {
    ...dated,
    ...(stageOf(known) > stageOf(received) && { lastActivity: known.lastActivity }),
    ...(known.unitName && !received.unitName && { unitName: known.unitName }),
    ...(newer.length > 0 && { lastShadow: { parameters: { ...own, ...Object.fromEntries(newer) } } }),
  };
}
