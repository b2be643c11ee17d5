/*
 * Bundles the firmware slice with the offer and update epics, so they load together.
 */
import type { Logic } from '@/app/core/Subsystem';
import { offerEpics } from './offerEpics';
import { firmwareUpdateSlice } from './state/firmwareUpdateSlice';
import { updateEpics } from './updateEpics';

export const logic: Logic = { slices: [firmwareUpdateSlice], epics: [...offerEpics, ...updateEpics] };
