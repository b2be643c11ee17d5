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
  /** Where the last barrier check was to lead: the pages that lift a barrier ask again with it. */
  enrollmentCheckParams: BarrierTarget | null;
  currentEnrollApplianceMacAddress: string | null;
  /** The search has found nothing in its time. */
  bleScanFoundError: boolean;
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
  bleScanFoundError: false,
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
      state.enrollmentCheckParams = payload ?? null;
    },
    resetEasyEnroll: (): EasyEnrollState => initialState,
    cleanBle(state) {
      state.searching = false;
      state.bleCheckLoading = false;
      state.enrollState = BleEnrollState.StandBy;
    },
    /** Tells the person when the location service goes off: on the page that is named, or else on any. */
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
      state.devices[payload.id] = { ...payload, lastFound: Date.now() };
    },
    cleanDevices(state) {
      state.devices = {};
    },
    setEnrollState: to('enrollState'),
    setMacAddr: to('currentEnrollApplianceMacAddress'),
    /** Without a device it's the one that was chosen on the radar. */
    startDeviceEnrollment(state, _: PayloadAction<{ deviceId?: string } | undefined>) {
      state.currentEnrollApplianceMacAddress = null;
    },
    setBleScanFoundError: to('bleScanFoundError'),
    setBleCheckLoading: to('bleCheckLoading'),
    startBleFwLogging: request<{ deviceId?: string } | undefined>(),
    storeLastFwMessage: to('lastFwLogging'),
  },
  oddTypes: { storeLastFwMessage: 'easyEnroll/STORE_LAST_BLE_FW_LOGGING' },
  selectors: {
    bleStatus: (state) => state.bleStatus,
    enrollState: (state) => state.enrollState,
    bleDevices: (state) => state.devices,
    bleSearching: (state) => state.searching,
    selectEnrollmentCheckParams: (state) => state.enrollmentCheckParams,
    macAddress: (state) => state.currentEnrollApplianceMacAddress,
    bleScanError: (state) => state.bleScanFoundError,
    bleCheckLoader: (state) => state.bleCheckLoading,
    selectLastFwLogging: (state) => state.lastFwLogging,
  },
});
