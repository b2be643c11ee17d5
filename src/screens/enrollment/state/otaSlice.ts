import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { OtaCampaign } from '@/services/model/records/OtaCampaign';
import type { NextStep } from '../model/enrollmentRecords';

export const OTA_STATE_KEY = 'ota';

/** The result of an update by phone, as reported to the cloud. */
export const FirmwareUpdateStatus = { CANCELED: 'CANCELED', SUCCEEDED: 'SUCCEEDED', FAILED: 'FAILED' } as const;
export type FirmwareUpdateStatus = keyof typeof FirmwareUpdateStatus;

/** The MAC address of an appliance whose update has ended well, until that has been told. */
export type UpdatedAppliance = string | false;

/** Unconfirmed, if the appliance hasn't told. */
export type UpdateOutcome = 'INSTALLED' | 'FAILED' | 'UNCONFIRMED';

interface OtaState {
  /** By MAC address. */
  activeOtaCampaigns: Record<string, OtaCampaign | undefined>;
  lastFwVersion: Record<string, string | undefined>;
  /** Each appliance's last campaign that was seen running, until its end is known. */
  lastRunning: Record<string, OtaCampaign | undefined>;
  /** The result of the last campaign, if the app has seen it running. */
  outcomes: Record<string, UpdateOutcome | undefined>;
  loaders: { otaUpdateLoader: boolean };
  toasts: { noUpdateAvailableToast: boolean; updateCompletedToast: UpdatedAppliance };
  /** The last request to check for or start an update has failed. */
  hasRequestFailed: boolean;
}

const initialState: OtaState = {
  activeOtaCampaigns: {},
  lastFwVersion: {},
  lastRunning: {},
  outcomes: {},
  loaders: { otaUpdateLoader: false },
  toasts: { noUpdateAvailableToast: false, updateCompletedToast: false },
  hasRequestFailed: false,
};

/** Available and running firmware updates. */
export const otaSlice = defineSlice({
  name: OTA_STATE_KEY,
  initialState,
  persist: ['lastRunning'],
  oddTypes: { setOtaLoader: 'ota/SET_OTA_UPDATE_LOADER', storeLastFWVersion: 'ota/STORE_LAST_FW_VERSION' },
  reducers: {
    /** Reloads an appliance's campaign in the background. */
    retrieveActiveOtaCampaigns: request<string>(),
    /** Checks for an update on the person's request. */
    checkActiveOtaCampaigns: request<string>(),
    updateOtaFirmware: request<{ jobId: string; applianceId: string }>(),
    /** Dispatched for a message from the cloud. */
    setOtaExecutionStatus: request<{ macAddress?: string; data?: { targetfwversion?: string }[] } | undefined>(),
    /** Opens the next enrollment step, or first offers a firmware update if there is one. */
    checkLocalOtaPage: request<NextStep>(),
    updateLocalOtaStatus: request<{ status?: FirmwareUpdateStatus }>(),

    setActiveOtaCampaign(state, { payload }: PayloadAction<OtaCampaign>) {
      if (!payload.macAddress) return;
      state.activeOtaCampaigns[payload.macAddress] = payload;
      if (payload.runningSince) state.lastRunning[payload.macAddress] = payload;
      state.outcomes[payload.macAddress] = undefined;
    },
    removeActiveOtaCampaign(state, { payload: macAddress }: PayloadAction<string>) {
      state.activeOtaCampaigns[macAddress] = undefined;
    },
    storeLastFWVersion(state, { payload }: PayloadAction<{ id: string; version: string }>) {
      state.lastFwVersion[payload.id] = payload.version;
    },
    setOutcome(state, { payload }: PayloadAction<{ macAddress: string; outcome: UpdateOutcome }>) {
      const { macAddress, outcome } = payload;
      state.outcomes[macAddress] = outcome;
      if (outcome !== 'UNCONFIRMED') state.lastRunning[macAddress] = undefined;
    },
    setOtaLoader(state, { payload }: PayloadAction<boolean>) {
      state.loaders.otaUpdateLoader = payload;
      if (payload) state.hasRequestFailed = false;
    },
    setRequestFailed: settersOf<OtaState>()('hasRequestFailed'),
    setNoUpdateAvailableToast(state, { payload }: PayloadAction<boolean>) {
      state.toasts.noUpdateAvailableToast = payload;
    },
    setUpdateCompletedToast(state, { payload }: PayloadAction<UpdatedAppliance>) {
      state.toasts.updateCompletedToast = payload;
    },
  },
  selectors: {
    mainSelector: (state) => state,
    getAllActiveOtaCampaigns: (state) => state.activeOtaCampaigns,
    getLastFWVersion: (state) => state.lastFwVersion,
    getLastRunning: (state) => state.lastRunning,
    getOutcomeOf: (state, macAddress: string) => state.outcomes[macAddress],
    getOtaUpdateLoader: (state) => state.loaders.otaUpdateLoader,
    getHasRequestFailed: (state) => state.hasRequestFailed,
    getOtaNoUpdateAvailableToast: (state) => state.toasts.noUpdateAvailableToast,
    getOtaUpdateCompletedToast: (state) => state.toasts.updateCompletedToast,
  },
});
