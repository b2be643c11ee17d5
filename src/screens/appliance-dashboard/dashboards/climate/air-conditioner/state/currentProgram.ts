/*
 * Works out which program the active unit is running or ran last, with its values. The reported
 * values and the earlier starts lead to a program name, the name to the matching start, and both
 * together to the parameters. These are then compared with the favourites. The selectors are
 * memoized, so the result stays the same object until one of the inputs changes.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import {
  getActiveApplianceLastCommands,
  getMappedShadowParameters,
  getStartProgram,
} from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { programsSlice } from '@/programs/state/programsSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { favouriteWith, lastProgramName, runningProgramName, type AcProgram } from '../model/AcProgram';
import { EcoModeReturnType } from '../model/acProgramEnums';
import { valuesOf, type AcValues } from '../model/AcValues';
import { getEcoMode } from '../model/ecoMode';

const { getActiveAppliance } = appliancesSlice.selectors;

/**
 * Narrows the entries of the history to those with a command; getStarts then also drops commands
 * without a program name.
 */
const isProgram = (entry: unknown): entry is AcProgram =>
  typeof entry === 'object' && entry !== null && 'command' in entry;

/** The start commands of the active unit, newest first. */
const getStarts = createSelector(
  [airConditionerSlice.selectors.getProgramRunDemo, getActiveApplianceLastCommands],
  (inDemo, history = []): AcProgram[] =>
    [...history.filter(isProgram), { command: inDemo }].filter(({ command }) => command?.programName),
);

/** The active unit's current or last program with the reported values. Undefined if it has never run. */
export const getCurrentProgram = createSelector(
  [
    getMappedShadowParameters,
    getStartProgram,
    getStarts,
    programsSlice.selectors.getFavoriteCommands,
    (state: AppState) => getActiveAppliance(state)?.series,
  ],
  (reported: AcValues, programs, starts, favourites, series): AcProgram | undefined => {
    const names = starts.map(({ command }) => command?.programName ?? '');
    // The power status decides how the name is found, as a unit at rest has a last program but no
    // running one.
    const findName = reported.onOffStatus === '1' ? runningProgramName : lastProgramName;
    const programName = findName(reported, programs, names);
    if (!programName) return undefined;

    // Can be undefined if the name comes from the reported values alone. The result then consists
    // of these.
    const start = starts.find(({ command }) => command?.programName === programName);
    const { ecoMode: startedInEco } = valuesOf(start?.command?.ancillaryParameters);
    const ecoMode = getEcoMode(reported, programName, programs, EcoModeReturnType.VALUE, startedInEco, series);
    // Keeps only what the program defines, so that readings unrelated to it don't end up in its
    // command.
    const ofProgram = Object.entries(reported).filter(([name]) => programs?.[programName]?.parameters?.[name]);
    // Reported values win over those of the start: started with tempSel '24' and now reporting
    // '22', the program gets '22'. The status is '1' even for a unit that's off, since this
    // describes a start.
    const parameters = { ...valuesOf(start?.command?.parameters), ...Object.fromEntries(ofProgram), onOffStatus: '1' };
    // Needs the merged parameters, so changing a value on the unit can change which favourite
    // matches.
    const favourite = favouriteWith(programName, parameters, favourites);
    return {
      id: favourite?.id,
      favouriteName: favourite?.favouriteName,
      command: {
        ...start?.command,
        programName,
        parameters,
        ancillaryParameters: { ecoMode },
      },
    };
  },
);
