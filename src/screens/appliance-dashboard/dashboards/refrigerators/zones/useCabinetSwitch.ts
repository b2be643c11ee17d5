/*
 * Asks for confirmation before an upright cabinet changes its function, and sends the change only
 * from the popup's primary button. The current function comes from the refrigerator status, and
 * the same status supplies the address for the commands.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { translate } from '@/app/core/translate';
import { NotificationIds } from '@/notifications/model/NotificationIds';
import { useNotification } from '@/notifications/useNotification';
import { cabinetFunctionOf, type CabinetFunction } from '../model/RefrigeratorStatus';
import { turnModesOff } from './sendZoneMode';
import { sendZoneParameters } from './sendZoneParameters';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';

const id = NotificationIds.COOL_ID.UPRIGHT_SWITCH_CABINET_IMMERSIVE_CONFIRM;
/**
 * The chosen function decides which parameter is set to 1: choosing freezer sends
 * operationModeFreezing, choosing fridge sends operationModeRefrigerating.
 */
const parameters = { fridge: 'operationModeRefrigerating', freezer: 'operationModeFreezing' };

export const cabinetName = (cabinet: CabinetFunction) => translate(`REF.ZONES.${cabinet.toUpperCase()}`);

/** Switches the active upright cabinet between fridge and freezer, after a confirmation. */
export function useCabinetSwitch() {
  const dispatch = useAppDispatch();
  const { immersivePopup, isAlreadyPushed } = useNotification();
  const status = useRefrigeratorStatus();
  const current = cabinetFunctionOf(status);

  function send(chosen: CabinetFunction) {
    // The address is the one from the render that opened the popup, so a later change of the
    // active appliance doesn't redirect the command.
    const command = { macAddress: status.macAddress, zone: current };
    try {
      // Quick mode is dealt with first, and an error thrown here also skips the switch below.
      dispatch(turnModesOff(['quickModeZ2'], command));
      dispatch(sendZoneParameters({ [parameters[chosen]]: 1 }, command));
    } catch (error) {
      logger.error('Error switching cabinet mode:', error);
    }
  }

  return (chosen: CabinetFunction) => {
    // Nothing opens if the cabinet already has this function or the popup is already pushed.
    if (chosen === current || isAlreadyPushed(id)) return;
    const names = { from: cabinetName(current), to: cabinetName(chosen) };
    immersivePopup(id, {
      title: translate('REF_CMD&CTRL.CABINET_SETTINGS.CONFIRM_SWITCH_POPUP_TITLE', names),
      description: translate('REF_CMD&CTRL.CABINET_SETTINGS.CONFIRM_SWITCH_POPUP_DESCRIPTION'),
      primaryButtonText: translate('GLOBALS.GENERAL.CONFIRM'),
      secondaryButtonText: translate('GLOBALS.GENERAL.CANCEL'),
      onPressPrimaryButton: () => send(chosen),
    });
  };
}
