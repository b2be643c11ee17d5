/*
 * Holds the state of a Bluetooth search for appliances and of the enrollment that follows it.
 * Found devices collect in a map under their ids, while `searching`, `enrollState` and
 * `bleCheckLoading` track progress for the selectors and their readers. The reducers written out
 * here change this state and call no Bluetooth code themselves. A search and its results end
 * separately: stopping leaves the map filled until `cleanDevices` or a full reset empties it.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import { BleEnrollState } from '../model/BleEnrollState';
import { BleState } from '../model/BleState';
import type { FoundDevice, ScannedDevice } from '../model/ScannedDevice';

interface EasyEnrollState {
  bleStatus: BleState;
  enrollState: BleEnrollState;
  devices: Record<string, FoundDevice>;
  searching: boolean;
  /** The target of the last permission check, which the pages for missing permissions use to repeat the check. */
  enrollmentCheckParams: BarrierTarget | null;
  currentEnrollApplianceMacAddress: string | null;
  bleCheckLoading: boolean;
  lastFwLogging: string | null;
}

export interface BarrierTarget {
  navigation: 'BleRadarStatus' | 'BleRadarAccessory';
}

const initialState: EasyEnrollState = {
  bleStatus: BleState.Unknown,
  enrollState: BleEnrollState.StandBy,
  devices: {},
  searching: false,
  enrollmentCheckParams: null,
  currentEnrollApplianceMacAddress: null,
  bleCheckLoading: false,
  lastFwLogging: null,
};

const to = settersOf<EasyEnrollState>();

/** Adding an appliance over Bluetooth. */
export const easyEnrollSlice = defineSlice({
  name: 'easyEnroll',
  initialState,
  reducers: {
    initBle: request(),
    bleCheckBarrier(state, { payload }: PayloadAction<BarrierTarget | null | undefined>) {
      // A missing payload becomes null, so the field never holds undefined.
      state.enrollmentCheckParams = payload ?? null;
    },
    // Returning the initial object replaces the whole state, so even `bleStatus` goes back to
    // `Unknown`.
    resetEasyEnroll: (): EasyEnrollState => initialState,
    // Ends the activity but keeps the found devices, the Bluetooth status and the chosen address,
    // unlike `resetEasyEnroll`.
    cleanBle(state) {
      state.searching = false;
      state.bleCheckLoading = false;
      state.enrollState = BleEnrollState.StandBy;
    },
    /** Watches the location service, and shows a message when it's switched off. With `route`, only on that page. */
    checkGpsService: request<{ route: string } | undefined>(),
    stopCheckGpsService: request(),
    activateBle: request(),
    setBleStatus: to('bleStatus'),
    startSearching: request(),
    setSearching: to('searching'),
    stopSearching(state) {
      state.searching = false;
    },
    foundDevice(state, { payload }: PayloadAction<ScannedDevice>) {
      // The id is the key, so a device seen at 1000 and again at 4000 keeps one entry, with the
      // newer data and `lastFound` 4000.
      state.devices[payload.id] = { ...payload, lastFound: Date.now() };
    },
    cleanDevices(state) {
      state.devices = {};
    },
    setEnrollState: to('enrollState'),
    setMacAddr: to('currentEnrollApplianceMacAddress'),
    /** Defaults to the device that was chosen in the search. */
    startDeviceEnrollment(state, _: PayloadAction<{ deviceId?: string } | undefined>) {
      // Address and firmware message belong to the previous attempt and would otherwise pass for
      // results of the new one.
      state.currentEnrollApplianceMacAddress = null;
      state.lastFwLogging = null;
    },
    setBleCheckLoading: to('bleCheckLoading'),
    startBleFwLogging: request<{ deviceId?: string } | undefined>(),
    storeLastFwMessage: to('lastFwLogging'),
  },
  oddTypes: { storeLastFwMessage: 'easyEnroll/STORE_LAST_BLE_FW_LOGGING' },
  selectors: {
    bleStatus: (state) => state.bleStatus,
    enrollState: (state) => state.enrollState,
    bleDevices: (state) => state.devices,
    selectEnrollmentCheckParams: (state) => state.enrollmentCheckParams,
    macAddress: (state) => state.currentEnrollApplianceMacAddress,
    bleCheckLoader: (state) => state.bleCheckLoading,
  },
});
