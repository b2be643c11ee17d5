/*
 * Plays a sign-up and its first session against a real store with the welcome epics, and reads
 * after each stage whether the greeting is on.
 */
import { expect, test } from 'vitest';
import { authSlice } from '@/account/state/authSlice';
import { sessionStarted } from '@/app/core/session';
import { createKuvStore } from '@/app/shell/store';
import { navigationSlice } from '@/app/frame/navigation/state/navigationSlice';
import { welcomeEpics } from './welcomeEpics';

const { setCurrentScreen } = navigationSlice.actions;

test('the first session after a sign-up greets at home, and not on a page that was opened from there', () => {
  const store = createKuvStore();
  store.register([{ name: 'test', slices: [authSlice, navigationSlice], epics: welcomeEpics }]);
  const isGreeting = () => authSlice.selectors.isShowWelcomeModal(store.getState());

  store.dispatch(setCurrentScreen('OTP'));
  store.dispatch(authSlice.actions.validateUserRegistration('123456'));
  // The sign-up has to be noted before this, since the start of a session uses up the note.
  store.dispatch(sessionStarted());
  store.dispatch(setCurrentScreen('MyAppliances'));
  expect(isGreeting()).toBe(true);
  store.dispatch(setCurrentScreen('SelectApplianceType'));
  // Coming back doesn't bring the greeting back: the note is gone, and leaving has set the modal
  // to false.
  store.dispatch(setCurrentScreen('MyAppliances'));
  expect(isGreeting()).toBe(false);
});
