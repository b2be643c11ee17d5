/*
 * Holds everything known about the appliance being enrolled, from the chosen type to the cloud's
 * confirmation. Requests pass through without changing the state, and their epics report back
 * through the setters and the larger reducers here. Facts come from three sources, the person, the
 * appliance itself and the cloud, and the reducers decide which of them wins.
 * `pollingApplianceInfo` links the steps: it marks an appliance that already has the network, and
 * is cleared when the number or credentials change or an attempt fails on the appliance's side.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice, settersOf } from '@/app/core/defineSlice';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';
import { isVeskoDosivant } from '@/appliances/model/tankPass';
import type { MadeAppliance } from '@/services/model/records/EnrollmentCheck';
import { ConnectionType } from '../model/enrollmentEnums';
import type { EnrollmentError } from '../model/EnrollmentError';
import type { EnrollmentApplianceData, WifiCredentials } from '../model/enrollmentRecords';
import { enrollmentRequests } from './enrollmentRequests';
import { initialState, type EnrollmentState } from './EnrollmentState';

/**
 * Also the prefix of the odd action types below. The subsystem in `register.ts` lists the same
 * string under `slices`, so the two have to change together.
 */
export const ENROLLMENT_STATE_KEY = 'enrollment';

/**
 * A lookup's result, with the attributes already converted to `ModelAttributes` and the owner
 * added by the caller.
 */
interface Found extends Omit<MadeAppliance, 'attributes'>, Pick<EnrollmentState, 'owner'> {
  attributes: ModelAttributes;
}

/**
 * Makes a reducer that stores the payload in the named field, for fields that need no further
 * rule.
 */
const to = settersOf<EnrollmentState>();
/**
 * The same for a field one level deeper, in `appliance`, which `to` can't reach.
 */
const toAppliance =
  (field: 'applianceTypeName' | 'macAddress' | 'deviceIdentifier') =>
  (state: EnrollmentState, { payload }: PayloadAction<EnrollmentApplianceData[typeof field]>) => {
    // Changes this one field and leaves the other appliance data as it is. An undefined payload
    // clears it.
    state.appliance[field] = payload;
  };

