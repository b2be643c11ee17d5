import { useMemo } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/app/core/AppState';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import type { CommandHistory } from '@/appliances/model/ApplianceSnapshot';
import { getActiveApplianceLastCommands } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import { getGoodnightOptionOf } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/goodnightThunks';
import { isNight } from '@/screens/appliance-dashboard/dashboards/laundry/goodnight/model/night';
import type { RunningCommand } from './engine/model/ProgramCommand';
import { asLastRun, lastingValues } from './model/asLastRun';

interface ProgramChoice {
  /** A list entry, a favourite, or an object with just a `command`. */
  program: (FavoriteCommand & { favoriteId?: string }) | undefined;
  /** Opens a program that can also dry without its drying. */
  isOnlyWashing?: boolean;
  /** Opens it with the settings of its last run, unless it's a favourite. */
  isFromList?: boolean;
  /** Shows it read-only, as the running cycle. */
  currentRunCommand?: RunningCommand;
}

/** Opens a program in the detail screen that the active appliance uses. */
export function useGoToProgramCycleDetail() {
  const store = useStore<AppState>();
  return useMemo(
    () => ({
      navigateToProgramDetail({ program, isOnlyWashing, isFromList, currentRunCommand }: ProgramChoice) {
        if (!program?.command) return;
        const { SK, id = SK, favoriteId = id, favouriteName, command } = program;
        const state = store.getState();
        const history = getActiveApplianceLastCommands(state) as CommandHistory[] | undefined;
        const opensAsLastRun = isFromList && !favoriteId;
        // At night it still rests until the morning, as not everybody is asked for that.
        const option = getGoodnightOptionOf(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? '');
        const isRepeatedByDay = !favoriteId && !currentRunCommand && !isNight(option);
        const parameters = isRepeatedByDay ? lastingValues(command.parameters) : command.parameters;
        const selectedCommandValues = {
          id: favoriteId,
          favoriteId,
          favouriteName,
          currentRunCommand,
          ...(opensAsLastRun && { listed: command }),
          command: opensAsLastRun ? asLastRun(command, history ?? [], isOnlyWashing) : { ...command, parameters },
        };
        store.dispatch(selectedCommandSlice.actions.openProgram({ selectedCommandValues, isOnlyWashing }));
      },
    }),
    [store],
  );
}
