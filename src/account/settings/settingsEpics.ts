import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { userLanguage } from '@/app/frame/model/userLanguage';
import { demoSlice } from '@/appliances/state/demoSlice';
import { utilsSlice } from '@/services/state/utilsSlice';

export const settingsEpics = [
  /** What the cloud writes to the person, it writes in the language of the app. */
  defineEpic('tellLanguage', utilsSlice.actions.storeLocalLanguage, 'latest', ({ payload }, state) => {
    const { lang, isLoading } = payload ?? {};
    const isChanged = lang && isLoading === false;
    if (!isChanged || !authSlice.selectors.isLoggedIn(state) || demoSlice.selectors.getIsDemoMode(state)) return [];
    return [authSlice.actions.setUserLanguage(userLanguage[lang.toUpperCase()] ?? lang)];
  }),
];
