import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { TankSubscription } from '@/appliances/model/tankPass';
import type { TankLevels } from '@/services/model/dosivantEndpoints';

export type DosivantSubscriptionModalContext = 'TANK_EXHAUSTED' | 'TANK_PAGE';

interface TankPassState {
  /** Of the open appliance. */
  fullTanks?: TankLevels;
  /** By serial number. */
  subscriptions: Record<string, TankSubscription | undefined>;
  hasSubscriptionFailed: boolean;
  /** From where the prompt about a subscription that sends no refills is opened. */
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
    /** Opens the tanks of the appliance with this serial number. */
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
