import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const HPWH_STATE_KEY = 'hpwh';

interface HpwhState {
  /** What a person is still to be told about the holiday that they have set. */
  showVacLastDayPopUp: boolean;
  showVacEndDayPopUp: boolean;
  showSterilizationDisabled: boolean;
  /** Whose holiday that is. */
  holidayHeater: string;
  /** The program to which a heater returns after its holiday, by MAC address. */
  modesBeforeHoliday: Readonly<Record<string, string | undefined>>;
}

const initialState: HpwhState = {
  showVacLastDayPopUp: false,
  showVacEndDayPopUp: false,
  showSterilizationDisabled: false,
  holidayHeater: '',
  modesBeforeHoliday: {},
};

const to = settersOf<HpwhState>();

/** What the pages of heat-pump water heaters share. A holiday goes on while the app is closed. */
export const hpwhSlice = defineSlice({
  name: HPWH_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  persist: ['showVacLastDayPopUp', 'showVacEndDayPopUp', 'holidayHeater', 'modesBeforeHoliday'],
  reducers: {
    setShowVacLastDayPopUp: to('showVacLastDayPopUp'),
    setShowVacEndDayPopUp: to('showVacEndDayPopUp'),
    setShowSterilizationDisabled: to('showSterilizationDisabled'),
    setHolidayHeater: to('holidayHeater'),
    keepModeBeforeHoliday(state, { payload }: PayloadAction<{ macAddress: string; programName: string }>) {
      state.modesBeforeHoliday = { ...state.modesBeforeHoliday, [payload.macAddress]: payload.programName };
    },
  },
  selectors: {
    getShowVacLastDayPopUp: (state) => state.showVacLastDayPopUp,
    getShowVacEndDayPopUp: (state) => state.showVacEndDayPopUp,
    getShowSterilizationDisabled: (state) => state.showSterilizationDisabled,
    getHolidayHeater: (state) => state.holidayHeater,
    getModeBeforeHoliday: (state, macAddress: string) => state.modesBeforeHoliday[macAddress],
  },
});
