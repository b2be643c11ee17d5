import { defineSlice, settersOf } from '@/app/core/defineSlice';

export const WATER_HEATER_STATE_KEY = 'water-heater';

interface WaterHeaterState {
  /** The code of `machMode`; empty while nothing is chosen. */
  machModeSelected: string;
  /** °C; 0 while nothing is chosen. */
  tempSelected: number;
}

const initialState: WaterHeaterState = { machModeSelected: '', tempSelected: 0 };

const to = settersOf<WaterHeaterState>();

/** What a person has chosen on the mode pages of a water heater, and not sent yet. */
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
