import type { Appliance, ApplianceConnectionState } from './Appliance';
import type { CommandPayload } from './CommandPayload';

/** A command as the cloud remembers it. The times, ISO 8601, say how far it has come. */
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

/** An entry of the appliance list: the record, and beside it what else its status is worked out from. */
export interface ListedAppliance extends Appliance {
  commandHistory?: CommandHistory;
  /** The running program; empty when none runs. */
  activity?: Record<string, unknown>;
  lastConnEvent?: ConnectionEvent;
}
