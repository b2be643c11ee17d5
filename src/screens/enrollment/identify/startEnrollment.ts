/*
 * Decides where an enrollment goes once the appliance is confirmed. startEnrollment reads the
 * state once and walks through an ordered list of rules, each of which returns after navigating or
 * dispatching. patch3Action is the part for appliances with an owner and for quick pairing without
 * a Bluetooth connection. As later rules rely on earlier ones having failed, their order is part
 * of the logic.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { GuideHelpType } from '@/app/frame/headers/model/enrollmentHelp';
import { isInverter } from '@/appliances/model/ApplianceType';
import { isOnlyContent } from '@/appliances/model/phases/remoteControl';
import { utilsSlice } from '@/services/state/utilsSlice';
import { firmwareUpdateSlice } from '../firmware/local/state/firmwareUpdateSlice';
import { hasTouchScreen, isPantrovo } from '../model/applianceTraits';
import { ConnectionType, EnrollOption, SelectedEnrollmentMode } from '../model/enrollmentEnums';
import { ConnectionWaitingStatusType } from '../radio/model/connectionStatusTypes';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { otaSlice } from '../state/otaSlice';
import { alreadyAddedStep, connectingStep, hasCredentials, open } from '../steps';

/** The next action in quick pairing if the appliance wasn't found by Bluetooth, or if it already has an owner. */
function patch3Action(dispatch: Dispatch, state: AppState) {
  const owner = selectors.getOwner(state);
  const fallbackPatch3 = selectors.getPatch3ToPatch2Fallback(state);
  logger.log('[patch3Action]', { patch3ToPatch2: fallbackPatch3, alreadyEnroll: !!owner });
  // Without an owner the appliance still has to be activated or turned on, depending on the
  // option. With one, either the step for an added appliance follows or an error page with the
  // owner's address.
  if (!owner) {
    if (selectors.getEnrollOption(state) === EnrollOption.opt3)
      NavigationService.navigate('ActivateAppliance', { noReset: true });
    else NavigationService.navigate('TurnOnAppliance', { noReset: true, fallbackPatch3 });
  } else if (fallbackPatch3 || owner.isOwnAccount) {
    // The step is handed over rather than opened, so that the check for a local update comes
    // first.
    dispatch(otaSlice.actions.checkLocalOtaPage(alreadyAddedStep));
  } else {
    const params = { errorType: GuideHelpType.HELP_TUTORIAL_APP_ALREADY_ENROLLED, ownerEmail: owner.ownerEmail };
    dispatch(otaSlice.actions.checkLocalOtaPage({ screen: 'ApplianceConnectionStatusErrorInfo', params }));
  }
}

/** Continues with the confirmed appliance. The first matching rule determines the next step. */
export const startEnrollment = (dataLoggerId?: string) => (dispatch: Dispatch, getState: () => AppState) => {
  const state = getState();
  const appliance = selectors.getApplianceData(state);
  // Undefined unless connected by Bluetooth, so the rules below also use it as the sign of such a
  // connection.
  const deviceId = selectors.connectionType(state) === ConnectionType.BLE ? appliance.deviceIdentifier : undefined;

  // For appliances that need no network setup here: they go straight to the waiting page. This is
  // the one place where dataLoggerId is used.
  const onlyRegister = () =>
    NavigationService.navigate('ApplianceConnectionStatusWaiting', {
      statusType: ConnectionWaitingStatusType.WAITING_APPLIANCE,
      dataLoggerId,
    });

  // Has to be first, because no later rule tells an owned appliance from a free one.
  if (selectors.getOwner(state)) return patch3Action(dispatch, state);
  // Stands before the update rule, so an inverter is registered even while the update flag is set.
  if (isInverter(appliance.applianceTypeName)) return onlyRegister();
  if (utilsSlice.selectors.isFirmwareUpdate(state))
    return void dispatch(firmwareUpdateSlice.actions.bleCheckBarrierFw(appliance.series ?? ''));
  if (isOnlyContent(appliance.connectivity)) return onlyRegister();
  // Known credentials make the search for networks unnecessary. Below the search rule this line
  // would never be reached, since that one takes every remaining deviceId.
  if (deviceId && hasCredentials(state)) return open(connectingStep(SelectedEnrollmentMode.BLE, deviceId));
  // This and the next rule precede the search, so these appliances are set up on the appliance
  // itself even if connected by Bluetooth.
  if (hasTouchScreen(appliance))
    return NavigationService.navigate('ApplianceWakeUp', { isEnrollmentOnAppliance: true });
  if (isPantrovo(appliance))
    return NavigationService.navigate('ApplianceWakeUp', {
      applianceName: translate('REF.NAME_PANTROVO'),
      isEnrollmentOnAppliance: true,
    });
  if (deviceId) return void dispatch(actions.searchWifiNetworks({ bleConnected: true }));
  // No owner and no deviceId are left at this point, so patch3Action ends in ActivateAppliance for
  // opt3 and in TurnOnAppliance otherwise.
  if (selectors.isNewEnrollmentFlow(state) && appliance.serialNumber) return patch3Action(dispatch, state);
  NavigationService.navigate('ApplianceWakeUp');
};
