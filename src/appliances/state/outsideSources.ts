import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';
import type { Appliance } from '../model/Appliance';

/** Data of other subsystems that the appliances need. They implement these functions. */
export const outsideSources = defineSlot({
  /** Accessories that are paired with this phone. They are part of the list, although the cloud doesn't know them. */
  getAccessories: (_state: AppState): readonly Appliance[] => [],
});
