import type { RouteName, RouteParams } from '@/app/core/Routes';

/** The home network. It's held in memory only: never stored, logged or reported. */
export interface WifiCredentials {
  wifiName: string;
  pwd: string;
}

/** A network as the phone sees it. */
export interface PhoneNetwork {
  SSID: string;
  level?: number;
}

export interface Countdown {
  minutes: number;
  seconds: number;
}

/** What is known of the appliance that is being added. */
export interface EnrollmentApplianceData {
  model?: string;
  brand?: string;
  serialNumber?: string;
  /** "wifi", "wifi|ble", or what stands for none. */
  connectivity?: string;
  applianceTypeName?: string;
  attributes?: Record<string, string>;
  applianceDate?: string;
  series?: string;
  seriesVersion?: string;
  installationType?: string;
  /** "touch" for a screen on which a network can be entered. */
  display?: string;
  macAddress?: string;
  fwLabel?: string;
  deviceIdentifier?: string;
}

/** A step to go on with. */
export interface NextStep {
  screen: RouteName;
  params?: RouteParams;
}

export interface GpsCheck {
  grantedRoute: RouteName;
  /** Null for staying where one is. */
  deniedRoute: RouteName | null;
  paramNavigation?: RouteParams;
  replaceGrantedRoute?: boolean;
}

export interface WakeUpRequest {
  easy_enrollment: boolean;
  standard_enrollment: boolean;
  isChangeWifiFlow: boolean;
}
