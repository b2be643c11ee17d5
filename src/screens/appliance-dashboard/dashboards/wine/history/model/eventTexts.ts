/*
 * Turns a wine event and its moment into the text, icon and date that are displayed. The text and
 * the icon depend on the same test, so they always agree: any event other than the two kinds of
 * adding counts as a removal.
 */
import { cloudDateOf, isoDay, twoDigits, type Moment } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { GlyphName } from '@/media/icons/model/glyphs';
import { WCEventType } from '../../model/wineEnums';

const isAdded = (event: WCEventType) => event === WCEventType.ADDED || event === WCEventType.ADDED_ONE;

export const getActionText = (event: WCEventType): string =>
  translate(`WC.VIRTUAL_WINE_CELLAR_VALUE.FILTER_${isAdded(event) ? 'ADDED' : 'REMOVED'}`);

export const getActionIcon = (event: WCEventType): GlyphName =>
  isAdded(event) ? 'winecellar-new-bottle' : 'winecellar-remove-bottle';

/** "Today", "Yesterday", or "03.02.2026". */
export function getFormattedDate(moment: Moment, now: Date): string {
  const date = cloudDateOf(moment);
  const day = isoDay(date);
  if (day === isoDay(now)) return translate('WC.WINE_HISTORY.TODAY');
  // The constructor accepts day 0 and rolls back a month, so on 1 March 2026 this is 28 February.
  const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  if (day === isoDay(yesterday)) return translate('WC.WINE_HISTORY.YESTERDAY');
  return [twoDigits(date.getDate()), twoDigits(date.getMonth() + 1), date.getFullYear()].join('.');
}
