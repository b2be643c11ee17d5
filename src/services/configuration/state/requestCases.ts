import { request } from '@/app/core/defineSlice';
import type { TroubleshootingQuery } from '../../model/records/supportRecords';
import type { Configuration, DiscoverItem, SmartGridOptions } from '../model/Configuration';
import type {
  AllergicProfileRequest,
  ElectronicDevice,
  GoodnightRequest,
  InstallerAuthorization,
  MockRequest,
  ProviderRequest,
  ScheduleCommandRequest,
  SmartCheckupRequest,
  SmartGridRequest,
  UserInfoPatch,
} from '../model/requests';

/** Actions that trigger a request to the cloud: to load a part of the configuration, or to save a choice. */
export const requestCases = {
  initTranslations: request(),

  retrieveAllHowToMultiAccount: request(),
  retrieveAllergicProfile(state: Configuration) {
    state.allergicProfileUnread = false;
  },
  retrieveAppUrls: request(),
  retrieveAssetsList: request<Record<string, string | undefined> | undefined>(),
  retrieveAutodoseConfig: request(),
  retrieveConfigMaintenance: request(),
  retrieveConfigTroubleshooting: request<TroubleshootingQuery>(),
  retrieveDefrostByFoodMW: request(),
  retrieveDemoExclusionLanguage: request(),
  /** Of one category, or of all. */
  retrieveDiscoverList: request<string | undefined>(),
  /** Restores the stored list of the last response. */
  restoreDiscoverList: request<readonly DiscoverItem[]>(),
  retrieveFeedbackSupportedLanguages: request(),
  retrieveGetfeedbackCampaigns: request(),
  retrieveInventoryBarcodeScanningConfig: request(),
  retrieveMatrixUpdate: request(),
  retrieveMissingGestureSupportConfig: request(),
  retrieveMock: request<MockRequest>(),
  retrieveMultiaccountEnabledThisCountry: request(),
  retrieveQuickPairConfig: request(),
  retrieveReportEnrollmentConfig: request(),
  retrieveSmartCheckup: request<SmartCheckupRequest | undefined>(),
  retrieveSmartInventoryBarcodeScanningConfig: request(),
  retrieveSnapAndDryConfig: request(),
  retrieveSupport: request(),
  retrieveSupportByEmailConfig: request(),
  retrieveTimelapseRetentionDays: request(),
  retrieveUnitConfiguration: request(),
  retrieveWarrantyConfig: request(),
  retrieveWhatsAppConfig: request(),
  warrantyDataEnrollmentRequest: request(),

  retrieveEnergyProviderLoginLink: request<ProviderRequest>(),
  retrieveEnergyTariff: request(),
  retrieveLinkedEnergyProviderUserContracts: request<ProviderRequest>(),
  retrieveSmartGridOptions: request<SmartGridRequest>(),
  /** The same for an appliance that nobody is looking at: an open page doesn't wait for it. */
  checkSmartGridOptions: request<SmartGridRequest>(),
  retrieveSmartSolar: request(),
  /** Sends only the command of a new plan. Once it's accepted, the plan's options have to follow. */
  setScheduleCommand: request<ScheduleCommandRequest>(),
  /** Saved after a delay, so that the appliance can process the previous command first. */
  setSmartGridOptions: request<SmartGridOptions>(),
  sendSmartGridOptions: request<SmartGridOptions>(),
  /** Unlinks the smart-solar provider. */
  setSmartSolar: request(),
  storeLinkedEnergyProvider: request<ProviderRequest>(),

  incrementBadWeatherCycles: request<boolean>(),
  retrieveTDCrossSell: request(),
  retrieveTDPurchaseProposalLiferay: request<{ brand: string }>(),
  sendTDPurchaseProposalFeedback: request(),

  retrieveElectronicDeviceConfig: request<{ deviceId?: string }>(),
  setAllergicProfile: request<AllergicProfileRequest>(),
  setGoodnightOptions: request<GoodnightRequest>(),
  updateElectronicDeviceConfig: request<ElectronicDevice>(),
  updateInstallerAuthorizationRemoteMonitoring: request<InstallerAuthorization>(),
  /** The person's choices that are stored in the cloud, loaded once per session. */
  retrieveUserInfo: request(),
  updateUserInfo: request<UserInfoPatch>(),
};
