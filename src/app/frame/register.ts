/*
 * Gathers the state slices of the frame and two functions it supplies to others into one
 * `Subsystem`, which a store takes through `register`.
 */
import { logFile } from '@/app/core/LoggerService';
import type { Subsystem } from '@/app/core/Subsystem';
import { analyticsSlice } from './analytics/state/analyticsSlice';
import { writeLogFile } from './files/writeLogFile';
import { onStateChange } from './navigation/onStateChange';
import { routeFollower } from './navigation/routeTracking';
import { navigationSlice } from './navigation/state/navigationSlice';
import { filtersSlice } from './state/filtersSlice';
import { changesSlice } from './state/changesSlice';
import { loadersSlice } from './state/loadersSlice';
import { sessionSlice } from './state/sessionSlice';
import { widgetsSlice } from './widgets/state/widgetsSlice';

/**
 * Epics built with `requestEpic` read `sessionSlice` and switch named loaders in `loadersSlice`,
 * so a store that runs them needs both.
 */
export const frame: Subsystem = {
  name: 'frame',
  slices: [sessionSlice, loadersSlice, changesSlice, filtersSlice, navigationSlice, analyticsSlice, widgetsSlice],
  brings: [routeFollower.with({ follow: onStateChange }), logFile.with({ write: writeLogFile })],
};
