/*
 * Shows an onboarding as a walkthrough and leads on from its last page or its skip link. The
 * route's parameters bring both the steps and the way on. Finishing opens the next onboarding if
 * there is one, else the target screen; skipping passes over the next onboarding.
 */
import { useEffect, useState } from 'react';
import type { WalkthroughStep } from '@/_shared/blocks/tutorial/model/TutorialPage';
import { Walkthrough } from '@/_shared/blocks/tutorial/Walkthrough';
import { CLOUDFRONT_ANIMATION_URL } from '@/_shared/design-system/model/kitTheme';
import { useAppDispatch } from '@/app/core/hooks';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import type { RouteName } from '@/app/core/Routes';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { OnboardingEventCodes } from '@/appliances/model/OnboardingEventCodes';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { OnboardingStep } from '@/services/model/onboardingEndpoints';
import { leaveFor } from '../tutorials/leaveFor';
import { retrieveOnboardingByEventCode } from './onboardingLoaders';
import { setOnboardingShowed } from './Onboardings';

/** The last button of those that lead into a feature names it. */
const invitations: Partial<Record<string, string>> = {
  [OnboardingEventCodes.WASH_DOSIVANT_ONBOARDING]: 'ONBOARDING.OPEN_TANK_PASS',
  [OnboardingEventCodes.WIDGET_FOOD_LOCATOR]: 'ONBOARDING.OPEN_FOOD_LOCATOR',
};

/**
 * Without an animation the address stays empty, instead of being the bare base address.
 */
const toStep = ({ title = '', description = '', animation, image }: Partial<OnboardingStep>): WalkthroughStep => ({
  title,
  description,
  lottieImage: { uri: animation && CLOUDFRONT_ANIMATION_URL + animation },
  imageUri: image,
  ownPicture: packagedAddress('fallback-tutorial'),
});

/** An introduction that the cloud has written. */
export function OnboardingScreen() {
  const dispatch = useAppDispatch();
  // `wayOn` keeps the rest of the parameters together, as they are handed to the next onboarding
  // unchanged. Its last page thus still knows the target.
  const { data, nextOnboardingEventCode: next, ...wayOn } = useKuvRoute<'Onboarding'>().params;
  const { screenAfterOnboarding: after, screenSkipOnboarding, hideSkipButton } = wayOn;
  const [selectedIndex, setSelectedIndex] = useState(0);

  // Stored as shown when it opens, so that it isn't repeated after leaving with the system's back button.
  useEffect(() => {
    // A failure is only logged, so the walkthrough goes on.
    setOnboardingShowed(data.id).catch((error: unknown) => logger.warn('An onboarding will come again', error));
  }, [data.id]);

  // Goes back if there is no route or `hasRoute` turns it down.
  const leave = (route?: RouteName | null) =>
    route && hasRoute(route) ? leaveFor(route, wayOn.screenAfterOnboardingParams) : NavigationService.goBack();
  const finish = () => {
    if (!next) return leave(after);
    // Closes this page before the next onboarding is asked for, so it doesn't remain beneath that
    // one.
    NavigationService.goBack();
    void dispatch(retrieveOnboardingByEventCode({ ...wayOn, eventCode: next, forceVisualization: true }));
  };
  // Only the last onboarding before a screen can name the feature; with another to follow, the
  // button says to continue.
  const invitation = after && !next ? invitations[data.id] : undefined;

  // Steps that aren't an array give an empty walkthrough. The skip link uses the target screen if
  // its own is null or undefined.
  return (
    <Walkthrough
      items={Array.isArray(data.step) ? data.step.map(toStep) : []}
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
      onPressSkipLink={hideSkipButton ? undefined : () => leave(screenSkipOnboarding ?? after)}
      lastStepButtonText={translate(invitation ?? (next ? 'GLOBALS.GENERAL.CONTINUE' : 'GLOBALS.GENERAL.GOT_IT'))}
      lastStepButtonOnPress={finish}
    />
  );
}
