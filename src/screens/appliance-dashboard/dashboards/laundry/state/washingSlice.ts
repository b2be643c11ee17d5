import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import type { EcoDelayStart } from '@/services/model/records/ecoDelay';

interface WashingState {
  /** By MAC address. */
  ecoDelayStart: Record<string, EcoDelayStart | undefined>;
  /** How the last save of eco delay start has ended, until its screen has told it. */
  ecoDelayStartSuccess: boolean;
  ecoDelayStartError: boolean;
  /** The appliances whose check-up a notice has asked for in this session. */
  checkUpsTold: string[];
  /** By MAC address: the person knows of the dryer's full tank, and hasn't said that it's emptied. */
  isWaterBoxFullAsError: Record<string, boolean | undefined>;
}

const initialState: WashingState = {
  ecoDelayStart: {},
  ecoDelayStartSuccess: false,
  ecoDelayStartError: false,
  checkUpsTold: [],
  isWaterBoxFullAsError: {},
};

const to = settersOf<WashingState>();

/** What washers, dryers and dishwashers keep beside their status. Requests are about the open appliance. */
export const washingSlice = defineSlice({
  name: 'washing',
  initialState,
  reducers: {
    getEcoDelayStart: request(),
    setEcoDelayStart: request<EcoDelayStart>(),
    storeEcoDelayStart(state, { payload }: PayloadAction<{ macAddress: string; configuration: EcoDelayStart }>) {
      state.ecoDelayStart[payload.macAddress] = payload.configuration;
    },
    showModalSuccessEcoDelayStart: to('ecoDelayStartSuccess'),
    showToastErrorEcoDelayStart: to('ecoDelayStartError'),

    storeCheckUpTold(state, { payload: macAddress }: PayloadAction<string>) {
      state.checkUpsTold.push(macAddress);
    },
    setIsWaterBoxFullAsError(state, { payload }: PayloadAction<{ macAddress: string; isError: boolean }>) {
      state.isWaterBoxFullAsError[payload.macAddress] = payload.isError;
    },
  },
  selectors: {
    getEcoDelayStartOf: (state, macAddress: string) => state.ecoDelayStart[macAddress],
    getEcoDelayStartSuccess: (state) => state.ecoDelayStartSuccess,
    getEcoDelayStartError: (state) => state.ecoDelayStartError,
    getIsWaterBoxFullAsError: (state, macAddress: string) => !!state.isWaterBoxFullAsError[macAddress],
    getIsCheckUpTold: (state, macAddress: string) => state.checkUpsTold.includes(macAddress),
  },
});

export const getEcoDelayStartConfiguration = (state: AppState) =>
  washingSlice.selectors.getEcoDelayStartOf(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? '');
