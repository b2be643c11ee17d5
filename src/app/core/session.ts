import { createAction } from '@reduxjs/toolkit';
import { definePoint } from './points';
import type { AppThunk } from './storeHandle';

/** A person is in, signed in or in the demo, and every subsystem is there. Epics begin their session on it. */
export const sessionStarted = createAction('app/SESSION_STARTED');

let loadSubsystems: () => Promise<void> = async () => {};

/** Called by the shell, which alone knows the subsystems. */
export const setSubsystemLoader = (load: typeof loadSubsystems) => {
  loadSubsystems = load;
};

/** Brings the subsystems, which the sign-in does without. They are loaded once; after a failure a new call tries again. */
export const bringSubsystems = () => loadSubsystems();

/** What the first screen has to know of its person. Each is quick, and none fails. */
export const beforeSession = definePoint<() => Promise<void>>();

/** Brings the subsystems and starts the session. */
export const startSession = (): AppThunk<Promise<void>> => async (dispatch) => {
  await bringSubsystems();
  await Promise.all(beforeSession.all().map((prepare) => prepare()));
  dispatch(sessionStarted());
};
