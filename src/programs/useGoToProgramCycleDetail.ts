import { useMemo } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import type { RunningCommand } from './engine/model/ProgramCommand';

interface ProgramChoice {
  /** A list entry, a favourite, or an object with just a `command`. */
  program: (FavoriteCommand & { favoriteId?: string }) | undefined;
  /** Opens a program that can also dry without its drying. */
  isOnlyWashing?: boolean;
  /** Shows it read-only, as the running cycle. */
  currentRunCommand?: RunningCommand;
}

/** Opens a program in the detail screen that the active appliance uses. */
export function useGoToProgramCycleDetail() {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      navigateToProgramDetail({ program, isOnlyWashing, currentRunCommand }: ProgramChoice) {
        if (!program?.command) return;
        const { SK, id = SK, favoriteId = id, favouriteName, command } = program;
        const selectedCommandValues = {
          id: favoriteId,
          favoriteId,
          favouriteName,
          currentRunCommand,
          command: { ...command },
        };
        dispatch(selectedCommandSlice.actions.openProgram({ selectedCommandValues, isOnlyWashing }));
      },
    }),
    [dispatch],
  );
}
