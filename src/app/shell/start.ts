import { findFirstScreen, type FirstScreen } from '@/account/session/findFirstScreen';
import { accountStartUp } from '@/account/startUp';
import { promiseWithTimeout } from '@/app/core/promiseWithTimeout';
import { setSubsystemLoader } from '@/app/core/session';
import { addTexts } from '@/app/core/translate';
import { startLanguage } from '@/app/frame/translations/startLanguage';
import { demoSlice } from '@/appliances/state/demoSlice';
import texts from '@/generated/texts/start.en.json';
import { followTimeZone } from '@/platform/locale/followTimeZone';
import { otherTabs } from '@/platform/other-tabs/otherTabs';
import { HttpService } from '@/services/HttpService';
import { preloadScreen } from './lazyScreen';
import { subsystemLoader } from './loadSubsystems';
import { persistStore } from './persistor';
import { addScreens } from './screens';
import { createKuvStore } from './store';

/** The store with the slices of the sign-in. All others are added later. */
export const store = createKuvStore();
store.register([accountStartUp, { name: 'demo', slices: [demoSlice] }]);
addScreens(accountStartUp.screens ?? {});
addTexts(texts);

followTimeZone();
const persistor = persistStore(store);
setSubsystemLoader(subsystemLoader(store));

/** Loads the language and the stored state, including the demo flag that every client reads. */
async function restore() {
  await Promise.all([persistor.restore(), startLanguage()]);
  HttpService.getInstance().setIsDemoMode(demoSlice.selectors.getIsDemoMode(store.getState()));
}

async function open() {
  otherTabs.follow(persistor.stop);
  await restore();
  const first = await store.dispatch(findFirstScreen());
  await preloadScreen(first.name);
  return first;
}

let opening: Promise<FirstScreen> | undefined;

/** Decides on the first screen and loads it, once. After a failure a new call tries again. */
export const openApp = () =>
  (opening ??= open().catch((error: unknown) => {
    opening = undefined;
    throw error;
  }));

/** The longest time for which only the start logo is shown. */
const QUICK_MS = 1000;

/** Starts before the first render. */
export const quickOpening = promiseWithTimeout(openApp(), QUICK_MS).catch(() => undefined);
