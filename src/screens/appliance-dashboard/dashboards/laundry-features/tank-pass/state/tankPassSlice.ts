import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { TankSubscription } from '@/appliances/model/tankPass';
import type { TankLevels } from '@/services/model/dosivantEndpoints';

export type DosivantSubscriptionModalContext = 'TANK_EXHAUSTED' | 'TANK_PAGE';

interface TankPassState {
  /** For the active appliance. */
  fullTanks?: TankLevels;
  /** By serial number. */
  subscriptions: Record<string, TankSubscription | undefined>;
  hasSubscriptionFailed: boolean;
  /** Where the prompt for a subscription without refills was opened. */
  promptContext?: DosivantSubscriptionModalContext;
}

const initialState: TankPassState = { subscriptions: {}, hasSubscriptionFailed: false };
const to = settersOf<TankPassState>();

/** The detergent tanks of washing machines, and the subscriptions that refill them. */
export const tankPassSlice = defineSlice({
  name: 'tankPass',
  initialState,
  reducers: {
    retrieveDosivantMaxTanksLevel(state) {
      state.fullTanks = undefined;
    },
    storeDosivantMaxTanksLevel: to('fullTanks'),
    /** Opens the tanks' page for the appliance with this serial number. */
    checkEnrollDosivantSubscription: request<{ serialNumber?: string; selectedTank?: string }>(),
    retrieveDosivantSubscription(state, _: PayloadAction<{ serialNumber: string }>) {
      state.hasSubscriptionFailed = false;
    },
    storeDosivantSubscription(
      state,
      { payload }: PayloadAction<{ serialNumber: string; subscription: TankSubscription }>,
    ) {
      state.subscriptions[payload.serialNumber] = payload.subscription;
    },
    setSubscriptionFailed: to('hasSubscriptionFailed'),
    updateDosivantSubscriptionContext: to('promptContext'),
    startDosivantDecouple: request<{ macAddress: string; serialNumber: string }>(),
  },
  selectors: {
    getDosivantMaxTanksLevel: (state) => state.fullTanks,
    getDosivantSubscriptions: (state) => state.subscriptions,
    getHasSubscriptionFailed: (state) => state.hasSubscriptionFailed,
    getDosivantSubscriptionContext: (state) => state.promptContext,
  },
});
