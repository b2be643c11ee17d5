/*
 * Puts a question between pressing a mode and switching it on. The switching comes in as a
 * callback, so this hook knows nothing of selections, and it decides only whether and when the
 * callback runs.
 */
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getAssetByKey } from '@/app/frame/utils/model/getAssetByKey';
import { NotificationIds, type NotificationId } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { AdditionalEditableParameters } from '../model/acProgramEnums';

const { COOL_ID } = NotificationIds;

/**
 * Night and silent mode share one notification ID and text, and so count as the same question.
 */
const quieter = {
  id: COOL_ID.AC_PROGRA_DETAIL_NIGHT_SILET_MODE_IMMERSIVE,
  text: 'AC.PROGRAM_DETAIL.MODAL_DESCRIPTION_NIGHT_AND_SILENT_MODE',
};

/** Modes with a restriction that people may not expect. */
const warnings: Partial<Record<AdditionalEditableParameters, { id: NotificationId; text: string }>> = {
  NIGHT_MODE: quieter,
  SILENT_MODE: quieter,
  ECO_MODE: { id: COOL_ID.AC_ECO_MODE_IMMERSIVE, text: 'AC.PROGRAM_DETAIL.MODAL_DESCRIPTION_ECO_MODE' },
};

/** Asks for confirmation before such a mode is switched on, until the person opts out. */
export function useModeQuestion() {
  const { show } = useNotification();
  const assets = useAppSelector(configSlice.selectors.getAssets);
  return async (mode: AdditionalEditableParameters, switchOn: () => void) => {
    const warning = warnings[mode];
    // Modes outside the table are switched on without a question.
    if (!warning) return switchOn();
    const end = await show({
      id: warning.id,
      notificationTypes: 'immersivePopup',
      props: {
        imageUri: getAssetByKey('GENERAL.TRIANGLE_ALERT', assets)?.assetPath,
        title: translate('AC.PROGRAM_DETAIL.MODAL_TITLE_NIGHT_AND_SILENT_MODE'),
        description: translate(warning.text),
        primaryButtonText: translate('GLOBALS.GENERAL.YES_CONFIRM'),
        secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
        onPressPrimaryButton: switchOn,
        ignoreCompleteOnPrimaryPress: true,
        dontShowPopupAgainCheckboxVisible: true,
      },
    });
    // 'hidden' counts as consent, as for a person who has opted out: no button is pressed then, so
    // without this line the mode could no longer be switched on. After a confirmation the button
    // has already called `switchOn`, and after cancelling the mode stays off.
    if (end === 'hidden') switchOn();
  };
}
