/*
 * Works out the temperature for a suggested TarNix setting and sends it in the way the room's
 * variant needs.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { getTempSel } from '../model/getTempSel';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { celsiusOf, type TarNixChoice } from '../tar-nix/model/tarNixSetting';
import { sendTemperature } from './sendTemperature';
import { sendZoneParameters } from './sendZoneParameters';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

/** Applies the suggested setting to the TarNix room. Returns whether a command was sent. */
export const sendTarNixChoice =
  (room: RefrigeratorZone, choice: TarNixChoice, onTaken?: () => void): AppThunk<boolean> =>
  (dispatch, getState) => {
    const status = getRefrigeratorStatus(getState());
    const parameter = getTempSel(room);
    const value = celsiusOf(status, room, choice);
    // Only a missing value stops the command; 0 is a valid temperature and is sent.
    if (value === undefined || value === '') return false;
    // The pro variant takes the temperature as the start of a program. Others get a plain
    // temperature command, which also ends overriding modes.
    dispatch(
      status.hasTarNixProEnabled
        ? sendZoneParameters({ [parameter]: value }, { commandName: 'startProgram', zone: room, onTaken })
        : sendTemperature(room, parameter, Number(value), { onTaken }),
    );
    // This means dispatched, not yet accepted by the appliance.
    return true;
  };
