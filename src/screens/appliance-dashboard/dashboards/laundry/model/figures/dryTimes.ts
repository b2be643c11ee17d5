import { isTD } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';

/** Dryers of the first brand use codes for the drying time, the others minutes. */
export const hasDryTimeMMFunc = (applianceType: string | undefined, brand: string | undefined) =>
  isTD(applianceType) && brand !== Brand.tresk;
