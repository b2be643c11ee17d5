import type { Subsystem } from '@/app/core/Subsystem';
import { utilsSlice } from '@/services/state/utilsSlice';
import { voiceAssistants } from './assistants/register';
import { family } from './family/register';
import { profile } from './profile/register';
import { profileEpics } from './profileEpics';
import { sessionEpics } from './sessionEpics';
import { settings } from './settings/register';
import { signUpEpics } from './signUpEpics';

const parts = [family, settings, profile, voiceAssistants];

/** The account beyond the sign-in screen, which comes with `accountStartUp`. */
export const account: Subsystem = {
  name: 'account',
  slices: [utilsSlice, ...parts.flatMap(({ slices = [] }) => slices)],
  epics: [...sessionEpics, ...profileEpics, ...signUpEpics, ...parts.flatMap(({ epics = [] }) => epics)],
  screens: Object.assign({}, ...parts.map(({ screens }) => screens)),
};
