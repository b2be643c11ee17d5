import type { AllergicProfile } from '../../model/records/air';
import type { CycleSurvey, GoodnightOption } from './Configuration';
import type { ElectronicDeviceDeviceType, RemoteMonitoringStatus } from './configEnums';

export interface ProviderRequest {
  providerName: string;
}

/** Whose smart-grid options, and with which energy provider. */
export interface SmartGridRequest {
  macAddress: string;
  provider?: string;
}

export interface ScheduleCommandRequest extends SmartGridRequest {
  applianceType?: string;
  /** The command as the smart-grid service keeps it. */
  payload: unknown;
}

export interface SmartCheckupRequest {
  /** By default that of the open appliance. */
  applianceType?: string;
  series?: string;
  seriesVersion?: string;
  filteredByCategory?: boolean;
}

export interface AllergicProfileRequest {
  allergicProfile: AllergicProfile;
  /** Per cent of the profile that is filled in. */
  completion: number;
  isFromOption?: boolean;
  activeApplianceId?: string | null;
}

export interface GoodnightRequest {
  macAddress: string;
  goodnightOptions: GoodnightOption;
}

export interface ElectronicDevice {
  deviceId: string;
  deviceType: ElectronicDeviceDeviceType;
}

/** Whether an installer may monitor the appliances. */
export interface InstallerAuthorization {
  /** Of the installer's card. */
  id?: string;
  status: RemoteMonitoringStatus;
}

export interface UserInfoPatch {
  userDnd?: boolean;
  pgCycleSurvey?: readonly CycleSurvey[];
  [field: string]: unknown;
}

export interface MockRequest {
  /** The address of the demo data. */
  jsonPath: string;
  version: string | number;
}
