import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { HoodSync } from '@/services/model/records/HoodSync';
import type { HoodControl, HoodValues } from '../model/HoodCommandParameters';

export const HOOD_STATE_KEY = 'hood';

interface HoodState {
  /** The hood that everything else here is about. */
  macAddress?: string;
  sendCommand: HoodValues;
  tolviSyncLoader: boolean;
  /** The hood is paired with a hob. Absent until it has been read. */
  tolviSyncStatus?: boolean;
  /** It follows that hob. Without it the pairing is paused. */
  tolviSyncActivation?: boolean;
  syncHob?: string;
  /** How the last request about the pairing has ended; absent while it's under way. */
  syncOutcome?: 'read' | 'notRead' | 'notSaved';
  /** A delay has been seen to run, and its end hasn't been seen yet. */
  isDelayAwaited: boolean;
  timerIsOver: boolean;
  /** The notice of the run-out has been closed. */
  timerCancelled: boolean;
  watchdog: boolean;
}

const initialState: HoodState = {
  sendCommand: {},
  tolviSyncLoader: false,
  isDelayAwaited: false,
  timerIsOver: false,
  timerCancelled: false,
  watchdog: false,
};

const to = settersOf<HoodState>();

export const hoodSlice = defineSlice({
  name: HOOD_STATE_KEY,
  initialState,
  oddTypes: {
    setTolviSync: 'hood/SET_TOLVISYNC',
    getTolviSync: 'hood/GET_TOLVISYNC',
    setTolviSyncLoader: 'hood/SET_TOLVISYNC_LOADING',
    setTolviSyncStatus: 'hood/SET_TOLVISYNC_STATUS',
    setTolviSyncActivationStatus: 'hood/SET_TOLVISYNC_ACTIVATION',
    setWatchdogAction: 'hood/SET_WATCHDOG',
  },
  reducers: {
    storeSendCommandParameters: to('sendCommand'),
    resetSendCommandParameters(state) {
      state.sendCommand = {};
    },
    /** Sends the stored parameters to the open hood. The control shows its value until the hood reports it. */
    sendCommandHood: request<HoodControl>(),

    /** Reads a hood's pairing, and forgets all that was known of another hood. */
    getTolviSync: (state, { payload: macAddress }: PayloadAction<string>): HoodState =>
      macAddress === state.macAddress ? { ...state, syncOutcome: undefined } : { ...initialState, macAddress },
    /** With a hob it pairs or parts the two; without one it pauses or resumes their pairing. */
    setTolviSync(state, _: PayloadAction<HoodSync>) {
      state.syncOutcome = undefined;
    },
    setTolviSyncLoader: to('tolviSyncLoader'),
    setTolviSyncStatus: to('tolviSyncStatus'),
    setTolviSyncActivationStatus: to('tolviSyncActivation'),
    setSyncHob: to('syncHob'),
    setSyncOutcome: to('syncOutcome'),

    beginDelay(state) {
      Object.assign(state, { isDelayAwaited: true, timerIsOver: false, timerCancelled: false });
    },
    endDelay(state) {
      state.isDelayAwaited = false;
    },
    storeTimerIsOver: to('timerIsOver'),
    storeTimerCancelled: to('timerCancelled'),

    readWatchdog: request(),
    /** What is known of the watchdog. It sends nothing: only `switchWatchdog` does. */
    setWatchdogAction: to('watchdog'),
    switchWatchdog: request<boolean>(),
  },
  selectors: {
    getKnownHood: (state) => state.macAddress,
    getSendCommandParameters: (state) => state.sendCommand,
    getTolviSyncLoader: (state) => state.tolviSyncLoader,
    getTolviSyncStatus: (state) => state.tolviSyncStatus,
    getTolviSyncActivation: (state) => state.tolviSyncActivation,
    getSyncHob: (state) => state.syncHob,
    getSyncOutcome: (state) => state.syncOutcome,
    getIsDelayAwaited: (state) => state.isDelayAwaited,
    getTimerIsOver: (state) => state.timerIsOver,
    getTimerCancelled: (state) => state.timerCancelled,
    getWatchdog: (state) => state.watchdog,
  },
});
