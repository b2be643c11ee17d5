/*
 * Opens the welcome window in the session that follows a sign-up. `validateUserRegistration` sets
 * a note, and its error action clears it. The note is a module variable, so it's lost when the app
 * restarts.
 */
import { authSlice } from '@/account/state/authSlice';
import { defineEpic } from '@/app/core/defineEpic';
import { sessionStarted } from '@/app/core/session';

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
    // Cleared after it's copied, so that a second session in the same run doesn't welcome again.
    isFirstAccess = false;
    return isWelcome ? [setShowWelcomeModal(true)] : [];
  }),
];
