import { request } from '@/app/core/defineSlice';
import type { RouteName } from '@/app/core/Routes';
import type { GpsCheck, NextStep, WakeUpRequest } from '../model/enrollmentRecords';

/** The actions that change nothing themselves. Their epics lie in `epics`. */
export const enrollmentRequests = {
  checkCameraPermissionAndNavigate: request<RouteName | undefined>(),
  enrollGpsCheck: request<GpsCheck>(),

  /** Looks the appliance up in the cloud. `next` follows when it's known there. */
  checkApplianceEnrollmentPatch3: request<{ serialNumber?: string; macAddress?: string; next?: NextStep }>(),
  /** After the pairing gesture: on by Bluetooth, or by the appliance's own network. */
  disambiguationFlowAfterCheck: request(),
  handleApplianceWakeUpSlides: request<WakeUpRequest>(),
  startChangeWifi: request(),
  startBleFwConnection: request<{ deviceId: string; applianceTypeName: string }>(),

  getCurrentWifiSsid: request(),
  stopGettingCurrentWifiSsid: request(),
  getCurrentWifiNameNative: request(),
  getWifiNetworksList: request(),
  searchWifiNetworks: request<{ bleConnected: boolean }>(),
  searchWifiNetworksFromStdFlow: request(),
  stopSearchWifiNetworks: request(),

  /** The appliance has the credentials: the cloud is told, and asked until the appliance has arrived. */
  registerAppliance: request<{ macAddress?: string }>(),
  /** An inverter reports through a data logger, which has a number of its own. */
  submitEnrollmentNoConnectivity: request<{ deviceId?: string }>(),
  /** Minutes. */
  startEnrollmentTimer: request<number>(),
  timeoutEnrollmentTimer: request(),
  stopPollingAppliance: request(),
  /** The page of an attempt has been left before its end. */
  stopConnecting: request(),
  /** After a failure: from the step that is worth repeating, with everything that has been entered. */
  retryEnrollment: request(),
  abortEnrollment: request(),
  synchAppliance: request<{ macAddress: string }>(),
  sendReportEnrollment: request<object>(),
};
