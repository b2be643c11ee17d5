import type { AppState } from '@/app/core/AppState';
import { awaitOpening } from '@/app/core/awaitOpening';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { watchSession } from '@/app/core/untilSessionEnds';
import { namedAppliance } from '@/app/frame/navigation/model/subject';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { contentInWords } from '@/services/clients/contentTexts';
import type { OnboardingQuery, OnboardingRecord } from '@/services/model/onboardingEndpoints';
import { HttpService } from '@/services/HttpService';
import type { OnboardingWayOn } from './model/routes';
import { checkIfOnboardingShowed, getOnboarding, setOnboardingShowed, storeOnboarding } from './Onboardings';
import { retrieveOnboarding } from './retrieveOnboarding';

/** How long a feature waits for its onboarding. One that comes later is shown the next time. */
const PATIENCE_MS = 2000;

export interface EventOnboarding extends OnboardingWayOn {
  eventCode: string;
  /** Also when it was shown before. */
  forceVisualization?: boolean;
}

export interface ApplianceOnboarding {
  macAddress?: string;
  applianceType?: string;
  brand?: string;
  series?: string;
  unitName?: string;
  seriesVersion?: string;
  params?: OnboardingWayOn;
}

/** Resolves with false if nothing was opened and the person is still waiting for it. */
type Loader = AppThunk<Promise<boolean>>;

/** Undefined after an error, so that a failed request never blocks opening the feature. */
async function load(id: string | undefined, query: OnboardingQuery, state: AppState) {
  if (demoSlice.selectors.getIsDemoMode(state)) return undefined;
  const lasts = watchSession();
  try {
    // One that came too late the last time is there at once.
    const stored = id && !(await checkIfOnboardingShowed(id)) ? await getOnboarding(id) : null;
    if (stored) return stored;
    const { eventCode, steps } =
      (await retrieveOnboarding({ ...query, lang: HttpService.getInstance().getLocalLanguage() }))?.payload ?? {};
    const readable = await contentInWords(Array.isArray(steps) ? steps.filter(Boolean) : []);
    if (!lasts()) return undefined;
    const onboarding = eventCode && readable.length > 0 ? { eventCode, steps: readable } : undefined;
    if (id) await storeOnboarding(id, onboarding);
    return onboarding;
  } catch (error) {
    logger.warn('An onboarding could not be loaded', error);
    return undefined;
  }
}

/** Shows the onboarding, or without one what would have followed it. */
function open(onboarding: OnboardingRecord | undefined, wayOn: OnboardingWayOn) {
  const target = wayOn.screenSkipOnboarding ?? wayOn.screenAfterOnboarding;
  if (onboarding) {
    NavigationService.navigate(Screen.Onboarding, {
      ...wayOn,
      data: { step: onboarding.steps, id: onboarding.eventCode },
    });
  } else if (target) NavigationService.navigate(target, wayOn.screenAfterOnboardingParams);
  return Boolean(onboarding ?? target);
}

/** The dashboard's frame goes by the name of its open tab. */
function isInFront(screen: string) {
  const current = NavigationService.getCurrentRouteName();
  return current === screen || (screen === Screen.ApplianceDashboardWithTab && current === Screen.ApplianceDashboard);
}

/** A page activates its appliance only when it's drawn. Until then its parameters tell which one it's about. */
const applianceInFront = (state: AppState) =>
  namedAppliance({ ...NavigationService.getNavigation()?.getCurrentRoute()?.params }) ??
  appliancesSlice.selectors.getActiveApplianceId(state);

export const retrieveOnboardingByEventCode =
  ({ eventCode, forceVisualization, ...wayOn }: EventOnboarding, isAwaited = awaitOpening(eventCode)): Loader =>
  async (_dispatch, getState) => {
    const lasts = watchSession();
    const isDue = forceVisualization || !(await checkIfOnboardingShowed(eventCode));
    const loading = isDue ? load(eventCode, { eventCode }, getState()) : Promise.resolve(undefined);
    const onboarding = await (forceVisualization ? loading : promiseWithTimeout(loading, PATIENCE_MS));
    return !lasts() || !isAwaited() || open(onboarding, wayOn);
  };

export const retrieveApplianceOnboarding =
  (
    { params = {}, ...appliance }: ApplianceOnboarding,
    isAwaited = awaitOpening(appliance.macAddress ?? Screen.Onboarding),
  ): Loader =>
  async (_dispatch, getState) => {
    const lasts = watchSession();
    const { macAddress } = appliance;
    const isNewHere = !!macAddress && !(await checkIfOnboardingShowed(macAddress));
    const firstAccess = params.firstAccessOnDashboard ? 'true' : undefined;
    const onboarding = await load(macAddress, { ...appliance, firstAccess }, getState());
    if (!lasts()) return true;
    // An appliance without an introduction for new owners doesn't open with the one from the help.
    if (onboarding && !firstAccess && !isNewHere) await setOnboardingShowed(onboarding.eventCode);
    if (!isAwaited({ onAnyPage: !!firstAccess })) return true;
    if (!firstAccess) return open(onboarding, params);

    // The screen is already open. Skipped if the person has left it, or knows the onboarding from a similar appliance.
    const isKnown = isNewHere && (await checkIfOnboardingShowed(macAddress));
    const { screenAfterOnboarding: screen } = params;
    const isStillThere = !screen || !macAddress || (isInFront(screen) && applianceInFront(getState()) === macAddress);
    return !!onboarding && !isKnown && isStillThere && open(onboarding, params);
  };
