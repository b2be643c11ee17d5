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
  /** °C. Without it the mode's own. */
  tempSel?: number;
  /** What goes with the mode: eco times, the dates of a holiday. */
  more?: HeaterValues;
}

/** What shows whether the heater has obeyed: the first of these that has to change. */
const telling = ['machMode', 'tempSel', 'onOffStatus'] as const;

/** Puts a heater into a mode. Its dashboard shows the wish until the heater reports it, or that it failed. */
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
