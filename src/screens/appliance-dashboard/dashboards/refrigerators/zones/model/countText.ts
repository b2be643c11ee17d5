import { translate } from '@/app/core/translate';

/** "8 items", "1 to use up soon". Without a count it invites a look. */
export function countText(what: 'STORED' | 'EXPIRING', count: number | undefined) {
  if (count === undefined) return translate('REF.ZONE_CARD.OPEN_FOOD');
  return translate(`REF.ZONE_CARD.${what}_${['NONE', 'ONE'][count] ?? 'MANY'}`, { count });
}
