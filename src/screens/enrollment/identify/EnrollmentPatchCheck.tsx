/*
 * Starts the cloud check whenever its screen gains focus and shows one of three things: a failure,
 * the children or a waiting page. Progress, result and errors come back through the enrollment
 * state, not from the dispatched actions.
 */
import type { ReactNode } from 'react';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { FailurePage } from '../components/FailurePage';
import { pageTexts } from '../components/pageTexts';
import { useNewError } from '../components/useNewError';
import { useOnFocus } from '../components/useOnFocus';
import type { NextStep } from '../model/enrollmentRecords';
import { enrollmentActions as actions, enrollmentSelectors as selectors } from '../state/enrollmentSlice';

interface EnrollmentPatchCheckProps {
  serialNumber?: string;
  macAddress?: string;
  /** The next step once the appliance is found. Without it the children are rendered instead. */
  next?: NextStep;
  children?: ReactNode;
}

/** Requests an appliance's data and owner from the cloud. */
export function EnrollmentPatchCheck({ serialNumber, macAddress, next, children }: EnrollmentPatchCheckProps) {
  const dispatch = useAppDispatch();
  const error = useNewError();
  const isLoading = useAppSelector(selectors.getCheckEnrollmentLoader);
  const isKnown = useAppSelector((state) => !!selectors.serialNumberFromBE(state));
  const wifiName = useAppSelector(selectors.getCurrentWifiName);

  // Used for the first request and for a retry. It doesn't navigate itself: the next step travels
  // with the action.
  function check() {
    dispatch(actions.getCurrentWifiNameNative());
    dispatch(actions.checkApplianceEnrollmentPatch3({ serialNumber, macAddress, next }));
  }
  // The returned function stops the check when the focus is lost, so that a late answer doesn't
  // act on a page that was left.
  useOnFocus(() => {
    check();
    return () => void dispatch(actions.stopEnrollmentCheck());
  });

  // Comes first, so an error also hides children shown earlier. Repeating the request is offered
  // for CLOUD_ERROR; with other codes the retry goes back.
  if (error)
    return <FailurePage error={error} onRetry={error.errorCode === 'CLOUD_ERROR' ? check : NavigationService.goBack} />;
  // A known serial number isn't enough, as it may stem from an earlier check while a new one is
  // loading.
  if (children && isKnown && !isLoading) return children;
  return (
    <EnrollmentPage {...pageTexts('ENROLLMENT_COMMON.CHECK')} illustrationName="SEARCH" status="brand" stage="prepare">
      {!!wifiName && (
        <Typography variant="body_sm_regular" textAlign="center">
          {translate('ENROLLMENT_COMMON.CHECK.PHONE_NETWORK', { wifiName })}
        </Typography>
      )}
    </EnrollmentPage>
  );
}
