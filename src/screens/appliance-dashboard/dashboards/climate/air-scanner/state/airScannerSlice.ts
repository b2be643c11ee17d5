import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { turnsTo, type OneAtATime } from '@/appliances/state/turnsTo';
import type { IndoorHistory } from '../model/historyPoints';

export const AIR_SCANNER_STATE_KEY = 'air-scanner';

interface AirScannerState extends OneAtATime {
  /** Whether the dialog for resetting the dust level is open. */
  modalResetDust: boolean;
  /** The person wants a reminder when dust has accumulated again. */
  reminderModalResetDust: boolean;
  /** Whether the explanation of the dust levels is open. */
  modalDustConcentrationOpened: boolean;
  IndoorAQIHistory: IndoorHistory;
  /** Stays 'read' after the first success, even if a later request fails. */
  historyOutcome?: 'read' | 'failed';
}

const initialState: AirScannerState = {
  modalResetDust: false,
  reminderModalResetDust: false,
  modalDustConcentrationOpened: false,
  IndoorAQIHistory: {},
  others: {},
};

const to = settersOf<AirScannerState>();

export const airScannerSlice = defineSlice({
  name: AIR_SCANNER_STATE_KEY,
  initialState,
  persist: ['reminderModalResetDust'],
  oddTypes: {
    setModalDustConcentrationOpened: 'air-scanner/SET_REMINDER_MODAL_DUST_CONCENTRATION_OPENED',
    retrieveIndoorAQIHistory: 'air-scanner/RETRIEVE_INDOOR_AQI_HISTORY',
    storeIndoorAQIHistory: 'air-scanner/STORE_INDOOR_AQI_HISTORY',
  },
  reducers: {
    setModalResetDust: to('modalResetDust'),
    setReminderModalResetDust: to('reminderModalResetDust'),
    setModalDustConcentrationOpened: to('modalDustConcentrationOpened'),
    setDustLevel: request<number>(),

    retrieveIndoorAQIHistory(state) {
      if (state.historyOutcome === 'failed') state.historyOutcome = undefined;
    },
    storeIndoorAQIHistory(state, { payload }: PayloadAction<IndoorHistory>) {
      state.IndoorAQIHistory = payload;
      state.historyOutcome = 'read';
    },
    historyFailed(state) {
      state.historyOutcome ??= 'failed';
    },
    turnTo: turnsTo<AirScannerState>({ IndoorAQIHistory: {}, historyOutcome: undefined }),
  },
  selectors: {
    getModalResetDust: (state) => state.modalResetDust,
    getReminderModalResetDust: (state) => state.reminderModalResetDust,
    getModalDustConcentrationOpened: (state) => state.modalDustConcentrationOpened,
    getIndoorAQIHistory: (state) => state.IndoorAQIHistory,
    /** Undefined once the history is loaded. */
    getHistoryStatus: ({ historyOutcome }) =>
      historyOutcome === 'read' ? undefined : (historyOutcome ?? ('loading' as const)),
  },
});
