import type { PayloadAction } from '@reduxjs/toolkit';
import type { AppState } from '@/app/core/AppState';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { Values } from '@/programs/engine/model/ProgramCommand';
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
  /** By MAC address: what was last started or scheduled, for the demo's card. */
  demoParameters: Record<string, Values | undefined>;
}

const initialState: WashingState = {
  ecoDelayStart: {},
  ecoDelayStartSuccess: false,
  ecoDelayStartError: false,
  checkUpsTold: [],
  isWaterBoxFullAsError: {},
  demoParameters: {},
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
    setDemoParameters(state, { payload }: PayloadAction<{ macAddress: string; parameters: Values }>) {
      state.demoParameters[payload.macAddress] = payload.parameters;
    },
  },
  selectors: {
    getEcoDelayStartOf: (state, macAddress: string) => state.ecoDelayStart[macAddress],
    getEcoDelayStartSuccess: (state) => state.ecoDelayStartSuccess,
    getEcoDelayStartError: (state) => state.ecoDelayStartError,
    getIsWaterBoxFullAsError: (state, macAddress: string) => !!state.isWaterBoxFullAsError[macAddress],
    getDemoParameters: (state, macAddress: string) => state.demoParameters[macAddress],
    getIsCheckUpTold: (state, macAddress: string) => state.checkUpsTold.includes(macAddress),
  },
});

export const getEcoDelayStartConfiguration = (state: AppState) =>
  washingSlice.selectors.getEcoDelayStartOf(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? '');

/** In the demo, the kilograms that came with this program. The last ones may be of a schedule that was never made. */
export function getDemoLoadCapacity(state: AppState, macAddress: string, prCode: string | undefined) {
  const parameters = washingSlice.selectors.getDemoParameters(state, macAddress);
  const applies = demoSlice.selectors.getIsDemoMode(state) && parameters?.prCode === prCode;
  return applies ? parameters?.loadCapacity?.match(/\d+(\.\d+)?/)?.[0] : undefined;
}
