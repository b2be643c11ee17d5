import { createSelector, type PayloadAction } from '@reduxjs/toolkit';
import type { Progress } from '@/_shared/blocks/page-status/model/Progress';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { CareRules } from '@/services/model/records/programAdvice';
import type { GarmentLabel, SymbolCluster } from '@/services/model/records/garmentRecords';
import {
  garmentSorts,
  NO_GARMENT_FILTERS,
  type GarmentFilters,
  type GarmentSort,
} from '../inventory/model/arrangeGarments';

type Reading = 'list' | 'garment' | 'rules' | 'symbols';

interface GarmentsState {
  garments: readonly GarmentLabel[];
  tags: readonly string[];
  /** The care rules for the active appliance. */
  rules: CareRules | null;
  /** The care symbols found in the last photo. */
  symbols: readonly SymbolCluster[];
  filters: GarmentFilters;
  sorting: GarmentSort;
  progress: Partial<Record<Reading, Progress>>;
}

const initialState: GarmentsState = {
  garments: [],
  tags: [],
  rules: null,
  symbols: [],
  filters: NO_GARMENT_FILTERS,
  sorting: garmentSorts[0],
  progress: {},
};

const to = settersOf<GarmentsState>();

const asksFor =
  <Payload = void>(reading: Reading) =>
  (state: GarmentsState, _: PayloadAction<Payload>) => {
    state.progress[reading] = 'loading';
  };

/** The person's wardrobe, with what the care labels say. */
export const garmentsSlice = defineSlice({
  name: 'garments',
  initialState,
  reducers: {
    retrieveLabelInventoryList(state) {
      // A loaded wardrobe stays visible while it's reloaded.
      if (state.progress.list === 'failed') state.progress.list = 'loading';
    },
    storeLabelInventoryList(state, { payload }: PayloadAction<readonly GarmentLabel[]>) {
      state.garments = payload;
      state.progress.list = 'ready';
    },
    retrieveLabelInventoryItemDetails: asksFor<string>('garment'),
    /** Replaces the garment, or adds it as the newest one. */
    storeLabelInventoryItemDetails(state, { payload }: PayloadAction<GarmentLabel>) {
      state.garments = state.garments.some(({ id }) => id === payload.id)
        ? state.garments.map((garment) => (garment.id === payload.id ? payload : garment))
        : [...state.garments, payload];
    },
    /** Also creates a garment, with the given id. */
    updateLabelInventoryItem: request<GarmentLabel>(),
    deleteLabelInventoryItem: request<string>(),
    removeLabelInventoryItem(state, { payload: id }: PayloadAction<string>) {
      state.garments = state.garments.filter((garment) => garment.id !== id);
    },

    retrieveLabelInventoryTagList: request(),
    storeLabelInventoryTagList: to('tags'),
    retrieveInventoryListRules: asksFor('rules'),
    storeInventoryListRules(state, { payload }: PayloadAction<CareRules>) {
      state.rules = payload;
      state.progress.rules = 'ready';
    },

    /** Takes the path of a photo of a care label. */
    predictLabelInventorySymbols: asksFor<string>('symbols'),
    storePredictedSymbols(state, { payload }: PayloadAction<readonly SymbolCluster[]>) {
      state.symbols = payload;
      state.progress.symbols = 'ready';
    },
    /** Clears the symbols, and ignores the response of a pending request. */
    flushPredictedSymbols(state) {
      state.symbols = [];
      delete state.progress.symbols;
    },
    readingFailed(state, { payload }: PayloadAction<Reading>) {
      state.progress[payload] = 'failed';
    },

    storeInventoryFilters: to('filters'),
    storeInventorySorting: to('sorting'),
  },
  selectors: {
    getLabelInventoryList: (state) => state.garments,
    getCountGarments: (state) => state.garments.length,
    getLabelInventoryItemDetails: (state, id: string) => state.garments.find((garment) => garment.id === id),
    /** The tags from the cloud, and those of the person's garments. */
    getKnownTags: createSelector(
      [(state: GarmentsState) => state.tags, (state: GarmentsState) => state.garments],
      (tags, garments) => [...new Set([...tags, ...garments.flatMap((garment) => garment.tags ?? [])])],
    ),
    getInventoryListRules: (state) => state.rules,
    getPredictedSymbols: (state) => state.symbols,
    getLabelInventoryFilters: (state) => state.filters,
    getLabelInventorySort: (state) => state.sorting,
    getProgress: (state, reading: Reading) => state.progress[reading] ?? 'loading',
  },
});
