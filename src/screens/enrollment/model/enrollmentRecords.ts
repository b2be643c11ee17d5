import type { RouteName, RouteParams } from '@/app/core/Routes';
import type { ModelAttributes } from '@/appliances/model/ModelAttributes';

/** The home network's credentials. Keep them in memory only: never persist, log or report them. */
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

/** The data collected about the appliance being added. */
export interface EnrollmentApplianceData {
  model?: string;
  brand?: string;
  serialNumber?: string;
  /** "wifi", "wifi|ble", or another value for no connectivity. */
  connectivity?: string;
  applianceTypeName?: string;
  attributes?: ModelAttributes;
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

/** The next screen with its parameters. */
export interface NextStep {
  screen: RouteName;
  params?: RouteParams;
}

export interface GpsCheck {
  grantedRoute: RouteName;
  /** Null to stay on the current page. */
  deniedRoute: RouteName | null;
  paramNavigation?: RouteParams;
  replaceGrantedRoute?: boolean;
}

export interface WakeUpRequest {
  easy_enrollment: boolean;
  standard_enrollment: boolean;
  isChangeWifiFlow: boolean;
}
