import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { GarmentLabel, SymbolCluster } from '@/services/model/records/garmentRecords';

interface GarmentsState {
  garments: readonly GarmentLabel[];
  /** The one whose page is open. */
  garment: GarmentLabel | null;
  tags: readonly string[];
  /** Which garments go together into one wash. */
  rules: unknown;
  /** The care symbols found in the last photo. */
  symbols: readonly SymbolCluster[];
  filters: unknown;
  sorting: unknown;
}

const initialState: GarmentsState = {
  garments: [],
  garment: null,
  tags: [],
  rules: null,
  symbols: [],
  filters: null,
  sorting: null,
};

/** The person's wardrobe, with what the care labels say. */
export const garmentsSlice = defineSlice({
  name: 'garments',
  initialState,
  reducers: {
    storeLabelInventoryList(state, { payload }: PayloadAction<readonly GarmentLabel[]>) {
      state.garments = payload;
    },
    storeLabelInventoryItemDetails(state, { payload }: PayloadAction<GarmentLabel | null>) {
      state.garment = payload;
    },
    removeLabelInventoryItem(state, { payload: id }: PayloadAction<string>) {
      state.garments = state.garments.filter((garment) => garment.id !== id);
      if (state.garment?.id === id) state.garment = null;
    },
    storeLabelInventoryTagList(state, { payload }: PayloadAction<readonly string[]>) {
      state.tags = payload;
    },
    storeInventoryListRules(state, { payload }: PayloadAction<unknown>) {
      state.rules = payload;
    },
    /** An empty list forgets them. */
    storePredictedSymbols(state, { payload }: PayloadAction<readonly SymbolCluster[]>) {
      state.symbols = payload;
    },
    storeInventoryFilters(state, { payload }: PayloadAction<unknown>) {
      state.filters = payload;
    },
    storeInventorySorting(state, { payload }: PayloadAction<unknown>) {
      state.sorting = payload;
    },

    retrieveLabelInventoryList: request(),
    retrieveLabelInventoryItemDetails: request<string>(),
    updateLabelInventoryItem: request<GarmentLabel>(),
    deleteLabelInventoryItem: request<string>(),
    retrieveLabelInventoryTagList: request(),
    retrieveInventoryListRules: request(),
    /** Takes the path of a photo of a care label. */
    predictLabelInventorySymbols: request<string>(),
  },
  selectors: {
    getLabelInventoryList: (state) => state.garments,
    getCountGarments: (state) => state.garments.length,
    getLabelInventoryItemDetails: (state) => state.garment,
    getLabelInventoryTagList: (state) => state.tags,
    getInventoryListRules: (state) => state.rules,
    getPredictedSymbols: (state) => state.symbols,
    getLabelInventoryFilters: (state) => state.filters,
    getLabelInventorySort: (state) => state.sorting,
  },
});
