import { useNow } from '@/app/core/useNow';
import type { ShadowParameters } from '../model/Appliance';
import { isUpdateRecent } from '../model/isUpdateRecent';

/** Whether these values are recent. Renders again when they have become old. */
export const useIsUpdateRecent = (parameters: ShadowParameters | undefined): boolean =>
  useNow((now) => isUpdateRecent(parameters, now));
