/*
 * Joins the epics for searching, reading, calls, keeping and registration into one flat list, the
 * form that `Logic` takes here.
 */
import type { Logic } from '@/app/core/Subsystem';
import { callEpics } from './callEpics';
import { keepingEpics } from './keepingEpics';
import { readingEpics } from './radio/readingEpics';
import { searchEpics } from './radio/searchEpics';
import { registrationEpics } from './registrationEpics';

export const logic: Logic = {
  epics: [...searchEpics, ...readingEpics, ...callEpics, ...keepingEpics, ...registrationEpics],
};
