import type { Appliance } from '@/appliances/model/Appliance';

/** Values by parameter name. What has none is left out of messages. */
export type Values = Readonly<Record<string, string | undefined>>;

/** A command to a demo appliance, as its simulation sees it. */
export interface DemoRun {
  /** As it was when the command came. */
  appliance: Pick<Appliance, 'macAddress' | 'applianceTypeName' | 'unitName' | 'lastShadow'>;
  /** What it has said since the demo began, by the full names. Each message adds to it. */
  reported: Map<string, string>;
  /** Without "PROGRAMS." before it. */
  programName: string;
  parameters: Values;
  programType?: string;
  isFavorite?: boolean;
}
