/*
 * Derives lists of programs from the active appliance's catalogue. Programs for recipes are
 * dropped first; then an oven's lists depend on its line, brand, connection and probe, while a
 * microwave's are only split into standard and special. The memoized selectors build on one
 * another, so a list is computed anew only when the catalogue or one of these facts changes. The
 * search for a baking program uses the oven's standard list and so follows the same facts.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import type { CommandDefinition } from '@/appliances/model/ApplianceCommands';
import { offerOf } from '@/appliances/model/offers';
import {
  getActiveApplianceBrand,
  getActiveApplianceConnectionStatusCategory,
  getActiveApplianceLastShadowParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { getIsWiredProbeConnected, getOvenLine } from '../../state/ovenFacts';
import { isNarrowedByProbe, runnablePrograms, specialPrograms, type ListFacts } from '../model/ovenProgramLists';
import { filterProgramsFromRecipes, getSpecialList, getStandardList } from '../model/programFamilies';

export interface ProgramLists {
  all: readonly CommandDefinition[];
  standard: readonly CommandDefinition[];
  special: readonly CommandDefinition[];
  isNarrowedByProbe?: boolean;
}

/** The active appliance's programs without those for recipes, each with its name. */
const getPrograms = createSelector([getStartProgram], (catalogue = {}) =>
  filterProgramsFromRecipes(Object.entries(catalogue).map(([programName, program]) => ({ ...program, programName }))),
);

/**
 * A status without `tempEmployedProbe1` counts as measuring too, since undefined differs from '0';
 * only a reported '0' makes `isProbeMeasuring` false.
 */
const getListFacts = createSelector(
  [
    getOvenLine,
    getActiveApplianceBrand,
    (state: AppState) => getActiveApplianceConnectionStatusCategory(state) === 'CONNECTED',
    (state: AppState) => getActiveApplianceLastShadowParameters(state)?.tempEmployedProbe1?.parNewVal !== '0',
    getIsWiredProbeConnected,
  ],
  (seriesVersion, brand, isConnected, isProbeMeasuring, isWiredProbeConnected): ListFacts => ({
    seriesVersion,
    brand,
    isConnected,
    isProbeMeasuring,
    isWiredProbeConnected,
  }),
);

export const getOvenPrograms = createSelector([getPrograms, getListFacts], (programs, facts): ProgramLists => {
  const all = runnablePrograms(programs, facts);
  // Takes `programs` rather than `all`, so a program that `runnablePrograms` drops isn't lost here
  // for that reason alone. The standard list, in contrast, is cut from `all`.
  const special = specialPrograms(programs, facts);
  return { all, standard: getStandardList(all), special, isNarrowedByProbe: isNarrowedByProbe(facts) };
});

/**
 * Has to be one of the values on offer: 50..280 in steps of 5 contains it, 60..100 doesn't.
 */
const USUAL_DEGREES = 180;

/** A grill takes the same degrees, but burns what is baked. */
const canBake = ({ programName = '', parameters }: CommandDefinition) =>
  !/grill|broil/i.test(programName) && offerOf(parameters?.tempSel).includes(USUAL_DEGREES);

/** The program with this name. An oven that has none of that name bakes with its first that takes a usual heat. */
export const getBakingProgramName = (state: AppState, wanted: string) =>
  getStartProgram(state)?.[wanted] ? wanted : getOvenPrograms(state).standard.find(canBake)?.programName;

/**
 * No facts are applied, so `isNarrowedByProbe` stays undefined. `all` is joined from the two
 * lists, standard first: a program in neither is missing from it, and one in both would appear
 * twice.
 */
export const getMicrowavePrograms = createSelector([getPrograms], (programs): ProgramLists => {
  const [standard, special] = [getStandardList(programs), getSpecialList(programs)];
  return { all: [...standard, ...special], standard, special };
});
