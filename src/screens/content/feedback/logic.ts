/*
 * Joins the slice and epics of store ratings with the survey epics, for `register.ts` to import on
 * demand.
 */
import type { Logic } from '@/app/core/Subsystem';
import { storeFeedbackSlice } from '../rating/state/storeFeedbackSlice';
import { storeFeedbackEpics } from '../rating/storeFeedbackEpics';
import { surveyEpics } from './surveyEpics';

export const logic: Logic = { slices: [storeFeedbackSlice], epics: [...storeFeedbackEpics, ...surveyEpics] };
