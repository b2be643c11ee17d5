import type { Action } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { hasOwnSetup } from './model/applianceTraits';
import { ConnectionType, EnrollOption, SelectedEnrollmentMode } from './model/enrollmentEnums';
import type { NextStep } from './model/enrollmentRecords';
import { ConnectionStatusEnum } from './radio/model/ConnectionStatusEnum';
import { ConnectionWaitingStatusType } from './radio/model/connectionStatusTypes';
import { enrollmentActions, enrollmentSelectors as selectors } from './state/enrollmentSlice';

/** An enrollment is running as long as one of these screens is in the navigation history. */
export const firstPages = ['SelectApplianceType', 'ChangeWifiNetwork'] as const;

const isFirstPage = (name: string) => firstPages.some((page) => page === name);

/** Aborts what was submitted. As it may have been registered after all, the appliances are reloaded. */
export function* endEnrollment(state: AppState): Generator<Action> {
  if (selectors.getSubmittedEnrollment(state) && !selectors.getIsCompleted(state)) {
    if (!selectors.isChangeWifiOnly(state)) yield enrollmentActions.abortEnrollment();
    yield appliancesSlice.actions.retrieveAppliances();
  }
  yield enrollmentActions.resetEnrollmentData({ resetMixpanelApplianceParams: true });
}

/**
 * For a first page that opens. A notice may have led here from another enrollment, whose steps are still open below:
 * they would go on with the new one's appliance.
 */
export const endEarlierEnrollment = (): AppThunk => (dispatch, getState) => {
  for (const action of endEnrollment(getState())) dispatch(action);
  const routes = NavigationService.getNavigation()?.getRootState()?.routes ?? [];
  const first = routes.findIndex(({ name }) => isFirstPage(name));
  const isOther = (name: string) => isFirstPage(name) || name === Screen.ApplianceDashboardWithTab;
  const end = routes.findIndex(({ name }, place) => place > first && isOther(name));
  if (end > 0) NavigationService.close(routes[end - 1]!.key, end - first);
};

export const open = ({ screen, params }: NextStep) => NavigationService.navigate(screen, params);

export const openInstead = ({ screen, params }: NextStep) => NavigationService.openInstead(screen, params);

export const connectingStep = (enrollmentType: SelectedEnrollmentMode, deviceFoundId?: string): NextStep => ({
  screen: 'ApplianceConnectionStatusAutomatically',
  params: { statusType: ConnectionWaitingStatusType.WAITING_APPLIANCE, deviceFoundId, enrollmentType },
});

/** Where the serial number is found, and entered. */
export const labelStep: NextStep = { screen: 'AddDataTutorial', params: { showFindQrCode: true } };

export const alreadyAddedStep: NextStep = {
  screen: 'ApplianceConnectionStatusWaiting',
  params: {
    showCurrentStep: true,
    stepIndex: 0,
    headerText: 'ENROLLMENT_COMMON.HEADER_NAME.APPLIANCE_CONNECTION_WIFI',
    statusType: ConnectionStatusEnum.APPLIANCE_ALREADY_ADDED_ON_YOUR_ACCOUNT,
    enrollMode: ConnectionType.BLE,
  },
};

export const hasCredentials = (state: AppState) =>
  !!selectors.getWifiCredentials(state) && !selectors.getRequiredCredentialsFlow(state);

/**
 * The step that sends the Wi-Fi credentials: over the Bluetooth connection, or else through the access point, which is
 * closed once the appliance has them.
 */
export function handOverStep(state: AppState): NextStep {
  const deviceId = selectors.getDeviceId(state);
  if (selectors.connectionType(state) === ConnectionType.BLE && deviceId)
    return connectingStep(SelectedEnrollmentMode.BLE, deviceId);
  return hasOwnSetup(selectors.getApplianceData(state)) || selectors.isHandedOver(state)
    ? connectingStep(SelectedEnrollmentMode.ON_APPLIANCE)
    : { screen: 'ConnectApplianceWifiInfoView' };
}

export function navigateToRightPairingGesture(option: string | undefined) {
  if (option === EnrollOption.opt1 || option === EnrollOption.opt2)
    NavigationService.navigate('TurnOnAppliance', { navigationParam: 'BleRadarStatus' });
  else if (option === EnrollOption.opt3 || option === EnrollOption.opt4)
    NavigationService.navigate('ActivateAppliance', { option });
}
