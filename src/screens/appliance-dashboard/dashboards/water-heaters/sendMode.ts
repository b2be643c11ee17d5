import { nanoid } from '@reduxjs/toolkit';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { HeaterValues } from './model/parameters';

const { actions, selectors } = appliancesSlice;

export interface ModeStart {
  /** The mode's program. */
  programName: string;
  /** In °C. By default the mode's own. */
  tempSel?: number;
  /** Additional parameters, such as eco times or the dates of a holiday. */
  more?: HeaterValues;
}

/** The parameters by which the command's confirmation can be detected. The first one that changes is used. */
const telling = ['machMode', 'tempSel', 'onOffStatus'] as const;

/** Sets a heater's mode. The dashboard shows it as pending until the heater reports it or the command fails. */
export const sendMode =
  (macAddress: string, { programName, tempSel, more = {} }: ModeStart): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const request = commandRequest(state, macAddress, 'startProgram', {
      programName,
      definition: selectors.getCommandsOf(state, macAddress)?.startProgram?.[programName],
      choices: { tempSel, ...more },
      context: { originScreen: Screen.ElecWHModeSettings },
    });
    if (!request) return;
    const sent = request.sendCommandPayload.parameters;
    const reported = selectors.getAppliance(state, macAddress)?.lastShadow?.parameters;
    const names = [...telling, ...(Object.keys(more) as ParameterName[])];
    const name = names.find((each) => sent[each] !== reported?.[each]?.parNewVal) ?? 'machMode';
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value: sent[name] ?? '', request }));
  };
