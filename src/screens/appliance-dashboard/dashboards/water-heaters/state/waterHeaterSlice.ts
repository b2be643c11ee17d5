import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const WATER_HEATER_STATE_KEY = 'water-heater';

interface WaterHeaterState {
  /** The value of `machMode`; empty if nothing is selected. */
  machModeSelected: string;
  /** In °C; 0 if nothing is selected. */
  tempSelected: number;
}

const initialState: WaterHeaterState = { machModeSelected: '', tempSelected: 0 };

const to = settersOf<WaterHeaterState>();

/** The selections on the mode pages of a water heater that haven't been sent yet. */
export const waterHeaterSlice = defineSlice({
  name: WATER_HEATER_STATE_KEY,
  initialState,
  actionTypes: 'asWritten',
  reducers: { setMachModeSelected: to('machModeSelected'), setTempSelected: to('tempSelected') },
  selectors: {
    getMachModeSelectedWH: (state) => state.machModeSelected,
    getTempSelectedWH: (state) => state.tempSelected,
  },
});
