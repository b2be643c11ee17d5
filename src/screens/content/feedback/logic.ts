import type { Logic } from '@/app/core/Subsystem';
import { storeFeedbackSlice } from '../rating/state/storeFeedbackSlice';
import { storeFeedbackEpics } from '../rating/storeFeedbackEpics';
import { feedbackEventEpic } from './feedbackEventEpic';

export const logic: Logic = { slices: [storeFeedbackSlice], epics: [...storeFeedbackEpics, feedbackEventEpic] };
