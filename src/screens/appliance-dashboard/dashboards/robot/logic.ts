/*
 * Bundles the robot's slice with its general and steering epics for the app.
 */
import type { Logic } from '@/app/core/Subsystem';
import { steeringEpics } from './drive/steeringEpics';
import { robotEpics } from './robotEpics';
import { robotSlice } from './state/robotSlice';

export const logic: Logic = { slices: [robotSlice], epics: [...robotEpics, ...steeringEpics] };
