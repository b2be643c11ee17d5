import type { AppState } from '@/app/core/AppState';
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

/** The names of the hobs that can control a hood, by MAC address. */
export const getHobNames = (state: AppState) =>
  Object.fromEntries(
    Object.values(appliancesSlice.selectors.getAppliances(state))
      .filter((appliance) => isIH(appliance.applianceTypeName) && !isContentsOnly(appliance))
      .map((hob) => [hob.macAddress, getApplianceLabel(hob)]),
  );

export const getPairedHob = (state: AppState) => appliancesSlice.selectors.getAppliance(state, getSyncHob(state) ?? '');

export function getIsHobCooking(state: AppState) {
  const hob = getPairedHob(state);
  return hob !== undefined && isHobCooking([hob]);
}

/** `waiting`: the hob is off; `following`: the hob controls the hood. */
export type SyncStage = 'off' | 'paused' | 'waiting' | 'following';

export function getSyncStage(state: AppState): SyncStage {
  if (!getTolviSyncStatus(state) || !getPairedHob(state)) return 'off';
  if (!getTolviSyncActivation(state)) return 'paused';
  return getIsHobCooking(state) ? 'following' : 'waiting';
}
