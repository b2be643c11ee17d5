import type { AppThunk } from '@/app/core/storeHandle';
import { getTempSel } from '../model/getTempSel';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { valuesOfMode } from '../model/zoneModes';
import { sendTemperature } from './sendTemperature';
import { sendZoneParameters } from './sendZoneParameters';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

const withFixedTemperature = new Set<string | undefined>([
  'ZERO_FRESH',
  'COOL_DRINK',
  'FRUIT_AND_VEG',
  'CHEESE',
  'QUICK_COOL',
  'CHILLER',
]);

export interface TarNixChoice {
  mode?: string;
  /** The temperature for the pro variant, or for a mode without its own. */
  celsius?: string | number;
}

/** Applies the suggested setting to the TarNix room. Returns whether a command was sent. */
export const sendTarNixChoice =
  (room: RefrigeratorZone, { mode, celsius }: TarNixChoice, onTaken?: () => void): AppThunk<boolean> =>
  (dispatch, getState) => {
    const { hasTarNixProEnabled, programs } = getRefrigeratorStatus(getState());
    const parameter = getTempSel(room);
    const program =
      !hasTarNixProEnabled && withFixedTemperature.has(mode) ? programs[`PROGRAMS.REF.${mode}`] : undefined;
    const value = (program && valuesOfMode(program, room)[parameter]) ?? celsius;
    if (value === undefined || value === '') return false;
    dispatch(
      hasTarNixProEnabled
        ? sendZoneParameters({ [parameter]: value }, { commandName: 'startProgram', zone: room, onTaken })
        : sendTemperature(room, parameter, Number(value), { onTaken }),
    );
    return true;
  };
