import type { DaysWeek } from '../../configuration/model/configEnums';

/** The settings for delaying a dishwasher until energy is cheap. An empty object until they are first saved. */
export interface EcoDelayStart {
  isActive?: boolean;
  plan?: 'single' | 'multi';
  /** The cheap hours of each day, from 0 to 23. */
  hours?: Partial<Record<DaysWeek, readonly number[]>>;
}

/** The eco delay options of an appliance. An empty object if it doesn't have the feature. */
export interface EcoDelayAppliances {
  /** True until the settings are first saved. */
  firstConfiguration?: boolean;
  slotsSuggested?: boolean;
}
