import { NavigationService } from '@/app/core/NavigationService';
import { AppliancePicture } from '../components/AppliancePicture';
import { EnrollmentPage } from '../components/EnrollmentPage';
import { button, pageTexts } from '../components/pageTexts';

export const EnrollmentCVCScreen = () => (
  <EnrollmentPage
    {...pageTexts('ENROLLMENT_COMMON.CVC')}
    stage="prepare"
    primary={button('GLOBALS.GENERAL.CONTINUE', () => NavigationService.navigate('AddDataTutorial'))}
  >
    <AppliancePicture />
  </EnrollmentPage>
);
