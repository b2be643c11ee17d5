import { useMemo } from 'react';
import { useAppDispatch } from '@/app/core/hooks';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { selectedCommandSlice } from '@/appliances/state/selectedCommandSlice';
import type { RunningCommand } from './engine/model/ProgramCommand';

interface ProgramChoice {
  /** An entry of the list, a favourite, or just a `command`. */
  program: (FavoriteCommand & { favoriteId?: string }) | undefined;
  /** Leaves the drying out. */
  isOnlyWashing?: boolean;
  /** Shows it as the cycle that is running. */
  currentRunCommand?: RunningCommand;
}

/** The way to a program's detail, whichever the open appliance has. */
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
