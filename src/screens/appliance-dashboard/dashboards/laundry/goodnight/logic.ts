/*
 * Offers the night pause's epics to the app as its logic.
 */
import type { Logic } from '@/app/core/Subsystem';
import { goodnightEpics } from './goodnightEpics';

export const logic: Logic = { epics: goodnightEpics };
