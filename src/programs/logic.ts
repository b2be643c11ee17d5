import type { Logic } from '@/app/core/Subsystem';
import { favouriteEpics } from './favouriteEpics';
import { lastCommandEpic } from './lastCommandEpic';
import { openProgramEpics } from './openProgramEpics';
import { programsSlice } from './state/programsSlice';

export const logic: Logic = {
  slices: [programsSlice],
  epics: [...favouriteEpics, ...openProgramEpics, lastCommandEpic],
};
