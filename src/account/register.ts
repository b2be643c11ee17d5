import type { Subsystem } from '@/app/core/Subsystem';
import { utilsSlice } from '@/services/state/utilsSlice';
import { profileEpics } from './profileEpics';
import { sessionEpics } from './sessionEpics';
import { signUpEpics } from './signUpEpics';

/** The account's part that is loaded after the sign-in. The sign-in itself is in `accountStartUp`. */
export const account: Subsystem = {
  name: 'account',
  slices: [utilsSlice],
  epics: [...sessionEpics, ...profileEpics, ...signUpEpics],
};
