import type { Appliance } from '@/appliances/model/Appliance';

/** Values by parameter name. Undefined ones are left out of messages. */
export type Values = Readonly<Record<string, string | undefined>>;

/** A command to a demo appliance, with the state that its simulation needs. */
export interface DemoRun {
  /** As it was when the command came. */
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'unitName' | 'lastShadow'>;
  /** All values that it has reported since the demo began, by their full names. Each message updates it. */
  reported: Map<string, string>;
  /** Without "PROGRAMS." before it. */
  programName: string;
  parameters: Values;
  /** How long the program takes, whatever the command says. */
  minutes: number;
  programType?: string;
  isFavorite?: boolean;
}
