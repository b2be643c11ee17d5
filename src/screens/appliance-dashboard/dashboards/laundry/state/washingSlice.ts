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
  /** The result of the last save of eco delay start, until the screen has shown it. */
  ecoDelayStartSuccess: boolean;
  ecoDelayStartError: boolean;
  /** Appliances for which a notification has already asked for the check-up in this session. */
  checkUpsTold: string[];
  /**
   * By MAC address: the person has seen the warning about the dryer's full tank, and hasn't confirmed yet that it's
   * empty.
   */
  isWaterBoxFullAsError: Record<string, boolean | undefined>;
  /** By MAC address: the last started or scheduled command, which the demo's card shows. */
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

/** The state of washers, dryers and dishwashers apart from their status. Requests are for the active appliance. */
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

/**
 * The load in kg for the demo's running program. The stored parameters may be from a schedule that wasn't saved, so the
 * program's code is compared.
 */
export function getDemoLoadCapacity(state: AppState, macAddress: string, prCode: string | undefined) {
  const parameters = washingSlice.selectors.getDemoParameters(state, macAddress);
  const applies = demoSlice.selectors.getIsDemoMode(state) && parameters?.prCode === prCode;
  return applies ? parameters?.loadCapacity?.match(/\d+(\.\d+)?/)?.[0] : undefined;
}
