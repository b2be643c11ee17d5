/*
 * Turns an `openProgram` action into a navigation. The route comes from the state, not from the
 * payload, and decides the params: `NewProgramCycleDetails` gets just `isOnlyWashing`, while other
 * routes also get the selected command's values.
 */
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { programDetailRoute } from './state/programDetailRoute';

export const openProgramEpics = [
  defineEpic('openProgramEpic', selectedCommandSlice.actions.openProgram, 'latest', ({ payload }, state) => {
    const { selectedCommandValues, isOnlyWashing = false } = payload;
    const route = programDetailRoute(state);
    if (route === Screen.NewProgramCycleDetails) NavigationService.navigate(route, { isOnlyWashing });
    else NavigationService.navigate(route, { selectedCommandValues, isOnlyWashing });
  }),
];
