import { nanoid } from '@reduxjs/toolkit';
import { isoDay } from '@/app/core/dates';
import { Screen } from '@/app/core/Screen';
import type { AppThunk } from '@/app/core/storeHandle';
import { commandRequest } from '@/appliances/commandRequest';
import type { ParameterName } from '@/appliances/model/ParameterName';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { noHoliday } from './heat-pump/model/holiday';
import { valuesOf } from './model/heaterPhaseOf';
import type { HeaterValues } from './model/parameters';

const { actions, selectors } = appliancesSlice;

export interface ModeStart {
  /** The mode's program, if it has one. */
  programName: string | undefined;
  /** In °C. By default the mode's own. */
  tempSel?: number;
  /** Additional parameters, such as eco times or the dates of a holiday. */
  more?: HeaterValues;
}

/** The parameters by which the command's confirmation can be detected. The first one that changes is used. */
const telling: readonly ParameterName[] = ['machMode', 'tempSel', 'onOffStatus'];
/** The same for a holiday that is still to come: until its first day, a heater may only report its dates. */
const tellingLater: readonly ParameterName[] = ['vacStartDate', 'vacEndDate'];

/**
 * Sets a heater's mode, which ends its holiday. The dashboard shows it as pending until the heater reports it or the
 * command fails.
 */
export const sendMode =
  (macAddress: string, { programName, tempSel, more: wanted }: ModeStart): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const heater = selectors.getAppliance(state, macAddress);
    const today = isoDay(Date.now());
    // On its first day too, when the heater may not have begun it yet.
    const hasHoliday = (valuesOf(heater).vacEndDate ?? '') > today;
    const more: HeaterValues = { ...(hasHoliday && noHoliday), ...wanted };
    const request = commandRequest(state, macAddress, 'startProgram', {
      programName,
      definition: programName
        ? selectors.getCommandsOf(state, macAddress)?.startProgram?.[programName]
        : { parameters: {} },
      choices: { tempSel, ...more },
      context: { originScreen: Screen.ElecWHModeSettings },
    });
    if (!request) return;
    const sent = request.sendCommandPayload.parameters;
    const reported = heater?.lastShadow?.parameters;
    const isLater = (more.vacStartDate ?? '') > today;
    const names = isLater ? tellingLater : [...telling, ...(Object.keys(more) as ParameterName[])];
    const isNew = (each: ParameterName) => each in sent && sent[each] !== reported?.[each]?.parNewVal;
    const name = names.find(isNew) ?? names[0]!;
    dispatch(actions.chooseSetting({ id: nanoid(), macAddress, name, value: sent[name] ?? '', request }));
  };
