import type { ComponentType } from 'react';
import type { CounterName } from '@/appliances/maintenance/model/ApplianceMaintenance';
import type { LaundryUnit } from '@/appliances/model/laundryUnits';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { IconProps } from '@/media/icons/model/IconData';
import type { TutorialParamsApplianceHelp } from '@/notifications/model/TutorialParamsApplianceHelp';

export type Tutorial = (typeof TutorialParamsApplianceHelp)[keyof typeof TutorialParamsApplianceHelp];

/** A program that the appliance runs empty. */
export interface CareCycle {
  /** The names under which a dictionary may have it. */
  programs: readonly string[];
  isLimestone?: boolean;
}

/** Something that is to be done again and again, and that the cloud counts down. */
export interface Care {
  kind: 'care';
  counter: CounterName;
  /** Its texts are `MAINTENANCE.CARE.${texts}.TITLE` and `.HOW`. */
  texts: string;
  /** The spray arms have a drawing of their own. */
  icon: ComponentType<IconProps> | 'sprayArms';
  /** What the counter counts; programs unless it says otherwise. */
  per?: 'day';
  /** A bar, unless it says otherwise. */
  look?: 'gauge';
  tutorial?: Tutorial;
  /** Identifies a cordless vacuum's filter for its help page. */
  filterCleaningName?: string;
  /** The program that does this task. The appliance then resets the counter itself. */
  cycle?: CareCycle;
}

export type MaintenanceSection =
  | Care
  | { kind: 'checkUp'; cycle: CareCycle }
  | { kind: 'tabs' | 'waterTank' | 'ovenPrograms' };

/** From the top of the page to its foot. Each unit of a laundry centre has its own. */
export type SectionsByType = { [Type in ApplianceType | `LC_${LaundryUnit}`]?: readonly MaintenanceSection[] };
