import type { DaysWeek } from '../../configuration/model/configEnums';

/** When a dishwasher may wait for cheap energy. Empty until somebody has set it up. */
export interface EcoDelayStart {
  isActive?: boolean;
  plan?: 'single' | 'multi';
  /** The cheap hours of each day, from 0 to 23. */
  hours?: Partial<Record<DaysWeek, readonly number[]>>;
}

/** What eco delay start offers to an appliance; empty where it isn't offered. */
export interface EcoDelayAppliances {
  /** Nobody has set it up yet. */
  firstConfiguration?: boolean;
  slotsSuggested?: boolean;
}
