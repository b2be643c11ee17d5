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
  /** Goes back without recording anything. */
  | 'maintenanceReturn'
  /** Asks whether it's done, but only if opened from the maintenance page. */
  | 'confirmation'
  | 'coilDust'
  | 'waterTank'
  | 'waterFilter'
  /** Asks whether it's done, then stops the reminders about the filter. */
  | 'filterClaim'
  /** Asks whether it's done, then resets the counter. */
  | 'completion'
  | 'troubleshooting';

export interface HelpFlow {
  /** A value of `TutorialParamsApplianceHelp`, or a family's own. */
  tutorial: string;
  /** Undefined for all types. */
  types?: readonly string[];
  isFor?: (appliance: Appliance) => boolean;
  /** A key. */
  title: string;
  slides: readonly HelpSlide[];
  ending: HelpEnding;
  /** The maintenance counter that is reset when the work is done. */
  counter?: CounterName;
}
