import type { Appliance, ApplianceConnectionState } from './Appliance';
import type { CommandPayload } from './CommandPayload';

/** A command in the cloud's history. Its timestamps (ISO 8601) show its progress. */
export interface CommandHistory {
  command?: Partial<CommandPayload>;
  timestampAccepted?: string;
  timestampExecuted?: string;
}

export interface ConnectionEvent {
  category: ApplianceConnectionState;
  macAddress: string;
  /** ISO 8601. */
  instantTime: string;
  timestampEvent: number;
}

/** An entry of the appliance list: the record, with further data to determine its status. */
export interface ListedAppliance extends Appliance {
  /** Missing or an empty object if it was never sent a command. */
  commandHistory?: CommandHistory;
  /** The running program; missing or an empty object when none runs. */
  activity?: Record<string, unknown>;
  lastConnEvent?: ConnectionEvent;
}
