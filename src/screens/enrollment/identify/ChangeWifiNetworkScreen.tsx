import { useLayoutEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { FailurePage } from '../components/FailurePage';
import { button, pageTexts } from '../components/pageTexts';
import { Tips } from '../components/Tips';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';
import { endEarlierEnrollment } from '../steps';
import { EnrollmentPatchCheck } from './EnrollmentPatchCheck';

/** Moves the open appliance to another network. */
export function ChangeWifiNetworkScreen() {
  const dispatch = useAppDispatch();
  const { serialNumber, macAddress } = useApplianceRecord() ?? {};
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const outsideDemo = useOutsideDemo();
  const owner = useAppSelector(selectors.getOwner);

  const hasBegun = useRef(false);

  // A layout effect, so that it runs before the effects of the check below. But only once: layout effects run again when
  // a notice has led to another appliance and back, and by then a later step may be open.
  useLayoutEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    dispatch(endEarlierEnrollment());
    // An update by phone shares the steps that follow.
    dispatch(utilsSlice.actions.setFirmwareUpdate(false));
    dispatch(actions.setEnrollFlowStarted(true));
    dispatch(actions.setIsChangeWifi(true));
  }, [dispatch]);

  const begin = () =>
    outsideDemo(() =>
      NavigationService.navigate('EnrollmentPrerequisites', { showWifiPrerequisites: true, isChangeWifiOnly: true }),
    );

  const explanation = (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN')}
      illustrationName="WIFI"
      primary={button('GLOBALS.GENERAL.CONTINUE', begin)}
    >
      <Tips keys={['ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN.STAYS', 'ENROLLMENT_COMMON.CHANGE_WIFI_SCREEN.OFFLINE']} />
    </EnrollmentPage>
  );
  if (isDemo) return explanation;
  return (
    <EnrollmentPatchCheck serialNumber={serialNumber} macAddress={macAddress}>
      {owner ? <FailurePage error={{ errorCode: 'NOT_OWNER', ownerEmail: owner.ownerEmail }} /> : explanation}
    </EnrollmentPatchCheck>
  );
}
