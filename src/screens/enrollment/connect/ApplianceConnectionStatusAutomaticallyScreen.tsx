/*
 * Brings the appliance online and shows the progress meanwhile. The screen settles the location
 * permission first and then mounts Attempt, whose focus effect clears the old error, starts the
 * countdown and dispatches the actions that startsOf chose. Losing focus calls the attempt off.
 * Results come back through the store alone: an error there replaces Attempt with the failure
 * page, and nothing here navigates onward on success.
 */
import { useState } from 'react';
import { Platform } from 'react-native';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKeepAwake } from '@/app/core/useKeepAwake';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { usePermission } from '@/app/frame/permissions/usePermission';
import { Permission } from '@/platform/permissions/types';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { FailurePage } from '../components/FailurePage';
import { button, pageTexts } from '../components/pageTexts';
import { useNewError } from '../components/useNewError';
import { useOnFocus } from '../components/useOnFocus';
import { useWayBack } from '../components/useWayBack';
import { ENROLLMENT_MINUTES } from '../model/countdown';
import { SelectedEnrollmentMode } from '../model/enrollmentEnums';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { stdEnrollSlice } from '../radio/state/stdEnrollSlice';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { RemainingTime } from './RemainingTime';

const ble = easyEnrollSlice.actions;
const wifi = stdEnrollSlice.actions;

/** The actions that start an attempt, by connection mode. One that has the network already is only waited for. */
function startsOf(mode: SelectedEnrollmentMode | undefined, deviceId: string | undefined, state: AppState) {
  // The order of the checks matters. A handed-over appliance is registered whatever its mode, so
  // one that was joined by BLE gets registerAppliance here and not a second startDeviceEnrollment.
  const { applianceTypeName, macAddress } = selectors.getApplianceData(state);
  // Only built here. It takes effect when dispatched, which the last two ways of starting leave
  // out.
  const log = ble.startBleFwLogging({ deviceId });
  if (selectors.isHandedOver(state)) return [actions.registerAppliance({ macAddress }), log];
  if (mode === SelectedEnrollmentMode.BLE) return [ble.startDeviceEnrollment({ deviceId }), log];
  if (mode === SelectedEnrollmentMode.ON_APPLIANCE) return [actions.registerAppliance({ macAddress })];
  // Reached by the remaining modes and by an undefined one, so a route without a mode starts over
  // Wi-Fi.
  const start = selectors.isNewEnrollmentFlow(state)
    ? wifi.startStandardEnrollmentPatch3
    : wifi.startStandardEnrollment;
  return [start({ applianceTypeName, macAddress })];
}

function Attempt() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const { enrollmentType, deviceFoundId } = useKuvRoute<'ApplianceConnectionStatusAutomatically'>().params;
  const isHandedOver = useAppSelector(selectors.isHandedOver);
  useKeepAwake();
  // Leaving calls it off.
  useWayBack(isHandedOver);

  // Runs again on a return to the page. By then the appliance may have been handed over, in which
  // case startsOf chooses to wait for it and not to start anew.
  useOnFocus(() => {
    dispatch(actions.clearEnrollmentError());
    dispatch(actions.startEnrollmentTimer(ENROLLMENT_MINUTES));
    // The state is read once, before the first dispatch, so the list can't change while its
    // actions are dispatched.
    for (const start of startsOf(enrollmentType, deviceFoundId, store.getState())) dispatch(start);
    return () => void dispatch(actions.stopConnecting());
  });

  return (
    <EnrollmentPage
      title={translate('ENROLLMENT_COMMON.CONNECTING.TITLE')}
      description={translate(
        isHandedOver ? 'ENROLLMENT_COMMON.CONNECTING.ARRIVING' : 'ENROLLMENT_COMMON.CONNECTING.HANDING_OVER',
      )}
      illustrationName="WIFI"
      status="brand"
      stage="connect"
      // It goes on joining, whatever the person does here.
      ghost={button(isHandedOver ? 'GLOBALS.GENERAL.BACK' : 'GLOBALS.GENERAL.CANCEL', NavigationService.goBack)}
    >
      <RemainingTime />
    </EnrollmentPage>
  );
}

/**
 * One attempt to bring the appliance online. It's cancelled when the page loses focus. Before the first one the phone
 * asks for its position, from which the cloud learns where the appliance stands. A refusal only costs that.
 */
export function ApplianceConnectionStatusAutomaticallyScreen() {
  const error = useNewError();
  const isMoving = useAppSelector(selectors.isChangeWifiOnly);
  const { state: access, ask } = usePermission(Permission.location);
  // A latch that nothing sets back: a permission that changes later can't bring the question up
  // again in the middle of an attempt.
  const [hasBegun, setHasBegun] = useState(isMoving || Platform.OS === 'web');
  // Set while rendering, so React renders again before it shows the question. The check of
  // hasBegun keeps this from looping. A refusal begins the attempt just as a grant does.
  if (!hasBegun && access && access !== 'askable') setHasBegun(true);

  if (error) return <FailurePage error={error} />;
  if (hasBegun) return <Attempt />;
  // The permission isn't known yet. An empty page avoids a flash of the question for people who
  // have answered it before.
  if (!access) return <EnrollmentPage stage="connect" />;
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.PLACE')}
      stage="connect"
      primary={button('GLOBALS.GENERAL.CONTINUE', ask)}
    >
      <AppliancePicture />
    </EnrollmentPage>
  );
}
