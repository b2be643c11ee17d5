import { accountStartUp } from '@/account/startUp';
import { setSubsystemLoader } from '@/app/core/session';
import { addTexts } from '@/app/core/translate';
import { startLanguage } from '@/app/frame/translations/startLanguage';
import { demoSlice } from '@/appliances/state/demoSlice';
import texts from '@/generated/texts/start.en.json';
import { HttpService } from '@/services/HttpService';
import { subsystemLoader } from './loadSubsystems';
import { persistStore } from './persistor';
import { addScreens } from './screens';
import { createKuvStore } from './store';

/** The store with what the sign-in needs. Everything else joins it later. */
export const store = createKuvStore();
store.register([accountStartUp, { name: 'demo', slices: [demoSlice] }]);
addScreens(accountStartUp.screens ?? {});
addTexts(texts);

const persistor = persistStore(store);
setSubsystemLoader(subsystemLoader(store, persistor));

/** Resolves when the app speaks its language and the stored state is back, with the demo flag that every client reads. */
export const restored = Promise.all([persistor.restore(), startLanguage()]).then(() => {
  HttpService.getInstance().setIsDemoMode(demoSlice.selectors.getIsDemoMode(store.getState()));
});
