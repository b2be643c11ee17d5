import type { Logic } from '@/app/core/Subsystem';
import { callEpics } from './callEpics';
import { keepingEpics } from './keepingEpics';
import { readingEpics } from './radio/readingEpics';
import { searchEpics } from './radio/searchEpics';

export const logic: Logic = { epics: [...searchEpics, ...readingEpics, ...callEpics, ...keepingEpics] };
