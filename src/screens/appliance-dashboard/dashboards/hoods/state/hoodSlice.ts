import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { HoodSync } from '@/services/model/records/HoodSync';
import type { HoodControl, HoodValues } from '../model/HoodCommandParameters';

export const HOOD_STATE_KEY = 'hood';

interface HoodState {
  /** The hood that this state belongs to. */
  macAddress?: string;
  sendCommand: HoodValues;
  tolviSyncLoader: boolean;
  /** Whether the hood is paired with a hob. Undefined until it's loaded. */
  tolviSyncStatus?: boolean;
  /** Whether the hob controls the hood. If false, the pairing is paused. */
  tolviSyncActivation?: boolean;
  syncHob?: string;
  /** Whether the pairing could be read; undefined while that's pending for the first time. */
  syncReading?: 'read' | 'failed';
  /** A delay was running, and its end hasn't been detected yet. */
  isDelayAwaited: boolean;
  timerIsOver: boolean;
  /** The message about the end of the delay has been closed. */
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
    /**
     * Sends the stored parameters to the active hood. The control shows its new value as pending until the hood reports
     * it.
     */
    sendCommandHood: request<HoodControl>(),

    /** Loads a hood's pairing. Resets the state if it belongs to another hood. */
    getTolviSync: (state, { payload: macAddress }: PayloadAction<string>): HoodState =>
      macAddress === state.macAddress
        ? { ...state, syncReading: state.syncReading === 'read' ? 'read' : undefined }
        : { ...initialState, macAddress },
    /** With `hob` it creates or deletes the pairing, without it the existing pairing is paused or resumed. */
    setTolviSync: request<HoodSync>(),
    setTolviSyncLoader: to('tolviSyncLoader'),
    setTolviSyncStatus: to('tolviSyncStatus'),
    setTolviSyncActivationStatus: to('tolviSyncActivation'),
    setSyncHob: to('syncHob'),
    setSyncReading: to('syncReading'),

    beginDelay(state) {
      Object.assign(state, { isDelayAwaited: true, timerIsOver: false, timerCancelled: false });
    },
    endDelay(state) {
      state.isDelayAwaited = false;
    },
    storeTimerIsOver: to('timerIsOver'),
    storeTimerCancelled: to('timerCancelled'),

    readWatchdog: request(),
    /** Only updates the state. `switchWatchdog` is the one that sends a command. */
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
    getSyncReading: (state) => state.syncReading,
    getIsDelayAwaited: (state) => state.isDelayAwaited,
    getTimerIsOver: (state) => state.timerIsOver,
    getTimerCancelled: (state) => state.timerCancelled,
    getWatchdog: (state) => state.watchdog,
  },
});
