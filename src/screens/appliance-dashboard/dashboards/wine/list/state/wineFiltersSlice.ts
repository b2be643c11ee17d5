import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice } from '@/app/core/defineSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { noFilters, type WineFilters } from '../model/wineFilters';

interface WineFiltersState {
  /** By the MAC address of the cellar. */
  chosen: Record<string, WineFilters | undefined>;
}

const initialState: WineFiltersState = { chosen: {} };

/** How each cellar's list is narrowed, for as long as the app runs. */
export const wineFiltersSlice = defineSlice({
  name: 'wineFilters',
  initialState,
  reducers: {
    setWineFilters(
      { chosen },
      { payload: { macAddress, filters } }: PayloadAction<{ macAddress: string; filters: WineFilters }>,
    ) {
      chosen[macAddress] = filters;
    },
  },
});

/** Of the open cellar. */
export const getWineFilters = (state: AppState): WineFilters =>
  wineFiltersSlice.select(state).chosen[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''] ?? noFilters;
