/*
 * Hands the epic that records program starts to the subsystem.
 */
import type { Logic } from '@/app/core/Subsystem';
import { lastStartEpic } from './lastStartEpic';

export const logic: Logic = { epics: [lastStartEpic] };
