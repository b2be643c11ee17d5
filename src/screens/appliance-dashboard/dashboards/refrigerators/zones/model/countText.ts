import { translate } from '@/app/core/translate';

/** "8 items", "1 to check". If the count is unknown, a text that invites to open the list. */
export function countText(what: 'STORED' | 'EXPIRING', count: number | undefined) {
  if (count === undefined) return translate('REF.ZONE_CARD.OPEN_FOOD');
  return translate(`REF.ZONE_CARD.${what}`, { count });
}
