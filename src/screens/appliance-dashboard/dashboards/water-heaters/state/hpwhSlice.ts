import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const HPWH_STATE_KEY = 'hpwh';

interface HpwhState {
  /** Messages about the holiday that haven't been shown yet. */
  showVacLastDayPopUp: boolean;
  showVacEndDayPopUp: boolean;
  showSterilizationDisabled: boolean;
  /** The MAC address of the heater with the holiday. */
  holidayHeater: string;
  /** The holiday's first day. */
  holidayStart: string;
  /** The holiday has ended the heater's energy plan. */
  hasEndedPlan: boolean;
}

const initialState: HpwhState = {
  showVacLastDayPopUp: false,
  showVacEndDayPopUp: false,
  showSterilizationDisabled: false,
  holidayHeater: '',
  holidayStart: '',
  hasEndedPlan: false,
};

const to = settersOf<HpwhState>();

/**
 * The shared state of the pages for heat-pump water heaters. It's persisted, as a holiday continues while the app is
 * closed.
 */
export const hpwhSlice = defineSlice({
  name: HPWH_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  persist: ['showVacLastDayPopUp', 'showVacEndDayPopUp', 'holidayHeater', 'holidayStart', 'hasEndedPlan'],
  reducers: {
    setShowVacLastDayPopUp: to('showVacLastDayPopUp'),
    setShowVacEndDayPopUp: to('showVacEndDayPopUp'),
    setShowSterilizationDisabled: to('showSterilizationDisabled'),
    setHolidayHeater: to('holidayHeater'),
    setHolidayStart: to('holidayStart'),
    setHasEndedPlan: to('hasEndedPlan'),
  },
  selectors: {
    getShowVacLastDayPopUp: (state) => state.showVacLastDayPopUp,
    getShowVacEndDayPopUp: (state) => state.showVacEndDayPopUp,
    getShowSterilizationDisabled: (state) => state.showSterilizationDisabled,
    getHolidayHeater: (state) => state.holidayHeater,
    /** At least one night of it has passed. */
    hasHolidayBegun: (state, today: string) => state.holidayStart < today,
    getHasEndedPlan: (state) => state.hasEndedPlan,
  },
});
