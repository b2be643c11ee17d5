import type { CommandPayload } from '@/appliances/model/CommandPayload';

/** An appliance, and the inverter that runs it on solar energy. */
export type PresetAddress = { inverterMacAddress: string; applianceMacAddress: string };
export type PresetWrite<Body> = PresetAddress & { body: Body };

/** A day as "YYYY-MM-DD", and two local times on it as "HH:mm". */
export interface ScenarioSlot {
  date: string;
  start: string;
  end: string;
}

/** A scenario: one program, which the inverter starts once, when the sun allows it within a slot. */
export interface InverterPreset {
  /** Its `macAddress` names the appliance. */
  command?: Partial<CommandPayload>;
  timeSlot?: Partial<ScenarioSlot>;
  /** Until the program has been started. */
  isActive?: boolean;
  /** Minutes, UTC less local time. */
  timezoneOffset?: number;
}

/** A rule on the inverter's side, by which an appliance runs on solar energy day after day. */
export interface RuleEngineRecord {
  PK?: string;
  SK?: string;
  macAddress?: string;
  applianceType?: string;
  isActive?: boolean;
  /** "Off", "Standby", or the name of what it runs now. */
  runningScenario?: string;
  /** "HH:mm". */
  settings?: { timeStart?: string; timeEnd?: string };
  timezoneOffset?: number;
  command?: { programName?: string; parameters?: Readonly<Record<string, string | undefined>> };
}
