import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import type { ExpirationInfos } from './expiry';

/** The colour of an item's circle and the text below its date; undefined if there are ten days or more left. */
export function expiryLook({ isDateExpired, expiresIn3Days, expiresIn10Days, difference }: ExpirationInfos) {
  if (isDateExpired) {
    const text = translate(difference === 1 ? 'REF.INVENTORY.DUE_TODAY' : 'REF.INVENTORY.EXPIRED');
    return { circle: colors.red, color: colors.red, text };
  }
  if (!expiresIn10Days) return undefined;
  const text = translate('REF.INVENTORY.DAYS_LEFT', { count: difference });
  return expiresIn3Days
    ? { circle: colors.ecstasy, color: colors.orangeYellow, text }
    : { circle: colors.supernova, color: colors.doveGrey, text };
}
