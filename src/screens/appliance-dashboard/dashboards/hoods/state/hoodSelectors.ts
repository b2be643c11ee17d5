/*
 * Derives from the store what the hood's screens show: the limits of the delay time, the hobs to
 * pair with, and the stage of the pairing. It combines the hood's own slice with the list of
 * appliances and the settings of the active appliance.
 */
import type { AppState } from '@/app/core/AppState';
import { rangeOf } from '@/appliances/model/offers';
import { isContentsOnly } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { isIH } from '@/appliances/model/ApplianceType';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isHobCooking } from '../../hobs/model/getIHcommandRunning';
import { hoodSlice } from './hoodSlice';

const { getSyncHob, getTolviSyncActivation, getTolviSyncStatus } = hoodSlice.selectors;

/** The definitions of the active hood's settings. */
export const getHoodSettings = (state: AppState) => getSettingsSetParameters(state)?.parameters;

export const getSettingsSetParametersDelayTime = (state: AppState) => getHoodSettings(state)?.delayTime;
/** Some hoods list the times instead of their bounds. */
const delayTimesOf = (state: AppState) => {
  const definition = getSettingsSetParametersDelayTime(state);
  // Without a definition there is no range, so minimum, maximum and step are all undefined.
  return definition && rangeOf({ min: 0, max: 0 }, definition);
};
export const getMinDelayTime = (state: AppState) => delayTimesOf(state)?.min;
export const getMaxDelayTime = (state: AppState) => delayTimesOf(state)?.max;
export const getDelayTimeIncrementValue = (state: AppState) => delayTimesOf(state)?.step;

/** The names of the hobs that can control a hood, by MAC address. */
export const getHobNames = (state: AppState) =>
  Object.fromEntries(
    Object.values(appliancesSlice.selectors.getAppliances(state))
      .filter((appliance) => isIH(appliance.applianceTypeName) && !isContentsOnly(appliance))
      .map((hob) => [hob.macAddress, getApplianceLabel(hob)]),
  );

/**
 * The slice holds only the hob's address, so the hob itself can be missing from the appliances.
 * `getIsHobCooking` and `getSyncStage` both allow for that.
 */
export const getPairedHob = (state: AppState) => appliancesSlice.selectors.getAppliance(state, getSyncHob(state) ?? '');

export function getIsHobCooking(state: AppState) {
  const hob = getPairedHob(state);
  return hob !== undefined && isHobCooking([hob]);
}

/** `waiting`: the hob is off; `following`: the hob controls the hood. */
export type SyncStage = 'off' | 'paused' | 'waiting' | 'following';

/**
 * The order of the checks matters: a pairing that doesn't exist can't be paused, and cooking only
 * counts if the pairing is active. Values that aren't loaded yet are undefined and count as false,
 * so 'off' can also mean that the pairing is still unknown.
 */
export function getSyncStage(state: AppState): SyncStage {
  if (!getTolviSyncStatus(state) || !getPairedHob(state)) return 'off';
  if (!getTolviSyncActivation(state)) return 'paused';
  return getIsHobCooking(state) ? 'following' : 'waiting';
}
