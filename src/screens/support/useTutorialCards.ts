import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import type { Appliance } from '@/appliances/model/Appliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { walkthroughsOf } from '../content/tutorials/model/walkthroughs';
import type { TutorialCard } from './model/routes';
import { supportEntriesIn } from './model/supportEntriesIn';
import { useOpenOnboarding } from './useOpenOnboarding';

/** The appliance's onboarding, the walkthroughs that the app has for it, and further ones that the cloud names. */
export function useTutorialCards(appliance: Appliance): TutorialCard[] {
  const openOnboarding = useOpenOnboarding();
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const listed = supportEntriesIn(useAppSelector(configSlice.selectors.getSupport), appliance.applianceTypeName);
  const own = walkthroughsOf(appliance);
  const further = listed.filter(({ detailsAction }) => !own.some(({ route }) => route === detailsAction.screen));
  const params = { activeApplianceId: appliance.macAddress, walkthroughFromSupport: true };

  const onboarding: TutorialCard = {
    title: translate('SUPPORT.TUTORIAL_LIST.ONBOARDING_TITLE'),
    description: translate('SUPPORT.TUTORIAL_LIST.ONBOARDING_DESCRIPTION'),
    illustrationName: 'WELCOME',
    onPress: () => void openOnboarding({ id: appliance.macAddress, appliance }),
  };
  const card = ({ title, description }: { title: string; description: string }, onPress: () => void): TutorialCard => ({
    title: translate(title),
    description: translate(description),
    illustrationName: 'SEARCH',
    onPress,
  });

  return [
    // The demo has no onboardings.
    ...(isDemo ? [] : [onboarding]),
    ...own.map((entry) => card(entry, () => NavigationService.navigate(entry.route, params))),
    ...further.map(({ detailsAction: { screen, navParams }, ...entry }) =>
      card(entry, () => openFromOutside(screen, { ...navParams, ...params })),
    ),
  ];
}
