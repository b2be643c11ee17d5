/*
 * Returns a function that opens the confirmation popup with the texts for a unit or a whole group.
 * It removes nothing itself: the caller's `onConfirm` is the action of the primary button.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';

/**
 * Asks for confirmation before a unit is removed from its group, or a group is deleted. `name` is that of the unit or
 * the group.
 */
export function useDeletionQuestion() {
  const { immersivePopup } = useNotification();
  const assets = useAppSelector(configSlice.selectors.getAssets);
  // `what` is part of the text keys: "SINGLE_AC" reads "AC.GROUP_CREATION.DELETE_SINGLE_AC" and
  // the same key with "_SUBTITLE". Another value would therefore need both texts. The primary
  // button says delete for a group and remove for a unit.
  return (what: 'SINGLE_AC' | 'ENTIRE_GROUP', name: string, onConfirm: () => void) =>
    immersivePopup(NotificationIds.COOL_ID.AC_GROUP_CREATION_DELETE_SINGLE_OR_ENTIRE_AC_IMMERSIVE, {
      imageUri: getAssetByKey('GENERAL.TRIANGLE_ALERT', assets)?.assetPath,
      isBgRed: true,
      title: translate(`AC.GROUP_CREATION.DELETE_${what}`),
      description: translate(`AC.GROUP_CREATION.DELETE_${what}_SUBTITLE`, { name }),
      primaryButtonText: translate(
        what === 'ENTIRE_GROUP' ? 'AC.PROGRAM_SCHEDULE.POPUP_DELETE_CONFIRM' : 'GLOBALS.GENERAL.REMOVE',
      ),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: onConfirm,
      ignoreCompleteOnPrimaryPress: true,
    });
}
