import type { AppState } from '@/app/core/AppState';
import {
  getActiveApplianceLastShadowParameters,
  getActiveApplianceSeriesVersion,
  getMappedAttributes,
} from '@/appliances/state/activeAppliance';
import { NO_PACKAGE } from '../model/JollyPackage';
import { ovenFeaturesSlice } from './ovenFeaturesSlice';

const { getJollyFunction } = ovenFeaturesSlice.selectors;

/** What the oven whose dashboard is open has. Where its record doesn't name its line, its model does. */
export const getOvenLine = (state: AppState): string | undefined =>
  getActiveApplianceSeriesVersion(state) || getMappedAttributes(state).seriesVersion;
export const getHasSteam = (state: AppState) => getMappedAttributes(state).steam === '1';
export const getCleaningType = (state: AppState): string | undefined => getMappedAttributes(state).cleaningType;
/** Its preheating is a part of the program's time. */
export const getHasManualPreheat = (state: AppState) => getMappedAttributes(state).preheatType === 'manual';

export const getSupportsWiredProbe = (state: AppState) => getMappedAttributes(state).probeType === 'wired';
export const getSupportsWirelessProbe = (state: AppState) => getMappedAttributes(state).probeType === 'wireless';
export const getIsWiredProbeConnected = (state: AppState) =>
  getSupportsWiredProbe(state) &&
  getActiveApplianceLastShadowParameters(state)?.connectionStatusEmployedProbe1?.parNewVal === '1';

/** How many of the person's own recipes it can keep. */
export const getJollySlots = (state: AppState) => Number(getMappedAttributes(state).jollySlots) || 0;
export const getJollyReport = (state: AppState) => getActiveApplianceLastShadowParameters(state)?.jollyPackageId;
export const getJollyPackageReference = (state: AppState) => getJollyReport(state)?.parNewVal || NO_PACKAGE;
/** The stored package is the one that the oven holds. */
export const getCanAppendJollyFunction = (state: AppState) =>
  getJollyPackageReference(state) !== NO_PACKAGE &&
  getJollyPackageReference(state) === getJollyFunction(state)?.packageId;
export const getIsJollyPackageFull = (state: AppState) =>
  getCanAppendJollyFunction(state) && (getJollyFunction(state)?.functions.length ?? 0) >= getJollySlots(state);
