import type { CommandPayload } from '@/appliances/model/CommandPayload';

/** An appliance, and the inverter that starts it when there is solar energy. */
export type PresetAddress = { inverterMacAddress: string; applianceMacAddress: string };
export type PresetWrite<Body> = PresetAddress & { body: Body };

/** A day as "YYYY-MM-DD", and two local times on it as "HH:mm". */
export interface ScenarioSlot {
  date: string;
  start: string;
  end: string;
}

/** A scenario: the inverter starts one program once, when there is enough solar energy within a time slot. */
export interface InverterPreset {
  /** Its `macAddress` names the appliance. */
  command?: Partial<CommandPayload>;
  timeSlot?: Partial<ScenarioSlot>;
  /** True until the program has been started. */
  isActive?: boolean;
  /** UTC minus local time, in minutes. */
  timezoneOffset?: number;
}

/** A rule by which the inverter runs an appliance on solar energy every day. */
export interface RuleEngineRecord {
  PK?: string;
  SK?: string;
  /** The appliance that it was requested for. */
  macAddress?: string;
  applianceType?: string;
  isActive?: boolean;
  /** "Off", "Standby", or the name of the scenario that is running. */
  runningScenario?: string;
  /** "HH:mm". */
  settings?: { timeStart?: string; timeEnd?: string };
  timezoneOffset?: number;
  command?: { programName?: string; parameters?: Readonly<Record<string, string | undefined>> };
}
