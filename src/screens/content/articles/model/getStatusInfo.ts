/*
 * Turns a promotion's status into a label key and a flag. The flag is derived from the label, so a
 * status that is mapped to the available label counts as available without a second list.
 */
import { PROMO_STATUS } from './contentEnums';

const AVAILABLE = 'MARKETING.ENERGY_PROVIDER.AVAILABLE_LABEL';

const labels = new Map<string | undefined, string>([
  [PROMO_STATUS.PARTNER_PROMO, AVAILABLE],
  [PROMO_STATUS.TRESK_PROMO, AVAILABLE],
  [PROMO_STATUS.PELVA_PROMO, AVAILABLE],
  [PROMO_STATUS.MORDAN_PROMO, AVAILABLE],
  [PROMO_STATUS.NOT_AVAILABLE, 'MARKETING.ENERGY_PROVIDER.NOT_AVAILABLE_LABEL'],
]);

/** `label` is a key. */
export function getStatusInfo(status?: string) {
  // An undefined or unlisted status becomes "coming soon", which also makes `isAvailable` false.
  const label = labels.get(status) ?? 'MARKETING.ENERGY_PROVIDER.COMING_SOON_LABEL';
  return { label, isAvailable: label === AVAILABLE };
}
