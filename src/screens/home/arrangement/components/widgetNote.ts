import { translate } from '@/app/core/translate';
import { withUnit } from '@/app/core/units';

/** The label beside a widget that is new, inactive or being activated. */
export function widgetNote({ isOff, isNew, progress }: { isOff: boolean; isNew: boolean; progress?: number }) {
  if (progress !== undefined) return withUnit(progress * 100, '%', 0);
  if (isOff) return translate('HUBS.WIDGETS.OFF');
  return isNew ? translate('GLOBALS.GENERAL.NEW') : undefined;
}
