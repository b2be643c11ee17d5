/*
 * Looks up an option's title by key. Drying time in minutes has its own title, and an empty result
 * reads "N/A".
 */
import { translate } from '@/app/core/translate';
import { optionRows } from '../options/optionRows';

/** The title of an option. */
export function mapCommandIdToCommandDesc(id: string | undefined, hasDryTimeMM = false): string {
  if (hasDryTimeMM && id === 'dryTime') return translate('WASHING_CMD&CTRL.DRAWER_CYCLE_DRYING.TAB_TIME');
  return translate(optionRows.find(({ key }) => key === id)?.label ?? '') || 'N/A';
}
