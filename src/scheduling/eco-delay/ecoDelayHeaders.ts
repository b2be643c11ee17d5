/*
 * Gives the edit page a header with a way back and a question mark that opens the help; the title
 * is a translation key.
 */
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteHeader } from '@/app/frame/headers/model/RouteHeader';

export const ecoDelayStartEdit: RouteHeader = () => ({
  kind: 'DefaultHeader',
  title: 'DW.PROGRAM_SCHEDULE.ECO_DELAY_START',
  leftAction: NavigationService.goBack,
  rightIconName: 'question-mark-circle',
  rightAction: () => NavigationService.navigate('EcoDelayHelp', { fromEditPage: true }),
});
