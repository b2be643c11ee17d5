/*
 * Keeps the settings and the status of each probe under the probe's id, and beside them the id of
 * the active probe. Several probes can therefore have entries at once, and changing the active one
 * leaves all entries as they are. Of these fields only the settings are listed for persisting.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import { members } from '@/appliances/model/phases/members';

export const StandAloneProbeStatus = members('ERROR', 'COOKING', 'NO_ACTIVITY', 'DISCONNECTED');
export type StandAloneProbeStatus = keyof typeof StandAloneProbeStatus;

export interface ProbeSettings {
  keepScreenOn: boolean;
  probeInstructions: boolean;
  temperatureScale: 'celsius' | 'fahrenheit';
}

/**
 * Shared by all probes without stored settings. As it's one constant object, the selector returns
 * the same reference on repeated calls and causes no needless renders.
 */
const firstSettings: ProbeSettings = { keepScreenOn: false, probeInstructions: true, temperatureScale: 'celsius' };

interface ProbeState {
  activeProbeId?: string;
  /** By the probe's id, as are its programs. */
  statuses: Record<string, StandAloneProbeStatus | undefined>;
  lastCommands: Record<string, readonly { targetTemperature?: number }[] | undefined>;
  settings: Record<string, ProbeSettings | undefined>;
}

const initialState: ProbeState = { settings: {}, statuses: {}, lastCommands: {} };

/** The cooking probes, which talk to the phone and not to the cloud. */
export const probeSlice = defineSlice({
  name: 'probe',
  initialState,
  persist: ['settings'],
  reducers: {
    setProbeSettings(state, { payload }: PayloadAction<{ id: string; settings: ProbeSettings }>) {
      // The settings are replaced and not merged, so the payload has to carry all three fields.
      state.settings[payload.id] = payload.settings;
    },
    setActiveProbeId(state, { payload }: PayloadAction<string | undefined>) {
      // An undefined payload leaves no probe active.
      state.activeProbeId = payload;
    },
    setProbeStatus(state, { payload }: PayloadAction<{ id: string; status: StandAloneProbeStatus }>) {
      state.statuses[payload.id] = payload.status;
    },
  },
  selectors: {
    getProbeSettingsOf: (state, id: string) => state.settings[id] ?? firstSettings,
    getActiveProbeId: (state) => state.activeProbeId,
    getAllProbeStatus: (state) => state.statuses,
    getAllProbeLastCommands: (state) => state.lastCommands,
  },
});
