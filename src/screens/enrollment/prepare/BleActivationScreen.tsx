/*
 * Initializes Bluetooth on focus and then watches its status in the store. Both ways of switching
 * it on, by the button here or in the phone's own settings, end in the same status change, which
 * starts the check with the current enrollment parameters. The access point is offered as a way
 * round, if the appliance supports it.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useWhen } from '@/app/core/useWhen';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { useOnFocus } from '../components/useOnFocus';
import { BleState } from '../radio/model/BleState';
import { easyEnrollSlice } from '../radio/state/easyEnrollSlice';
import { useAccessPointInstead } from './useAccessPointInstead';

const { initBle, activateBle, bleCheckBarrier } = easyEnrollSlice.actions;
const { bleStatus, selectEnrollmentCheckParams } = easyEnrollSlice.selectors;

/** Asks to switch Bluetooth on, and continues automatically once it's on. */
export function BleActivationScreen() {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector((state) => bleStatus(state) === BleState.PoweredOn);
  const target = useAppSelector(selectEnrollmentCheckParams);
  const accessPointInstead = useAccessPointInstead();
  useOnFocus(() => void dispatch(initBle()));

  useWhen(isOn, () => {
    // The page can stay mounted beneath others, where it still notices the status change. Without
    // this test, it would start the check while the person is already on another page.
    if (NavigationService.getCurrentRouteName() === 'BleActivation') dispatch(bleCheckBarrier(target));
  });

  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.BLE_OFF')}
      illustrationName="BLUETOOTH"
      stage="search"
      primary={button('ENROLLMENT_COMMON.BLE_OFF.TURN_ON', () => dispatch(activateBle()))}
      ghost={accessPointInstead}
    />
  );
}
