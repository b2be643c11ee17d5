import { translate } from '@/app/core/translate';
import { hasFlag, LaundryFlag } from '@/appliances/model/laundryStatus';
import { hasTrait } from '@/appliances/model/laundryTraits';
import { CANCEL, type StartQuestion } from '@/appliances/start/askInTurn';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { notificationsSlice } from '@/notifications/state/notificationsSlice';
import { isOn } from '@/programs/engine/model/values';
import { pause } from '../ask';
import type { ProgramStart } from '../model/ProgramStart';
import { assetAddress } from '../assetAddress';
import { subjectOf } from '../subjectOf';

const tanks = {
  detergent: { low: LaundryFlag.DETERGENT_LOW, dosedBy: ['autoDetergentStatus', 'detergentPercent'] },
  softener: { low: LaundryFlag.SOFTENER_LOW, dosedBy: ['autoSoftenerStatus', 'softenerPercent'] },
} as const;

/** Only the first matching warning is shown. */
const warnings = [
  { of: [tanks.detergent, tanks.softener], name: 'SOFTENER_DETERGENT', alert: 'detAndSoftAlert' },
  { of: [tanks.detergent], name: 'DETERGENT', alert: 'detergentAlert' },
  { of: [tanks.softener], name: 'SOFTENER', alert: 'softnerAlert' },
] as const;

/** Warns of a tank that the program doses from and that is nearly empty. */
export const showAutodoseExhausted: StartQuestion<ProgramStart> = async (start, asking) => {
  const { macAddress, dispatch, popup } = asking;
  const { state, appliance, values } = subjectOf(start, asking);
  const warning = warnings.find(({ of }) =>
    of.every(({ low, dosedBy }) => hasFlag(appliance, low) && dosedBy.some((name) => isOn(values[name]))),
  );
  const acknowledged = notificationsSlice.selectors.alertsAutodose(state)[macAddress];
  if (!warning || acknowledged?.[warning.alert]) return start;

  await pause(300);
  const answer = await popup<'goOn'>((say) => ({
    id: NotificationIds.WASH_ID.START_AUTODOSE_EXHAUSTED,
    notificationTypes: 'immersivePopup',
    props: {
      imageUri: assetAddress(state, `MODAL.WD_WM.AUTODOSE_${warning.name}`),
      title: translate(`WASHING_CMD&CTRL.AUTODOSE.${warning.name}_TITLE`),
      description: translate(`WASHING_CMD&CTRL.AUTODOSE.${warning.name}_DESCRIPTION`),
      tipText: translate('WASHING_CMD&CTRL.AUTODOSE.INFO_CARD'),
      primaryButtonText: translate('GLOBALS.GENERAL.CANCEL_TO_REFILL'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CONTINUE_ANYWAY'),
      onPressSecondaryButton: () => say('goOn'),
      isCloseButtonVisible: true,
    },
  }));
  if (answer !== 'goOn') return CANCEL;
  if (hasTrait(appliance.series, 'warnsOfDosingOnce')) {
    const alerts = { ...acknowledged, [warning.alert]: true };
    dispatch(notificationsSlice.actions.setAlertAutodose({ id: macAddress, values: alerts }));
  }
  return start;
};
