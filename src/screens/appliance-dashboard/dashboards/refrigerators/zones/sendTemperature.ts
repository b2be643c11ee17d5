/*
 * Builds one command from the new temperature and the switches of the modes it has to end, then
 * hands it to `sendZoneParameters`. For uprights and freezers it first records in the store
 * whether the temperature is going up or down.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { RefrigeratorSeriesVersion } from '@/appliances/model/series';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { getPantrovoZ4Mode } from '../model/switchZoneModes';
import { runningSwitchesOf, switchedOff } from '../model/zoneModes';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { fixingModesOf } from './model/fixingModes';
import { sendZoneParameters, type ZoneCommand } from './sendZoneParameters';
import { getRefrigeratorStatus } from './state/refrigeratorStatus';

/**
 * Sets the temperature of a zone of the active appliance. The same command switches off modes that would override it.
 */
export const sendTemperature =
  (zone: RefrigeratorZone, parameter: string, celsius: number | string, command?: ZoneCommand): AppThunk =>
  (dispatch, getState) => {
    const status = getRefrigeratorStatus(getState());
    // Uprights also end the zone's other running modes, not just those that control the
    // temperature.
    const overruling = [...fixingModesOf(status, zone), ...(status.isUpright ? runningSwitchesOf(status, [zone]) : [])];
    const isPantrovoRoom =
      status.seriesVersion === RefrigeratorSeriesVersion.multidoorBrik90kivra9 && parameter === 'tempSelZ4';

    // From 3 to 5 the change is 2, so `increasing`. An unknown current value gives NaN, which
    // fails the check below, and no direction is recorded.
    const change = Number(celsius) - Number(status.values[parameter]);
    if ((status.isUpright || status.isFreezer) && Math.abs(change) > 0) {
      const direction = change > 0 ? 'increasing' : 'decreasing';
      dispatch(refrigeratorSlice.actions.setTemperatureDirection({ direction, timeStamp: Date.now() }));
    }
    // Later entries win if a name occurs twice.
    const parameters = {
      [parameter]: celsius,
      ...switchedOff(overruling),
      ...(isPantrovoRoom && getPantrovoZ4Mode(celsius)),
    };
    // `zone` comes last, so it replaces one given in `command`.
    dispatch(sendZoneParameters(parameters, { ...command, zone }));
  };
