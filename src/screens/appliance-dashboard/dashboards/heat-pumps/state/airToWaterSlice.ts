import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const AIR_TO_WATER_STATE_KEY = 'airToWater';

interface HeatingZone {
  id: string;
  zoneName: string;
  rooms: readonly { id: string; roomName: string; category: string }[];
}

export type Zones = Partial<Record<'zone1' | 'zone2', HeatingZone>>;

interface AirToWaterState {
  zones?: Zones;
}

const initialState: AirToWaterState = {};

/** What the cloud knows of the heat pump that is open. */
export const airToWaterSlice = defineSlice({
  name: AIR_TO_WATER_STATE_KEY,
  initialState,
  reducers: {
    storeZones(state, { payload }: PayloadAction<Zones>) {
      state.zones = payload;
    },
  },
  selectors: {
    getZones: (state) => state.zones,
  },
});
