import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice } from '@/app/core/defineSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { noFilters, type WineFilters } from '../model/wineFilters';

/** The filters of each cellar's list. They aren't persisted. */
export const wineFiltersSlice = defineSlice({
  name: 'wineFilters',
  /** By the cellar's MAC address. */
  initialState: { chosen: {} as Record<string, WineFilters | undefined> },
  reducers: {
    setWineFilters(
      { chosen },
      { payload: { macAddress, filters } }: PayloadAction<{ macAddress: string; filters: WineFilters }>,
    ) {
      chosen[macAddress] = filters;
    },
  },
});

/** For the active cellar. */
export const getWineFilters = (state: AppState): WineFilters =>
  wineFiltersSlice.select(state).chosen[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''] ?? noFilters;
