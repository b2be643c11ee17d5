/*
 * Keeps one entry per food item in a flat, persisted list shared by the appliances, and replaces
 * one appliance's entries at a time.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request } from '@/app/core/defineSlice';
import type { SmartInventoryItem } from '@/services/model/records/foodRecords';

interface FoodCountState {
  entries: readonly { macAddress: string; id: SmartInventoryItem['id'] }[];
}

const initialState: FoodCountState = { entries: [] };

/** The number of food items per appliance, for the home's cards. */
export const foodCountSlice = defineSlice({
  name: 'foodCount',
  initialState,
  persist: ['entries'],
  reducers: {
    storeFoodInventoryCount(
      state,
      { payload: { macAddress, items } }: PayloadAction<{ macAddress: string; items: readonly SmartInventoryItem[] }>,
    ) {
      // Dropping the old entries first keeps a repeated answer from counting twice; an empty one
      // clears the appliance.
      const others = state.entries.filter((entry) => entry.macAddress !== macAddress);
      state.entries = [...others, ...items.map(({ id }) => ({ macAddress, id }))];
    },
    /** Takes the appliance's MAC address. */
    retrieveFoodInventoryCount: request<string>(),
  },
  selectors: {
    // Returns entries of all appliances, so the reader has to count those with its MAC address.
    getFoodInventoryCount: (state) => state.entries,
  },
});
