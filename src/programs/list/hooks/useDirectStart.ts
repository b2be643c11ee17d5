/*
 * Turns a stored command into a request for `usePlainStart`. The returned function looks up the
 * program's definition among the appliance's commands and passes the stored parameters on as the
 * choices.
 */
import { useAppDispatch } from '@/app/core/hooks';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { SendCommandOrigin } from '@/appliances/model/CommandPayload';
import { usePlainStart } from '@/screens/appliance-dashboard/components/usePlainStart';
import { programsSlice } from '../../state/programsSlice';

/** Starts a stored command unchanged and without questions, then shows the dashboard. */
export function useDirectStart() {
  const dispatch = useAppDispatch();
  const { start } = usePlainStart(() => {
    // This action sets off the loading state in `directStartEpic`.
    dispatch(programsSlice.actions.startedFromList());
    showDashboard();
  });

  return ({ command }: FavoriteCommand, isFavorite: boolean) =>
    start(({ startProgram }) => {
      const definition = startProgram?.[command?.programName ?? ''];
      const origin = isFavorite ? SendCommandOrigin.FavoriteProgram : SendCommandOrigin.StandardProgram;
      // If the appliance has no definition for the program, this returns undefined in place of a
      // request.
      return definition && { definition, choices: command?.parameters, origin };
    });
}
