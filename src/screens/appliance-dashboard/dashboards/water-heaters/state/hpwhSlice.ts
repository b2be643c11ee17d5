import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';

export const HPWH_STATE_KEY = 'hpwh';

/** A holiday that this phone has set, and what is still to be told about it. */
export interface HeaterHoliday {
  /** Messages that haven't been shown yet. */
  lastDay: boolean;
  endDay: boolean;
  sterilisation: boolean;
  /** Its first and last day. Empty until the heater has confirmed them. */
  start: string;
  end: string;
  /** The holiday has ended the heater's energy plan. */
  hasEndedPlan: boolean;
}

const noHoliday: HeaterHoliday = {
  lastDay: false,
  endDay: false,
  sterilisation: false,
  start: '',
  end: '',
  hasEndedPlan: false,
};

interface HpwhState {
  /** By MAC address. */
  holidays: Record<string, HeaterHoliday | undefined>;
}

const initialState: HpwhState = { holidays: {} };

/** The holidays of heat-pump water heaters. They're persisted, as a holiday continues while the app is closed. */
export const hpwhSlice = defineSlice({
  name: HPWH_STATE_KEY,
  initialState,
  persist: ['holidays'],
  reducers: {
    noteHoliday(state, { payload }: PayloadAction<{ macAddress: string; news: Partial<HeaterHoliday> }>) {
      const { macAddress, news } = payload;
      state.holidays[macAddress] = { ...noHoliday, ...state.holidays[macAddress], ...news };
    },
  },
  selectors: {
    getHoliday: (state, macAddress: string) => state.holidays[macAddress] ?? noHoliday,
  },
});
