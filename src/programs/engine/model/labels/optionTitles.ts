import { translate } from '@/app/core/translate';
import { optionRows } from '../options/optionRows';

const rowOf = (id: string | undefined) => optionRows.find(({ key }) => key === id);

/** The title of an option. */
export function mapCommandIdToCommandDesc(id: string | undefined, hasDryTimeMM = false): string {
  if (hasDryTimeMM && id === 'dryTime') return translate('WASHING_CMD&CTRL.DRAWER_CYCLE_DRYING.TAB_TIME');
  return translate(rowOf(id)?.label ?? '') || 'N/A';
}

const described = new Set(
  `acquaplus anticrease extraRinse1 extraRinse2 extraRinse3 silentMode goodNight hygiene prewash extraDose
  dryingManager bestIroning hybrid`.split(/\s+/),
);

/** What one of a laundry program's further options does; empty for any other. */
export const descriptionOptionList = (name: string) =>
  described.has(name) ? translate(rowOf(name)?.description ?? '') : '';
