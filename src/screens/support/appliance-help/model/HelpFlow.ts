import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { Appliance } from '@/appliances/model/Appliance';

/** Its texts may be keys. */
export interface HelpSlide {
  title: string;
  description: string;
  image?: string;
}

/** What the last slide's button does. */
export type HelpEnding =
  /** Nothing is to be recorded: back to where the person came from. */
  | 'maintenanceReturn'
  /** Asks whether it's done only when the maintenance page has led here. */
  | 'confirmation'
  | 'coilDust'
  | 'waterTank'
  | 'waterFilter'
  /** Asks, and then ends the reminders about the filter. */
  | 'filterClaim'
  /** Asks, and then sets the counter back. */
  | 'completion'
  | 'troubleshooting';

export interface HelpFlow {
  /** A value of `TutorialParamsApplianceHelp`, or a family's own. */
  tutorial: string;
  /** Without them it's meant for every appliance. */
  types?: readonly string[];
  isFor?: (appliance: Appliance) => boolean;
  /** A key. */
  title: string;
  slides: readonly HelpSlide[];
  ending: HelpEnding;
  /** The maintenance counter that starts anew when the work is done. */
  counter?: CounterName;
}
