import type { ShadowParameters } from '../../model/Appliance';
import type { MqttEvent } from './MqttEvent';

interface StatusChange {
  /** ISO 8601, UTC. */
  timestamp: string;
  parameters: { parName: string; parNewVal?: string | number | null; parOldVal?: string | number | null }[];
}

const STATUS_EVENTS = new Set(['STATUS_CHANGE', 'CYCLEACTIVITYSTART', 'CYCLEACTIVITYEND']);

/** The new values in an event; undefined for other kinds of events. */
export function shadowChangesOf({ category = '', data }: MqttEvent): ShadowParameters | undefined {
  if (!STATUS_EVENTS.has(category)) return undefined;
  // In notices about a program's start and end, the status change is nested in `message`.
  const { parameters, timestamp } = (data.message ?? data) as Partial<StatusChange>;
  if (!Array.isArray(parameters)) return undefined;
  const lastUpdate = Number.isNaN(Date.parse(timestamp ?? '')) ? new Date().toISOString() : timestamp!;
  return Object.fromEntries(
    parameters
      .filter((parameter) => typeof parameter?.parName === 'string' && parameter.parNewVal != null)
      .map(({ parName, parNewVal, parOldVal }) => [
        parName,
        { parNewVal: String(parNewVal), lastUpdate, ...(parOldVal != null && { parOldVal: String(parOldVal) }) },
      ]),
  );
}
