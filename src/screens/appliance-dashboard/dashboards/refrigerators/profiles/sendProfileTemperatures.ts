/*
 * Turns a pair of temperatures into one command for the active refrigerator. profileSettings first
 * drops what the appliance doesn't support. Values and modes to end both come from the settings
 * that remain, so a dropped zone keeps its modes.
 */
import type { AppThunk } from '@/app/core/storeHandle';
import { switchedOff } from '../model/zoneModes';
import { fixingModesOf } from '../zones/model/fixingModes';
import { sendZoneParameters } from '../zones/sendZoneParameters';
import { getRefrigeratorStatus } from '../zones/state/refrigeratorStatus';
import type { ProfileTemperatures } from './model/brandProfiles';
import { profileSettings } from './model/profileSettings';

/** Sends both temperatures in one command. With `overrules` it also switches off modes that would change them. */
export const sendProfileTemperatures =
  (temperatures: ProfileTemperatures, overrules: boolean): AppThunk =>
  (dispatch, getState) => {
    const status = getRefrigeratorStatus(getState());
    const settings = profileSettings(status, temperatures);
    const ending = overrules ? settings.flatMap(({ zone }) => fixingModesOf(status, zone)) : [];
    // Keyed by parameter: party_lover for a big household gives { tempSelZ1: 2, tempSelZ2: -24 }
    // if the zones use these two.
    const values = Object.fromEntries(settings.map(({ parameter, celsius }) => [parameter, celsius]));
    dispatch(sendZoneParameters({ ...values, ...switchedOff(ending) }));
  };
