/*
 * Bundles what the enrollment adds to the app's store: its slice, its analytics facts and its
 * epics. The groups of epics are joined into one flat list, and `enrollmentFactsOf` is handed to
 * the facts as their `of` option.
 */
import type { Logic } from '@/app/core/Subsystem';
import { enrollmentFacts } from '@/appliances/analytics/enrollmentFacts';
import { enrollmentFactsOf } from './enrollmentFactsOf';
import { courseEpics } from './epics/courseEpics';
import { identifyEpics } from './epics/identifyEpics';
import { networkEpics } from './epics/networkEpics';
import { permissionEpics } from './epics/permissionEpics';
import { registrationEpics } from './epics/registrationEpics';
import { enrollmentSlice } from './state/enrollmentSlice';

export const logic: Logic = {
  slices: [enrollmentSlice],
  brings: [enrollmentFacts.with({ of: enrollmentFactsOf })],
  epics: [...permissionEpics, ...identifyEpics, ...networkEpics, ...registrationEpics, ...courseEpics],
};