/** The appliance that is being added. Never persist this slice, as it contains the home network's password. */
export const enrollmentSlice = defineSlice({
  name: ENROLLMENT_STATE_KEY,
  initialState,
  oddTypes: {
    getCurrentWifiNameNative: `${ENROLLMENT_STATE_KEY}/GET_CURRENT_WIFI_NAME`,
    searchWifiNetworks: `${ENROLLMENT_STATE_KEY}/POLLING_WIFI_NETWORKS`,
    stopSearchWifiNetworks: `${ENROLLMENT_STATE_KEY}/STOP_POLLING_WIFI_NETWORKS`,
  },
  reducers: {
    ...enrollmentRequests,
    /** Clears the appliance's data and cancels its epics. Type and flow are only reset if the payload says so. */
    resetEnrollmentData(
      state,
      { payload }: PayloadAction<{ resetMixpanelApplianceParams?: boolean } | undefined>,
    ): EnrollmentState {
      // Only a truthy flag leads here. Without a payload, or with the flag false, the type and the
      // flow below survive.
      if (payload?.resetMixpanelApplianceParams) return initialState;
      // Whatever isn't picked here falls back to its initial value, including the credentials, the
      // connection type and `patch3ToPatch2Fallback`. A new flag that describes the flow has to be
      // added here and in the next line to outlive a reset.
      const { appliance, isEnrollFlow, isNewEnrollmentFlow, oldFlowPatch2, enrollUnderNorms, isChangeWifiOnly } = state;
      const flow = { isEnrollFlow, isNewEnrollmentFlow, oldFlowPatch2, enrollUnderNorms, isChangeWifiOnly };
      // `flow` has to follow `initialState`, or the initial values would overwrite what was kept.
      return { ...initialState, ...flow, appliance: { applianceTypeName: appliance.applianceTypeName } };
    },
    // Unlike `resetEnrollmentData` without its flag, this forgets the type and the flow as well.
    cleanEnrollmentStore: (): EnrollmentState => initialState,

    setApplianceTypeName: toAppliance('applianceTypeName'),
    setApplianceMacAddress: toAppliance('macAddress'),
    setDeviceId: toAppliance('deviceIdentifier'),
    setSerialNumber: to('enteredSerialNumber'),
    setOwner: to('owner'),
    setManualInput: to('manualInput'),
    setFirmwareVersion: to('firmwareVersion'),
    /** What the appliance itself has told. */
    storeToldFirmware(state, { payload }: PayloadAction<{ fwVersion?: string; fwLabel?: string }>) {
      // With `||`, an empty string counts as not told: after '1.2', a payload with '' leaves '1.2'
      // in place.
      state.firmwareVersion = payload.fwVersion || state.firmwareVersion;
      state.appliance.fwLabel = payload.fwLabel || state.appliance.fwLabel;
    },
    setApplianceCoords: to('coords'),
    /** For when another serial number is entered. Who does without Bluetooth goes on without it. */
    forgetFoundAppliance(state) {
      // Drops the MAC address and the Bluetooth identifier with the rest, so the next lookup can't
      // mix them with another appliance's facts. `enteredSerialNumber` lies outside `appliance`
      // and stays.
      state.appliance = { applianceTypeName: state.appliance.applianceTypeName };
      if (state.connectionType !== ConnectionType.WIFI) state.connectionType = undefined;
      // Without this, `isHandedOver` would stay true for an appliance that is no longer meant.
      Object.assign(state, { owner: undefined, submittedEnrollment: false, pollingApplianceInfo: null });
    },
    // Lowers the loading flag and leaves the data found so far untouched.
    stopEnrollmentCheck(state) {
      state.checkEnrollmentLoading = false;
    },
    storeFoundAppliance(state, { payload }: PayloadAction<Found>) {
      // Takes out what is stored outside `appliance` or under another name, so that only the
      // appliance's own facts remain to be spread.
      const { owner, modelName, fwVersion, enrollOption, singlePairing, firstEnrollment, ...rest } = payload;
      const { dvTransitionStatus, ...facts } = rest;
      // Has to be read before the next line replaces `appliance`.
      const { deviceIdentifier, fwLabel, macAddress } = state.appliance;
      // Replaces the old facts as a whole, so nothing from an earlier lookup lingers. The
      // identifier is carried over by hand because it comes from the Bluetooth connection.
      state.appliance = { ...facts, model: modelName, deviceIdentifier };
      // What was reported over Bluetooth is newer than the cloud's, which is from the factory.
      if (deviceIdentifier && fwLabel) state.appliance.fwLabel = fwLabel;
      // An identifier means that the appliance was reached by Bluetooth, so a MAC address stored
      // before the lookup is kept. Without one, the cloud's address stands.
      if (deviceIdentifier && macAddress) state.appliance.macAddress = macAddress;
      // With an identifier, a stored '1.2' beats the cloud's '1.0'. Without an identifier, or with
      // nothing stored, the result is '1.0'.
      state.firmwareVersion = (deviceIdentifier && state.firmwareVersion) || fwVersion;
      state.singlePairingStatus = singlePairing ?? { enabled: false };
      // Counts as the first enrollment unless the lookup says otherwise; an explicit false is
      // kept.
      state.firstEnrollment = firstEnrollment ?? true;
      // Keys with undefined values are assigned too, so an earlier appliance's owner disappears if
      // this one has none.
      Object.assign(state, { owner, enrollOption, dvTransitionStatus, error: undefined });
    },

    setEnrollFlowStarted: to('isEnrollFlow'),
    setNewEnrollmentFlow: to('isNewEnrollmentFlow'),
    setOldFlowPatch2: to('oldFlowPatch2'),
    setPatch3ToPatch2Fallback: to('patch3ToPatch2Fallback'),
    setEnrollUnderNorms: to('enrollUnderNorms'),
    setIsChangeWifi: to('isChangeWifiOnly'),
    setApplianceConnectionType: to('connectionType'),
    setWakeUpSlides: to('wakeUpSlides'),

    setRequiredCredentialsFlow: to('requiredCredentialsFlow'),
    setCredentialsWifi: to('wifiCredentials'),
    /** As the person has confirmed them. */
    saveCredentialsWifi(state, { payload }: PayloadAction<WifiCredentials>) {
      // Read before the new credentials are stored below, as the comparison needs the old ones.
      const { wifiName, pwd } = state.wifiCredentials ?? {};
      // An appliance that was given other credentials is no longer worth awaiting. Confirming the
      // same name and password again keeps it, so the wait can go on.
      if (wifiName !== payload.wifiName || pwd !== payload.pwd) state.pollingApplianceInfo = null;
      Object.assign(state, { wifiCredentials: payload, requiredCredentialsFlow: false, error: undefined });
    },
    setFirmwareNetworks: to('firmwareNetworks'),
    setWifisList: to('wifisList'),
    setCurrentWifiSsid: to('currentWifiSsid'),
    setCurrentWifiNameNative: to('currentWifiName'),

    setBleRadarStatus: to('bleRadarStatus'),
    setApplianceWifiNetworkFound: to('applianceWifiNetworkFound'),
    setAttemptsConnectionBle: to('attemptsConnectionBle'),
    setAttemptsConnectionWifi: to('attemptsConnectionWifi'),
    setEnrollmentTimer: to('timer'),
    cleanEnrollmentTimer(state) {
      state.timer = undefined;
    },
    setPollingApplianceInfo: to('pollingApplianceInfo'),
    setSubmittedEnrollment: to('submittedEnrollment'),
    completedEnrollmentReceived(state, { payload }: PayloadAction<{ isFirst?: boolean } | undefined>) {
      // `isCompleted` goes back to false only through a reset of the slice, so one has to come
      // before the next enrollment.
      Object.assign(state, { isCompleted: true, timer: undefined, error: undefined });
      state.firstEnrollment = payload?.isFirst ?? state.firstEnrollment;
    },
    // Like `isCompleted`, this stays set until the slice is reset.
    synchApplianceSuccess(state) {
      state.enrollSynch = true;
    },
    /** Ends the attempt and opens the error page. An appliance goes on joining if only the cloud has failed. */
    failEnrollment(state, { payload }: PayloadAction<EnrollmentError>) {
      state.error = payload;
      // After a 'CLOUD_ERROR' the appliance stays handed over, so a retry can resume waiting for
      // it. After any other error, `isHandedOver` turns false.
      if (payload.errorCode !== 'CLOUD_ERROR') state.pollingApplianceInfo = null;
    },
    // Clears the error alone; the entered data and a handed-over appliance remain.
    clearEnrollmentError(state) {
      state.error = undefined;
    },

    setEppState: to('eppState'),
    setTimerEPP: to('timerEPP'),
    setTimeOutEPPDownload: to('timeOutEPPDownload'),

    setEnrollmentLoading: to('enrollmentLoading'),
    setCheckEnrollmentLoading: to('checkEnrollmentLoading'),
    setIsCheckingPrerequisites: to('isCheckingPrerequisites'),
    setWifiListLoading: to('wifiListLoading'),
    setSendReportEnrollmentLoader: to('sendReportLoading'),
    setSendReportEnrollmentSent: to('reportSent'),
  },
  selectors: {
    mainSelector: (state) => state,
    getApplianceData: (state) => state.appliance,
    getApplianceTypeName: (state) => state.appliance.applianceTypeName,
    // The cloud's number wins over the typed or scanned one, which only serves until a lookup has
    // stored its own. The next two selectors give each of them separately.
    getSerialNumber: (state) => state.appliance.serialNumber ?? state.enteredSerialNumber,
    serialNumber: (state) => state.enteredSerialNumber,
    serialNumberFromBE: (state) => state.appliance.serialNumber,
    getApplianceMacAddress: (state) => state.appliance.macAddress,
    getConnectivity: (state) => state.appliance.connectivity,
    getFirmwareVersion: (state) => state.firmwareVersion,
    getFwLabel: (state) => state.appliance.fwLabel,
    getDeviceId: (state) => state.appliance.deviceIdentifier,
    applianceCoords: (state) => state.coords,
    manualInput: (state) => state.manualInput,
    // Combines the transition status with the mode from the model's attributes. The attributes are
    // missing until a lookup has stored them, hence the `?.`.
    getIsDosivant: (state) => isVeskoDosivant(state.dvTransitionStatus, state.appliance.attributes?.dvMode),
    getOwner: (state) => state.owner,

    connectionType: (state) => state.connectionType,
    getEnrollOption: (state) => state.enrollOption,
    getSinglePairingStatus: (state) => state.singlePairingStatus,
    isNewEnrollmentFlow: (state) => state.isNewEnrollmentFlow,
    oldFlowPatch2: (state) => state.oldFlowPatch2,
    getPatch3ToPatch2Fallback: (state) => state.patch3ToPatch2Fallback,
    enrollUnderNorms: (state) => state.enrollUnderNorms,
    isChangeWifiOnly: (state) => state.isChangeWifiOnly,
    isEnrollFlow: (state) => state.isEnrollFlow,
    isFirstEnrollment: (state) => state.firstEnrollment,
    getWakeUpSlides: (state) => state.wakeUpSlides,

    getRequiredCredentialsFlow: (state) => state.requiredCredentialsFlow,
    getWifiCredentials: (state) => state.wifiCredentials,
    /** The networks that the appliance sees; undefined until it has reported them. */
    getWifiNetworks: (state) => state.firmwareNetworks,
    getWifisList: (state) => state.wifisList,
    getWifiListLoading: (state) => state.wifiListLoading,
    getCurrentWifiName: (state) => state.currentWifiName,
    getCurrentWifiSsid: (state) => state.currentWifiSsid,

    getBleRadarStatus: (state) => state.bleRadarStatus,
    getApplianceWifiNetworkFound: (state) => state.applianceWifiNetworkFound,
    getAttemptsConnectionBle: (state) => state.attemptsConnectionBle,
    getAttemptsConnectionWifi: (state) => state.attemptsConnectionWifi,
    getEnrollmentTimer: (state) => state.timer,
    getPollingApplianceInfo: (state) => state.pollingApplianceInfo,
    // Stays true while an appliance is awaited in the cloud, even on the error page after a
    // 'CLOUD_ERROR'.
    isHandedOver: (state) => !!state.pollingApplianceInfo,
    getSubmittedEnrollment: (state) => state.submittedEnrollment,
    getIsCompleted: (state) => state.isCompleted,
    getEnrollSynch: (state) => state.enrollSynch,
    error: (state) => state.error,

    getEppState: (state) => state.eppState,
    getTimerEPPvalue: (state) => state.timerEPP,
    getTimeOutEPPDownload: (state) => state.timeOutEPPDownload,

    getEnrollmentLoader: (state) => state.enrollmentLoading,
    getCheckEnrollmentLoader: (state) => state.checkEnrollmentLoading,
    getSendReportEnrollmentLoader: (state) => state.sendReportLoading,
    getSendReportEnrollmentSent: (state) => state.reportSent,
  },
});

export const enrollmentActions = enrollmentSlice.actions;
/**
 * These take the whole app state, not the slice's own part.
 */
export const enrollmentSelectors = enrollmentSlice.selectors;
