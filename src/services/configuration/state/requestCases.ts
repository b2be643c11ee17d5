import type { PayloadAction } from '@reduxjs/toolkit';
import { request } from '@/app/core/defineSlice';
import type { TroubleshootingQuery } from '../../model/records/supportRecords';
import type { Configuration, DiscoverItem, SmartGridOptions } from '../model/Configuration';
import type { ApplicationProcess } from '../model/configEnums';
import type {
  AllergicProfileRequest,
  ApplicationProcessRequest,
  ElectronicDevice,
  GoodnightRequest,
  MockRequest,
  ProviderRequest,
  ScheduleCommandRequest,
  SmartCheckupRequest,
  SmartGridRequest,
  UserInfoPatch,
} from '../model/requests';

/** The actions that ask the cloud for a part of the configuration, or have a choice saved there. */
export const requestCases = {
  configLoaded: request(),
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
  /** Brings back the list of the last fetch, as it was stored. */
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
  retrieveSmartSolar: request(),
  setScheduleCommand: request<ScheduleCommandRequest>(),
  /** Saves them after a while, in which the appliance can catch up with the command before. */
  setSmartGridOptions: request<SmartGridOptions>(),
  sendSmartGridOptions: request<SmartGridOptions>(),
  /** Unlinks the smart-solar provider. */
  setSmartSolar: request(),
  storeLinkedEnergyProvider: request<ProviderRequest>(),

  incrementBadWeatherCycles: request<boolean>(),
  retrieveTDCrossSell: request(),
  retrieveTDPurchaseProposalLiferay: request<{ brand: string }>(),
  sendTDPurchaseProposalFeedback: request(),

  retrieveApplicationProcess: request<ApplicationProcess>(),
  retrieveElectronicDeviceConfig: request<{ deviceId?: string }>(),
  setAllergicProfile(state: Configuration, _: PayloadAction<AllergicProfileRequest>) {
    state.allergicProfileUnsaved = false;
  },
  setApplicationProcess: request<ApplicationProcessRequest>(),
  setGoodnightOptions: request<GoodnightRequest>(),
  updateElectronicDeviceConfig: request<ElectronicDevice>(),
  updateInstallerAuthorizationRemoteMonitoring: request<object>(),
  /** What the cloud knows of the person's choices: read once in a session. */
  retrieveUserInfo: request(),
  updateUserInfo: request<UserInfoPatch>(),
};
