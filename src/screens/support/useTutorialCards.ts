/*
 * Builds the tutorial cards of one appliance from three sources: its onboarding, the app's own
 * walkthroughs, and entries in the stored configuration. Stored entries are checked for their
 * shape, filtered by appliance type and then compared with the app's own walkthroughs. Each source
 * has its own way of opening: openOnboarding, plain navigation, or openFromOutside for screens
 * that the configuration names.
 */
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { openFromOutside } from '@/app/frame/navigation/openFromOutside';
import type { Appliance } from '@/appliances/model/Appliance';
import { demoSlice } from '@/appliances/state/demoSlice';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { SupportEntry } from '@/services/model/records/supportRecords';
import { fits, text } from '@/services/model/shape';
import { useOnboarding } from '../content/onboarding/useOnboarding';
import { walkthroughsOf } from '../content/tutorials/model/walkthroughs';
import type { TutorialCard } from './model/routes';
import { openOnboarding } from './openOnboarding';

/**
 * The stored list is untyped, so an entry without a title or a screen to open is left out here.
 */
const isEntry = (value: unknown): value is SupportEntry =>
  fits(value, { title: text, detailsAction: { screen: text } });

/** Filters by type, as the stored list may still be for the previous appliance. */
const supportEntriesIn = (list: unknown, applianceType: string): SupportEntry[] =>
  Array.isArray(list) ? list.filter(isEntry).filter((entry) => entry.applianceType === applianceType) : [];

/** The appliance's onboarding, the walkthroughs that the app has for it, and further ones that the cloud names. */
export function useTutorialCards(appliance: Appliance): TutorialCard[] {
  const loaders = useOnboarding();
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const listed = supportEntriesIn(useAppSelector(configSlice.selectors.getSupport), appliance.applianceTypeName);
  const own = walkthroughsOf(appliance);
  // A stored entry that leads to the same screen as one of the app's own walkthroughs is dropped,
  // otherwise that walkthrough would have two cards.
  const further = listed.filter(({ detailsAction }) => !own.some(({ route }) => route === detailsAction.screen));
  // For stored entries these are spread after navParams, so that this appliance wins over one that
  // the entry may name.
  const params = { activeApplianceId: appliance.macAddress, walkthroughFromSupport: true };

  const onboarding: TutorialCard = {
    title: translate('SUPPORT.TUTORIAL_LIST.ONBOARDING_TITLE'),
    description: translate('SUPPORT.TUTORIAL_LIST.ONBOARDING_DESCRIPTION'),
    illustrationName: 'WELCOME',
    onPress: () => void openOnboarding({ id: appliance.macAddress, appliance }, loaders),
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
