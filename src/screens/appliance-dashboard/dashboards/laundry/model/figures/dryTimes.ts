import { isTD } from '@/appliances/model/ApplianceType';
import { Brand } from '@/appliances/model/Brand';

/** Dryers of the first brand number their drying times; the others tell them in minutes. */
export const hasDryTimeMMFunc = (applianceType: string | undefined, brand: string | undefined) =>
  isTD(applianceType) && brand !== Brand.tresk;
