/*
 * Covers the wait for an appliance's second download: a countdown at first, and a choice when the
 * time is up. `useEppTimer` supplies both the time left and the flag that swaps one page for the
 * other, so no navigation is involved. From the second page the user can wait for another round,
 * go home, or remove the appliance after a question. Waiting again clears the flag in the store,
 * which brings the countdown back.
 */
import { useState } from 'react';
import { failureText } from '@/_shared/blocks/change/failureText';
import { useChange } from '@/_shared/blocks/change/useChange';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { goHome } from '@/app/frame/navigation/goHome';
import { getApplianceName } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { timerTransform } from '../connect/RemainingTime';
import { FullAssistance } from '../help/contact/FullAssistance';
import type { EnrollmentApplianceData } from '../model/enrollmentRecords';
import { enrollmentActions } from '../state/enrollmentSlice';
import { useAddedAppliance } from './useAddedAppliance';
import { useEppTimer } from './useEppTimer';

function TimeIsUp({ appliance, onWait }: { appliance: EnrollmentApplianceData; onWait: () => void }) {
  const dispatch = useAppDispatch();
  // Taken from the copy that `useAddedAppliance` keeps, so the values don't vanish when the
  // enrollment's state is cleaned.
  const { macAddress: applianceMacAddress, serialNumber, connectivity, applianceTypeName: applianceType } = appliance;
  const [isAsked, setIsAsked] = useState(false);
  const { submit, isSaving, hasFailed, outcome } = useChange();

  // Cleaning up and going home are left to the callback of `submit`. A failure is shown on this
  // page instead, where the other buttons still offer a way on.
  function remove() {
    const request = { applianceMacAddress, serialNumber, connectivity, applianceType };
    submit(appliancesSlice.actions.submitApplianceDisenrollment(request), () => {
      dispatch(enrollmentActions.cleanEnrollmentStore());
      goHome();
    });
  }
  return (
    <EnrollmentPage
      {...pageTexts('EPP.TOO_LONG', { serialNumber: serialNumber ?? '--' })}
      primary={button('EPP.KEEP_WAITING', onWait)}
      secondary={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
      ghost={{ ...button('EPP.REMOVE', () => setIsAsked(true)), isLoading: isSaving }}
    >
      {hasFailed && <InfoBox.Standalone type="error" description={failureText(outcome, 'EPP.NOT_REMOVED')} />}
      <FullAssistance />
      <QuestionDialog
        {...pageTexts('EPP.REMOVE_QUESTION')}
        isVisible={isAsked}
        button={{ label: translate('GLOBALS.GENERAL.REMOVE'), variant: 'dangerPrimary' }}
        onAnswer={(isConfirmed) => {
          // Closes the question for either answer, as progress and failure are shown on the page
          // behind it.
          setIsAsked(false);
          if (isConfirmed) remove();
        }}
      />
    </EnrollmentPage>
  );
}

/** Shown during an appliance's second download. Replaced by the success page when the cloud confirms it. */
export function EppDownloadTimerScreen() {
  const { appliance } = useAddedAppliance();
  // `left` is already split up: 125 seconds arrive as 2 minutes and 5 seconds. Without a stored
  // value it starts from 600 seconds, so 10 and 0.
  const { left, isOver, waitAgain } = useEppTimer();
  // Waiting again unmounts this part, so an old failure message doesn't return with the next
  // time-out.
  if (isOver) return <TimeIsUp appliance={appliance} onWait={waitAgain} />;
  const name = getApplianceName(appliance.applianceTypeName, { seriesVersion: appliance.seriesVersion });
  return (
    <EnrollmentPage
      {...pageTexts('EPP.WAIT', { name })}
      illustrationName="APPLIANCE_UPDATE"
      status="brand"
      stage="connect"
      ghost={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
    >
      {timerTransform(left)}
    </EnrollmentPage>
  );
}
