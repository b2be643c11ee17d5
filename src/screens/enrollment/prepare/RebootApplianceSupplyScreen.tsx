/*
 * Asks to restart the appliance, or, if an update may still be installing, says that its result is
 * unconfirmed. Only the texts and the button's label differ: both cases continue with the shared
 * step after the gesture, and the button shows its loading state.
 */
import { useAppSelector } from '@/app/core/hooks';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { getMayBeInstalling } from '../firmware/local/state/getMayBeInstalling';
import { useAfterGesture } from './useAfterGesture';

export function RebootApplianceSupplyScreen() {
  const { isLoading, onDone } = useAfterGesture();
  const mayBeInstalling = useAppSelector(getMayBeInstalling);
  return (
    <EnrollmentPage
      {...pageTexts(mayBeInstalling ? 'OTA.UNCONFIRMED' : 'ENROLLMENT_COMMON.REBOOT')}
      stage="search"
      primary={{
        ...button(mayBeInstalling ? 'GLOBALS.GENERAL.TRY_AGAIN' : 'ENROLLMENT_COMMON.TURN_ON.DONE', onDone),
        isLoading,
      }}
    >
      <AppliancePicture size={250} />
    </EnrollmentPage>
  );
}
