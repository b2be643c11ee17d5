/*
 * Derives what the hob screens know about the active hob from the store, in layers: the hob
 * itself, the programs started on it, its cookings, and the states of its coils. Each memoized
 * layer builds on earlier ones and is recomputed only when one of its inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { hobsSlice } from '../../cooking/state/hobsSlice';
import { coilStatesOf } from '../model/coilStates';
import { hobOf } from '../model/Hob';
import { startedPrograms } from '../model/hobCards';
import { getRunningCommands } from '../model/runningCommands';

const { getActiveAppliance, getActiveApplianceId, getCommandsOf, getLastCommandsOf } = appliancesSlice.selectors;
const { getRecipeStored, coilConfigSelector } = hobsSlice.selectors;

/**
 * Falls back to a string, so that the lookups by id also work without an active appliance.
 */
const getMacAddress = (state: AppState) => getActiveApplianceId(state) ?? '';
const getSeries = (state: AppState) => getActiveAppliance(state)?.series;
const getCommands = (state: AppState) => getCommandsOf(state, getMacAddress(state));
export const getShadow = (state: AppState) => getActiveAppliance(state)?.lastShadow;

/**
 * The shadow is deliberately not an input: with it, each status message could produce a new hob
 * object.
 */
export const getHob = createSelector([getMacAddress, getSeries, getCommands], hobOf);

export const getLastCommandSent = (state: AppState) =>
  programsSlice.selectors.getLastCommandsSent(state)[getMacAddress(state)];

/** The programs that were started on the active hob, newest first. */
export const getStartedPrograms = createSelector(
  [getLastCommandSent, (state: AppState) => getLastCommandsOf(state, getMacAddress(state))],
  startedPrograms,
);

/**
 * The inputs after the series are passed on by position, so their order must be that of
 * getRunningCommands' parameters.
 */
export const getCookings = createSelector(
  [getShadow, getSeries, getCommands, getMacAddress, getRecipeStored, coilConfigSelector, getStartedPrograms],
  (lastShadow, series, ...others) => getRunningCommands({ lastShadow, series }, ...others),
);

export const getCoilStates = createSelector([getHob, getShadow, getCookings], ({ zones }, shadow, cookings) =>
  coilStatesOf(zones, shadow?.parameters, cookings),
);
