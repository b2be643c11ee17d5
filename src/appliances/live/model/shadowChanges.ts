import { MINUTE_MS } from '@/app/core/durations';
import { timeOf } from '@/app/core/timeOf';
import type { ShadowParameters } from '../../model/Appliance';
import type { MqttEvent } from './MqttEvent';

interface StatusChange {
  timestamp: string | number;
  parameters: { parName: string; parNewVal?: string | number | null; parOldVal?: string | number | null }[];
}

const STATUS_EVENTS = new Set(['STATUS_CHANGE', 'CYCLEACTIVITYSTART', 'CYCLEACTIVITYEND']);

const CLOCK_ERROR_MS = 5 * MINUTE_MS;
/** A late message looks as if the phone's clock were fast, so the one that took the least time counts. */
let leastDelay = Infinity;

/** When a value was reported, by the phone's clock; undefined if that's about the time of its timestamp. */
function receivedAt(told: number): number | undefined {
  const now = Date.now();
  if (told > now + CLOCK_ERROR_MS) return now;
  leastDelay = Math.min(leastDelay, now - told);
  return leastDelay > CLOCK_ERROR_MS ? told + leastDelay : undefined;
}

/** The new values in an event; undefined for other kinds of events. */
export function shadowChangesOf({ category = '', data }: MqttEvent): ShadowParameters | undefined {
  if (!STATUS_EVENTS.has(category)) return undefined;
  // In notices about a program's start and end, the status change is nested in `message`.
  const { parameters, timestamp } = (data.message ?? data) as Partial<StatusChange>;
  if (!Array.isArray(parameters)) return undefined;
  const told = timeOf(timestamp) || Date.now();
  const lastUpdate = new Date(told).toISOString();
  const received = receivedAt(told);
  return Object.fromEntries(
    parameters
      .filter((parameter) => typeof parameter?.parName === 'string' && parameter.parNewVal != null)
      .map(({ parName, parNewVal, parOldVal }) => [
        parName,
        {
          parNewVal: String(parNewVal),
          lastUpdate,
          ...(received !== undefined && { receivedAt: received }),
          ...(parOldVal != null && { parOldVal: String(parOldVal) }),
        },
      ]),
  );
}
