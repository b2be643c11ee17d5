/*
 * Asks to switch the appliance on, then continues with the shared step after the gesture. On focus
 * it may clear the data of an earlier appliance, depending on the flow and the route. The serial
 * number is offered as another way to go on.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { Tips } from '../components/Tips';
import { useOnFocus } from '../components/useOnFocus';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { useAfterGesture } from './useAfterGesture';
import { useSerialNumberInstead } from './useSerialNumberInstead';

export function TurnOnApplianceScreen() {
  const dispatch = useAppDispatch();
  const { noReset } = useKuvRoute<'TurnOnAppliance'>().params;
  const underNorms = useAppSelector(selectors.enrollUnderNorms);
  // True for the new flow, in which the appliance is found by searching. Changing only the Wi-Fi
  // is excluded, because that concerns an appliance already known, whose data must survive.
  const findsItself = useAppSelector(
    (state) => selectors.isNewEnrollmentFlow(state) && !selectors.isChangeWifiOnly(state),
  );
  const { isLoading, onDone } = useAfterGesture();
  const serialNumberInstead = useSerialNumberInstead();

  // Clears the found appliance, as the person may have come back to choose another one.
  useOnFocus(() => {
    // Runs on every return to this page, not just the first visit. A route with `noReset` keeps
    // the data.
    if (findsItself && !noReset) dispatch(actions.resetEnrollmentData({}));
  });

  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.TURN_ON')}
      stage="prepare"
      primary={{ ...button('ENROLLMENT_COMMON.TURN_ON.DONE', onDone), isLoading }}
      ghost={serialNumberInstead}
    >
      <AppliancePicture />
      <Tips
        keys={['ENROLLMENT_COMMON.TURN_ON.WHY_BLUETOOTH', ...(underNorms ? ['ENROLLMENT_COMMON.UNDER_NORMS'] : [])]}
      />
    </EnrollmentPage>
  );
}
