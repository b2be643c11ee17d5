import { firstValueFrom } from 'rxjs';
import { SecureRecord } from '@/account/session/SecureRecord';
import { authSlice } from '@/account/state/authSlice';
import type { AppState } from '@/app/core/AppState';
import { endWaiting } from '@/app/core/awaitOpening';
import { logger } from '@/app/core/logger';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import type { DeepLink } from '@/appliances/modules/state/moduleCases';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { analyticsSlice, AnalyticsAppEntryPoint } from '@/app/frame/analytics/state/analyticsSlice';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { safeParams, screenOfRoute } from '@/app/frame/navigation/model/linkTarget';
import { prepareDeeplink } from '@/app/frame/navigation/model/prepareDeeplink';
import { getPromoInfoByUrl, isPromoDeepLink, promoLinkOpened, type PromoLinkDetails } from './promoDeepLinks';

const { getAppliance, isHomeInitialised, isListLoaded } = appliancesSlice.selectors;

interface WaitingLink {
  link: DeepLink;
  promo?: PromoLinkDetails;
  isOfDemo: boolean;
  /** Who has pressed it, if somebody was signed in. */
  person?: string | null;
  at: number;
}

/** The last link that couldn't be opened yet: nobody was signed in, or what it names wasn't loaded. */
let waiting: WaitingLink | undefined;

/**
 * A link that waits for the sign-in, stored on the device: signing in may leave the app for a browser page and start it
 * again.
 */
const kept = new SecureRecord<{ url: string; at: number }>('kuv.link');
const KEPT_MS = 60 * 60 * 1000;
const keep = (url?: string) =>
  firstValueFrom(kept.store(url ? { url, at: Date.now() } : undefined), { defaultValue: undefined }).catch(
    (error: unknown) => logger.warn('[deep link] not kept', error),
  );

const { isLoggedIn } = authSlice.selectors;
const personIn = (state: AppState) => authSlice.selectors.userInfoData(state)?.sfPersonAccountId;
const { getIsDemoMode } = demoSlice.selectors;

/** What can be answered only with an account. */
const accountScreens: readonly string[] = [Screen.AlexaAuthConfirmationView, Screen.FamilyInvitation];

/** Parameters by which a link can name an appliance: its type or series, or its own id. */
const kindNames = ['applianceType', 'series'];
const idNames = ['macAddress', 'applianceId', 'activeApplianceId'];
const dashboards: readonly string[] = [Screen.ApplianceDashboard, Screen.ApplianceDashboardWithTab];

const hasWidgets = (state: AppState) =>
  isHomeInitialised(state) || widgetsSlice.selectors.getAllWidgets(state).length > 0;

function canOpen({ route, params = {} }: DeepLink, state: AppState) {
  const namesWidget = 'widget' in params || params.applianceType === 'Activate';
  const namesAppliance = dashboards.includes(route) || [...kindNames, ...idNames].some((name) => name in params);
  return (!namesAppliance || isListLoaded(state)) && (!namesWidget || hasWidgets(state));
}

/** Adds the id of the appliance that the link names; undefined if the person has no such appliance. */
function toOwnAppliance(link: DeepLink, state: AppState): DeepLink | undefined {
  const { route, params = {} } = link;
  const ids = idNames.filter((name) => name in params).map((name) => params[name]);
  const isOwn = (id: unknown) => typeof id === 'string' && getAppliance(state, id) !== undefined;
  if (!ids.every(isOwn)) return undefined;
  if (!dashboards.includes(route) || ['widget', ...kindNames].some((name) => name in params)) return link;
  const [macAddress] = ids;
  return macAddress ? { ...link, route: Screen.ApplianceDashboardWithTab, params: { macAddress } } : undefined;
}

/**
 * Opens the waiting link as soon as that is possible. In the demo only one that was pressed there, and if it needs an
 * account, it's opened after the sign-in.
 */
export function openWaitingLink() {
  const { dispatch, getState } = getStore();
  const state = getState();
  const isDemo = getIsDemoMode(state);
  if (waiting && Date.now() - waiting.at > KEPT_MS) waiting = undefined;
  if (!waiting || !(isDemo ? waiting.isOfDemo : isLoggedIn(state)) || !canOpen(waiting.link, state)) return;
  const { promo } = waiting;
  const isOfAnother = !!waiting.person && waiting.person !== personIn(state);
  const link = toOwnAppliance(waiting.link, state);
  waiting = undefined;
  if (isOfAnother) return;
  if (isDemo) {
    if (!link || promo || accountScreens.includes(link.route))
      return NavigationService.navigate(Screen.FamilyInvitation, {});
    void keep();
  }
  if (!link) return logger.log('[deep link] names no appliance of this home');
  dispatch(analyticsSlice.actions.setAnalyticsEntryPoint(AnalyticsAppEntryPoint.DEEP_LINK));
  if (promo) dispatch(promoLinkOpened(promo));
  endWaiting();
  dispatch(appliancesSlice.actions.navigateDeepLink(link));
}

/** The screen that a link opens. A promotion may name none: what it promotes comes above the home. */
export const screenOfLink = (url: string) =>
  screenOfRoute(prepareDeeplink(url).route) ?? (isPromoDeepLink(url) ? Screen.MyAppliances : undefined);

/**
 * Opens the screen that a link names. Anybody can write a link, so only known screens are opened, and only strings are
 * passed as parameters.
 */
export function navDeepLink({ url, isAppOpen }: { url?: string | null; isAppOpen: boolean }) {
  if (!url) return;
  const screen = screenOfLink(url);
  if (!screen) return logger.log('[deep link] leads nowhere');

  const promo = isPromoDeepLink(url) ? getPromoInfoByUrl(url) : undefined;
  const state = getStore().getState();
  const link = { route: screen, ...(!promo && { params: safeParams(prepareDeeplink(url).params) }), isAppOpen };
  waiting = { link, promo, isOfDemo: getIsDemoMode(state), person: personIn(state), at: Date.now() };
  if (!isLoggedIn(state)) void keep(url);
  openWaitingLink();
}

/** Opens the link that was stored until the person had signed in. */
export async function openLinkOfSignIn() {
  const isHere = waiting !== undefined;
  openWaitingLink();
  if (getIsDemoMode(getStore().getState())) return;
  const link = await firstValueFrom(kept.load());
  if (!link) return;
  await keep();
  if (!isHere && Date.now() - link.at < KEPT_MS) navDeepLink({ url: link.url, isAppOpen: false });
}
