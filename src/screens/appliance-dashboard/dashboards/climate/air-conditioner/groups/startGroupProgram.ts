import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { withRules } from '@/scheduling/acCommands';
import type { AcValues } from '../model/AcValues';
import { sharedValues } from './model/groupSettings';
import { getConnectedMembers, getMembers } from './state/groupFacts';

const { actions, selectors } = appliancesSlice;

/**
 * Sends one request for the active group. Each member gets the program as defined by its own model, and keeps its flap
 * positions. If a member's programs aren't loaded yet, another member's definition is used, as the member would stay
 * off otherwise.
 */
export const startGroupProgram =
  (programName: string, values: AcValues): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const dictionaryOf = ({ macAddress }: Appliance) => selectors.getCommandsOf(state, macAddress);
    const known = getMembers(state).map(dictionaryOf).find(Boolean);
    const commands = getConnectedMembers(state).flatMap((unit) => {
      const definition = (dictionaryOf(unit) ?? known)?.startProgram?.[programName];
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
