/*
 * Gathers from the store what the list of programs is built from, memoized so that the same inputs
 * give back the same object.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { getActiveApplianceCommands, getActiveApplianceType } from '@/appliances/state/activeAppliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { ListSources } from '../list/model/buildProgramList';
import { programsSlice } from './programsSlice';

const { getFavoriteCommands, getProgramListRules } = programsSlice.selectors;
/**
 * Narrowed to the series, since the whole appliance as an input would make a new result whenever
 * one of its other fields changes.
 */
const getSeries = (state: AppState) => appliancesSlice.selectors.getActiveAppliance(state)?.series;

/** The inputs for the active appliance's list of programs. Status messages don't change the result. */
export const getListSources = createSelector(
  [getActiveApplianceType, getSeries, getActiveApplianceCommands, getFavoriteCommands, getProgramListRules],
  (applianceTypeName, series, commands, favorites, rules): ListSources => ({
    appliance: applianceTypeName && { applianceTypeName, series },
    commands,
    favorites,
    rules,
  }),
);
