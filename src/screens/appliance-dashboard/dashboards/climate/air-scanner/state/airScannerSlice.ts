import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { IndoorHistory } from '../model/historyPoints';

export const AIR_SCANNER_STATE_KEY = 'air-scanner';

interface AirScannerState {
  /** The dashboard asks whether to reset the dust level. */
  modalResetDust: boolean;
  /** The person wants to be told when dust has built up again. */
  reminderModalResetDust: boolean;
  /** The dashboard explains the dust levels. */
  modalDustConcentrationOpened: boolean;
  IndoorAQIHistory: IndoorHistory;
  /** The appliance to which the history belongs. */
  owner?: string | null;
  /** Once the history has been read, a failure to read it again changes nothing. */
  historyOutcome?: 'read' | 'failed';
}

const initialState: AirScannerState = {
  modalResetDust: false,
  reminderModalResetDust: false,
  modalDustConcentrationOpened: false,
  IndoorAQIHistory: {},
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
    turnTo(state, { payload: owner }: PayloadAction<string | null>) {
      if (owner !== state.owner) Object.assign(state, { owner, IndoorAQIHistory: {}, historyOutcome: undefined });
    },
  },
  selectors: {
    getModalResetDust: (state) => state.modalResetDust,
    getReminderModalResetDust: (state) => state.reminderModalResetDust,
    getModalDustConcentrationOpened: (state) => state.modalDustConcentrationOpened,
    getIndoorAQIHistory: (state) => state.IndoorAQIHistory,
    /** Nothing once there is an answer to show. */
    getHistoryStatus: ({ historyOutcome }) =>
      historyOutcome === 'read' ? undefined : (historyOutcome ?? ('loading' as const)),
  },
});
