/*
 * Ends the enrollment with an explanation, the contact options and a way home; there is no retry.
 */
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { goHome } from '@/app/frame/navigation/goHome';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { Assistance } from '../help/contact/Assistance';

/** Shown if the cloud has no pairing instructions for this appliance. */
export function EnrollmentMissingGestureScreen() {
  // The caller may not know the serial number and pass undefined. The dashes then fill its place
  // in the text.
  const { serialNumber = '--' } = useKuvRoute<'EnrollmentMissingGesture'>().params;
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.MISSING_GESTURE', { serialNumber })}
      illustrationName="GET_FEEDBACK"
      ghost={button('GLOBALS.GENERAL.BACK_TO_HOMEPAGE', goHome)}
    >
      <Assistance />
    </EnrollmentPage>
  );
}
