import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { userLanguage } from '@/app/frame/model/userLanguage';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';

export const settingsEpics = [
  /** Sends the app's language to the cloud, which uses it for its messages to the person. */
  defineEpic('tellLanguage', utilsSlice.actions.storeLocalLanguage, 'latest', ({ payload }, state) => {
    const { lang, isLoading } = payload ?? {};
    const isChanged = lang && isLoading === false;
    if (!isChanged || !authSlice.selectors.isLoggedIn(state) || demoSlice.selectors.getIsDemoMode(state)) return [];
    return [authSlice.actions.setUserLanguage(userLanguage[lang.toUpperCase()] ?? lang)];
  }),
];
