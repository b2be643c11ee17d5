import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { TutorialStep } from './components/TutorialStep';

/** The help of eco delay start. It returns to the page that has opened it. */
export const EcoDelayStartTurorial = () => (
  <PageFrame
    title={translate('DW.ECODELAYSTART.HOW_IT_WORKS')}
    buttons={{ buttonPrimary: { label: translate('GLOBALS.GENERAL.GOT_IT'), onPress: NavigationService.goBack } }}
  >
    <TutorialStep />
  </PageFrame>
);
