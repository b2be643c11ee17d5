import type { AppState } from '@/app/core/AppState';
import { defineSlot } from '@/app/core/points';
import type { ApplianceType } from '@/appliances/model/ApplianceType';

/** An accessory that is connected to the phone and not to the cloud, such as a cooking probe, while it's active. */
export const activeAccessory = defineSlot({
  of: (_state: AppState): { id: string; applianceTypeName: ApplianceType } | undefined => undefined,
});
