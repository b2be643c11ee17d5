import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { numberOf } from '@/app/core/units';
import { isOV } from '@/appliances/model/ApplianceType';
import { haveSteam } from '@/appliances/model/steamPrograms';
import {
  activeApplianceStatus,
  getActiveApplianceLastShadowParameters,
  getActiveApplianceSeriesVersion,
  getActiveApplianceType,
  getMappedAttributes,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isHeating, reportedProgram, runningCommand } from '../dashboard/model/runningCommand';
import { getProbeInfoList, type ProbeInfo } from '../model/getProbeInfoList';
import { NO_PACKAGE } from '../model/JollyPackage';
import { OWN_RECIPE_PROGRAM } from '../model/vocabulary';
import { getNewestStart } from './getNewestStart';
import { ovenFeaturesSlice } from './ovenFeaturesSlice';

const { getActiveAppliance } = appliancesSlice.selectors;
const { getJollyFunction } = ovenFeaturesSlice.selectors;

/** The active oven's series. If its record doesn't have it, it's taken from the model. */
export const getOvenLine = (state: AppState): string | undefined =>
  getActiveApplianceSeriesVersion(state) || getMappedAttributes(state).seriesVersion;
/** Whether the active appliance is an oven with programs for steam. */
export const getHasSteam = createSelector(
  [getActiveApplianceType, getStartProgram],
  (type, programs) => isOV(type) && haveSteam(programs),
);
/** Whether the active appliance is an oven without steam. False until its programs are loaded. */
export const getLacksSteam = (state: AppState) =>
  isOV(getActiveApplianceType(state)) && !!getStartProgram(state) && !getHasSteam(state);
export const getCleaningType = (state: AppState): string | undefined => getMappedAttributes(state).cleaningType;
/** Whether preheating is part of the program's duration. */
export const getHasManualPreheat = (state: AppState) => getMappedAttributes(state).preheatType === 'manual';

/** The probes that the active oven or hob reports. */
export const getProbeStatusList = createSelector([getActiveApplianceLastShadowParameters], getProbeInfoList, {
  memoizeOptions: { resultEqualityCheck: (one, other) => JSON.stringify(one) === JSON.stringify(other) },
});

/**
 * Not every model tells what kind of probe it has, but only one without a wire has a battery. That of a wired one may be
 * told as 0. What is plugged in counts first: it can't stand every heat.
 */
export function getSupportsWirelessProbe(state: AppState) {
  const { probeType } = getMappedAttributes(state);
  if (probeType) return probeType === 'wireless';
  const plug = getActiveApplianceLastShadowParameters(state)?.connectionStatusEmployedProbe1?.parNewVal;
  return plug !== '1' && getProbeStatusList(state).some(({ battery }) => !!battery);
}

/** "1" while a wired probe is plugged in. Undefined if there can't be one, or if the status tells nothing of it. */
function getPlug(state: AppState): string | undefined {
  if (getSupportsWirelessProbe(state)) return undefined;
  const { connectionStatusEmployedProbe1: plug, tempEmployedProbe1: core } =
    getActiveApplianceLastShadowParameters(state) ?? {};
  return plug?.parNewVal || (Number(core?.parNewVal) > 0 ? '1' : undefined);
}
/** If the model doesn't tell, its status has a plug. */
export const getSupportsWiredProbe = (state: AppState) =>
  getMappedAttributes(state).probeType === 'wired' || getPlug(state) !== undefined;
export const getIsWiredProbeConnected = (state: AppState) => getPlug(state) === '1';

/** The core temperature that ends the running program. The status may still contain that of an earlier one. */
export function getCoreGoal(state: AppState) {
  const reported = reportedProgram(getActiveAppliance(state));
  const { parameters } = runningCommand(reported, getStartProgram(state), getNewestStart(state));
  return parameters?.tempSelEmployedProbe1 ? numberOf(reported.tempSelEmployedProbe1) : undefined;
}

/** Whether the active oven cooks until the core is hot enough, but nothing measures it any more. */
export function getIsProbeLost(state: AppState) {
  const status = getActiveApplianceLastShadowParameters(state);
  const isWired = getSupportsWiredProbe(state);
  const plug = isWired && status?.connectionStatusEmployedProbe1?.parNewVal;
  if (!isHeating(activeApplianceStatus(state)) || !getCoreGoal(state)) return false;
  if (plug) return plug !== '1';
  // The oven names the roast's probe a moment after the start, and may hear another one that lies beside it.
  const ids = [status?.idEmployedProbe1?.parNewVal, getNewestStart(state)?.parameters?.idEmployedProbe1];
  const employed = ids.find((id) => Number(id) > 0);
  const measures = ({ idProbe, battery }: ProbeInfo) =>
    (isWired || battery !== 0) && (!employed || idProbe === employed);
  return !getProbeStatusList(state).some(measures) && Number(status?.tempEmployedProbe1?.parNewVal) === 0;
}

/** Whether the active appliance is an oven with a package. That of the last oven stays known while a hob is open. */
const getHasJollyPackage = (state: AppState) => isOV(getActiveApplianceType(state)) && !!getJollyFunction(state);
/** How many of the person's own recipes the oven can store. One that cooks them or has some may not tell its limit. */
export const getJollySlots = (state: AppState) =>
  numberOf(getMappedAttributes(state).jollySlots) ??
  (getStartProgram(state)?.[OWN_RECIPE_PROGRAM] || getHasJollyPackage(state) ? Infinity : 0);
export const getJollyReport = (state: AppState) => getActiveApplianceLastShadowParameters(state)?.jollyPackageId;
/** An oven that reports no package at all has the one that the cloud has. */
export const getJollyPackageReference = (state: AppState) =>
  (getJollyReport(state) ?? { parNewVal: getJollyFunction(state)?.packageId }).parNewVal || NO_PACKAGE;
/** Whether the package in the store is the one that the oven reports. */
export const getCanAppendJollyFunction = (state: AppState) =>
  getJollyPackageReference(state) !== NO_PACKAGE &&
  getJollyPackageReference(state) === getJollyFunction(state)?.packageId;
export const getIsJollyPackageFull = (state: AppState) =>
  getCanAppendJollyFunction(state) && (getJollyFunction(state)?.functions.length ?? 0) >= getJollySlots(state);
