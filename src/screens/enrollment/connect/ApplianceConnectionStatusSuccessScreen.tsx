/*
 * Shows the last page of a successful enrollment and prepares what may follow it. On mounting it
 * requests the warranty configuration and the promotion, so that both can be in the store when the
 * person goes on and finishEnrollment, then arriveHome, read them. The button and the step back
 * share one way out.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import type { AppState } from '@/app/core/AppState';
import { useAppDispatch } from '@/app/core/hooks';
import { isOnlyContent } from '@/appliances/model/phases/remoteControl';
import { configSlice } from '@/services/configuration/state/configSlice';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { finishEnrollment } from './finishEnrollment';
import { useTriggerEventPromoEnrollment } from './useTriggerEventPromoEnrollment';

function textsOf(state: AppState) {
  // Comes first, as an appliance that only changed its network was registered long ago, whatever
  // its connectivity says.
  if (selectors.isChangeWifiOnly(state)) return 'ENROLLMENT_COMMON.SUCCESS.CHANGED';
  return isOnlyContent(selectors.getConnectivity(state))
    ? 'ENROLLMENT_COMMON.SUCCESS.REGISTERED'
    : 'ENROLLMENT_COMMON.SUCCESS.CONNECTED';
}

export function ApplianceConnectionStatusSuccessScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  // Read once, as the enrollment's state is reset while the page is still visible in the closing transition.
  const [texts] = useState(() => textsOf(store.getState()));
  const { fetchEnrollmentPromo } = useTriggerEventPromoEnrollment();

  useEffect(() => {
    // Neither request is needed here: finishEnrollment offers no warranty after a change of
    // network, and arriveHome opens no promotion then.
    if (selectors.isChangeWifiOnly(store.getState())) return;
    const { applianceTypeName, brand } = selectors.getApplianceData(store.getState());
    dispatch(configSlice.actions.retrieveWarrantyConfig());
    fetchEnrollmentPromo(applianceTypeName, brand);
  }, [dispatch, store, fetchEnrollmentPromo]);

  // The thunk reads the state when pressed. If the warranty configuration hasn't arrived by then,
  // it's judged without one.
  const goOn = () => dispatch(finishEnrollment());
  // The steps below are completed, and what follows is done only once the person goes on.
  useStepBack(true, goOn);

  return (
    <EnrollmentPage
      {...pageTexts(texts)}
      illustrationName="SUCCESS"
      stage="connect"
      primary={button('GLOBALS.GENERAL.CONTINUE', goOn)}
    />
  );
}
