import type { Subsystem } from '@/app/core/Subsystem';
import { utilsSlice } from '@/services/state/utilsSlice';
import { profileEpics } from './profileEpics';
import { sessionEpics } from './sessionEpics';
import { signUpEpics } from './signUpEpics';

/** The account beyond the sign-in screen, which comes with `accountStartUp`. */
export const account: Subsystem = {
  name: 'account',
  slices: [utilsSlice],
  epics: [...sessionEpics, ...profileEpics, ...signUpEpics],
};
