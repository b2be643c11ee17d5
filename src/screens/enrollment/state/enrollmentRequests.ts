import { request } from '@/app/core/defineSlice';
import type { GpsCheck, NextStep, WakeUpRequest } from '../model/enrollmentRecords';

/** Actions without a reducer. Their epics are in `epics`. */
export const enrollmentRequests = {
  enrollGpsCheck: request<GpsCheck>(),

  /** Looks the appliance up in the cloud, and opens `next` if it's found. */
  checkApplianceEnrollmentPatch3: request<{ serialNumber?: string; macAddress?: string; next?: NextStep }>(),
  /** After the pairing gesture: continues by Bluetooth or through the appliance's access point. */
  disambiguationFlowAfterCheck: request(),
  handleApplianceWakeUpSlides: request<WakeUpRequest>(),
  startChangeWifi: request(),
  startBleFwConnection: request<{ deviceId: string; applianceTypeName: string }>(),

  getCurrentWifiSsid: request(),
  getCurrentWifiNameNative: request(),
  getWifiNetworksList: request(),
  searchWifiNetworks: request<{ bleConnected: boolean }>(),
  searchWifiNetworksFromStdFlow: request(),
  stopSearchWifiNetworks: request(),

  /** Dispatched when the appliance has the credentials: registers it, and polls until the cloud confirms it. */
  registerAppliance: request<{ macAddress?: string }>(),
  /** An inverter reports through a data logger, which has a number of its own. */
  submitEnrollmentNoConnectivity: request<{ deviceId?: string }>(),
  /** Minutes. */
  startEnrollmentTimer: request<number>(),
  timeoutEnrollmentTimer: request(),
  stopPollingAppliance: request(),
  /** The page was closed during an attempt. */
  stopConnecting: request(),
  /** After an error: returns to the step that has to be repeated, and keeps the entered data. */
  retryEnrollment: request(),
  abortEnrollment: request(),
  synchAppliance: request<{ macAddress: string }>(),
  sendReportEnrollment: request<object>(),
};
