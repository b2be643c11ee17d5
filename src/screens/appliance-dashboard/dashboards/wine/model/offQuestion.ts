import type { OffQuestion } from '@/screens/appliance-dashboard/settings/model/HeldRow';

/** A cellar that is off lets the wines get warm. */
export const offQuestion: OffQuestion = {
  title: 'WINE_SETTINGS.OFF_TITLE',
  description: 'WINE_SETTINGS.OFF_DESCRIPTION',
  confirm: 'GLOBALS.GENERAL.DISABLE',
};
