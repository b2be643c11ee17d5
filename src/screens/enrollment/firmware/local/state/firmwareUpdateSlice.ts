import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, request, settersOf } from '@/app/core/defineSlice';
import type { NextStep } from '../../../model/enrollmentRecords';
import { FWVersionStatus, type FirmwareActivity, type FirmwareFile, type FirmwareInfo } from '../model/firmwareRecords';

export const FIRMWARE_UPDATE_STATE_KEY = 'firmwareUpdate';

interface State {
  fwInfo?: FirmwareInfo;
  fileDownload?: FirmwareFile;
  applianceType?: string;
  serialNumber?: string;
  /** Undefined before the first attempt. */
  fwStatus?: FWVersionStatus;
  numberAttempts: number;
  firmwareUpdateLoading: boolean;
  fwUpdateActionList: FirmwareActivity[];
  /** The appliance whose Wi-Fi an attempt has reached. How later ones end doesn't tell whether it's still installing. */
  mayBeInstalling?: { serialNumber?: string; since: number };
  /** The enrollment step after the update. */
  nextStep?: NextStep;
  /** The check for an update is pending. */
  isChecking: boolean;
}

const initialState: State = {
  numberAttempts: 0,
  firmwareUpdateLoading: false,
  fwUpdateActionList: [],
  isChecking: false,
};

const to = settersOf<State>();

function begin(state: State) {
  Object.assign(state, { fwStatus: FWVersionStatus.LOADING, firmwareUpdateLoading: true, fileDownload: undefined });
}

/** A firmware update by phone. The file is only in the state during an attempt. */
export const firmwareUpdateSlice = defineSlice({
  name: FIRMWARE_UPDATE_STATE_KEY,
  initialState,
  persist: ['mayBeInstalling'],
  oddTypes: {
    storeFwInfo: 'firmwareUpdate/STORE_FIRMWARE_INFO',
    connectToWifiForOTA: 'firmwareUpdate/CONNECT_TO_WIFI_FOR_OTA',
    setApplianceTypeFW: 'firmwareUpdate/SET_APPLIANCE_TYPE',
    setSerialNumberFW: 'firmwareUpdate/SET_SERIAL_NUMBER',
    setFWStatusErrorUpdateSuccess: 'firmwareUpdate/SET_FW_STATUS',
    bleCheckBarrierFw: 'firmwareUpdate/BLE_CHECK_BARRIER_FIRMWARE',
  },
  reducers: {
    /** Takes the appliance's series. */
    bleCheckBarrierFw: request<string>(),
    startBleFwLogging: begin,
    startBleFwLoggingDuringEnroll: begin,
    getLocalOtaFirmware: request(),
    startDownloadOtaFile: request<FirmwareFile | undefined>(),
    connectToWifiForOTA: request(),
    finalBleFwLogging: request(),
    /** Ends an attempt at any step. */
    cleanBle(state) {
      if (state.fwStatus === FWVersionStatus.LOADING) state.fwStatus = undefined;
      Object.assign(state, { firmwareUpdateLoading: false, fileDownload: undefined });
    },
    resetFirmwareUpdate: ({ mayBeInstalling }): State => ({ ...initialState, mayBeInstalling }),

    storeFwInfo: to('fwInfo'),
    setFileDownload: to('fileDownload'),
    setApplianceTypeFW: to('applianceType'),
    setSerialNumberFW: to('serialNumber'),
    setFWStatusErrorUpdateSuccess(state, { payload }: PayloadAction<FWVersionStatus | undefined>) {
      state.fwStatus = payload;
      if (payload === FWVersionStatus.UPDATE_SUCCESS || payload === FWVersionStatus.ALREADY_UPDATED)
        state.mayBeInstalling = undefined;
    },
    setNumberAttempts: to('numberAttempts'),
    setNextStep: to('nextStep'),
    setIsChecking: to('isChecking'),
    setMayBeInstalling(state, { payload: serialNumber }: PayloadAction<string | undefined>) {
      state.mayBeInstalling = { serialNumber, since: Date.now() };
    },
    /** Appends to the list of completed steps. */
    setActionList(state, { payload }: PayloadAction<FirmwareActivity[]>) {
      state.fwUpdateActionList.push(...payload);
    },
    resetActionList(state) {
      state.fwUpdateActionList = [];
    },
  },
  selectors: {
    mainSelector: (state) => state,
    getFwInfo: (state) => state.fwInfo,
    getFileToDownload: (state) => state.fileDownload,
    getApplianceType: (state) => state.applianceType,
    getSerialNumberFW: (state) => state.serialNumber,
    getFWStatus: (state) => state.fwStatus,
    getNumberAttempts: (state) => state.numberAttempts,
    getFirmwareUpdateLoader: (state) => state.firmwareUpdateLoading,
    getActionList: (state) => state.fwUpdateActionList,
    getNextStep: (state) => state.nextStep,
    getIsChecking: (state) => state.isChecking,
  },
});
