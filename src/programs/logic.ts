/*
 * Bundles the state slice and the epics for programs into one `Logic` object.
 */
import type { Logic } from '@/app/core/Subsystem';
import { replaceFavouriteEpic } from './detail/replaceFavouriteEpic';
import { favouriteEpics } from './favourites/favouriteEpics';
import { lastCommandEpic } from './lastCommandEpic';
import { directStartEpic } from './list/directStartEpic';
import { listEpics } from './list/listEpics';
import { openProgramEpics } from './openProgramEpics';
import { programsSlice } from './state/programsSlice';

/**
 * The three spread names are lists of epics; the others are single epics.
 */
export const logic: Logic = {
  slices: [programsSlice],
  epics: [...favouriteEpics, replaceFavouriteEpic, ...listEpics, ...openProgramEpics, directStartEpic, lastCommandEpic],
};
