/*
 * Shows the TV walkthrough's three animated steps and passes going back as the handler of its
 * first end.
 */
import { NavigationService } from '@/app/core/NavigationService';
import { WalkthroughPage } from '@/screens/content/tutorials/components/WalkthroughPage';
import { stepsData } from './tvSteps';

export const TVWalkthroughScreen = () => (
  <WalkthroughPage tutorialKey="TV_Walkthrough" steps={stepsData} onFirstEnd={NavigationService.goBack} />
);
