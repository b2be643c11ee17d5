import { createAction } from '@reduxjs/toolkit';
import { definePoint } from './points';
import type { AppThunk } from './storeHandle';
import { watchSession } from './untilSessionEnds';

/**
 * Dispatched when a person is signed in or in the demo, and all subsystems are loaded. Epics start their work for the
 * session on it.
 */
export const sessionStarted = createAction('app/SESSION_STARTED');

let loadSubsystems: () => Promise<void> = async () => {};

/** Called by the shell, which alone knows the subsystems. */
export const setSubsystemLoader = (load: typeof loadSubsystems) => {
  loadSubsystems = load;
};

/**
 * Loads the subsystems, which the sign-in does without. They are loaded once; after a failure a new call tries again.
 */
export const bringSubsystems = () => loadSubsystems();

/** What has to be loaded before the first screen of a session. Each function is quick and never rejects. */
export const beforeSession = definePoint<() => Promise<void>>();

/** Loads the subsystems and starts the session. False if it has been left in the meantime. */
export const startSession = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const isInSession = watchSession();
  await bringSubsystems();
  await Promise.all(beforeSession.all().map((prepare) => prepare()));
  if (!isInSession()) return false;
  dispatch(sessionStarted());
  return true;
};
