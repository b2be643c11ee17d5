import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { AcValues } from '../model/AcValues';
import { withRules } from '../sendClimateCommand';
import { sharedValues } from './model/groupSettings';
import { getConnectedMembers } from './state/groupFacts';

const { actions, selectors } = appliancesSlice;

/** One request for the open group. Each member gets the program as its own model defines it, and keeps its flaps. */
export const startGroupProgram =
  (programName: string, values: AcValues): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const commands = getConnectedMembers(state).flatMap((unit) => {
      const definition = selectors.getCommandsOf(state, unit.macAddress)?.startProgram?.[programName];
      if (!definition) return [];
      const chosen = Object.entries(sharedValues(values)).filter(([name]) => definition.parameters?.[name]);
      const request = commandRequest(state, unit.macAddress, 'startProgram', {
        definition,
        programName,
        choices: { ...Object.fromEntries(chosen), onOffStatus: '1' },
        keepsOwnValues: true,
      });
      return request ? [withRules(request.sendCommandPayload, definition, unit)] : [];
    });
    if (commands.length > 0) dispatch(actions.sendGroupCommands({ commands }));
  };
