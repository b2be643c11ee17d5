/*
 * Registers the allergy epics as the logic of this folder.
 */
import type { Logic } from '@/app/core/Subsystem';
import { allergyEpics } from './allergy/allergyEpics';

export const logic: Logic = { epics: allergyEpics };
