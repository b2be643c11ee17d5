import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';
import { useAfterGesture } from './useAfterGesture';

export function RebootApplianceSupplyScreen() {
  const { isLoading, onDone } = useAfterGesture();
  return (
    <EnrollmentPage
      {...pageTexts('ENROLLMENT_COMMON.REBOOT')}
      stage="search"
      primary={{ ...button('ENROLLMENT_COMMON.TURN_ON.DONE', onDone), isLoading }}
    >
      <AppliancePicture size={250} />
    </EnrollmentPage>
  );
}
