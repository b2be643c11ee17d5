import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { CoreScreen } from '@/app/core/Screen';
import { sessionStarted } from '@/app/core/session';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';

const { validateUserRegistration, validateUserRegistrationError, setShowWelcomeModal } = authSlice.actions;

/** Set when a sign-up has been confirmed: the session that follows is the person's first. */
let isFirstAccess = false;

export const welcomeEpics = [
  defineEpic('noteSignUp', validateUserRegistration, 'latest', () => {
    isFirstAccess = true;
  }),
  defineEpic('noteFailedSignUp', validateUserRegistrationError, 'latest', () => {
    isFirstAccess = false;
  }),
  defineEpic('welcomeFirstAccess', sessionStarted, 'latest', () => {
    const isWelcome = isFirstAccess;
    isFirstAccess = false;
    return isWelcome ? [setShowWelcomeModal(true)] : [];
  }),
  // The greeting loads after the home, and the person may have opened another page by then.
  defineEpic('goOnUnwelcomed', navigationSlice.actions.setCurrentScreen, 'latest', ({ payload: screen }, state) =>
    authSlice.selectors.isShowWelcomeModal(state) && screen !== CoreScreen.MyAppliances
      ? [setShowWelcomeModal(false)]
      : [],
  ),
];
