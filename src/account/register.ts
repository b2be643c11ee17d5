import type { Subsystem } from '@/app/core/Subsystem';
import { utilsSlice } from '@/services/state/utilsSlice';
import { profileEpics } from './profile/profileEpics';
import { sessionEpics } from './session/sessionEpics';
import { signUpEpics } from './sign-in/signUpEpics';

/** The account's part that is loaded after the sign-in. The sign-in itself is in `accountStartUp`. */
export const account: Subsystem = {
  name: 'account',
  slices: [utilsSlice],
  epics: [...sessionEpics, ...profileEpics, ...signUpEpics],
};
