/*
 * Opens the page that explains a running update; the badge's accessibility label uses the same
 * title.
 */
import { NavigationService } from '@/app/core/NavigationService';

export const updatingTexts = {
  headerTitle: 'WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.TITLE',
  description: 'WASHING_CMD&CTRL.UPDATING_FIRMWARE_STATUS.DESC',
};

export const explainUpdating = () => NavigationService.navigate('InformationalPage', updatingTexts);
