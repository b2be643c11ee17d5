import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import type {
  ApplicationProcessRecord,
  Configuration,
  GoodnightOption,
  InfinityLoader,
  SmartGridOptions,
} from '../model/Configuration';
import { persistedFields } from './persistedFields';
import { requestCases } from './requestCases';
import { storeCases } from './storeCases';

const initialState: Configuration = {
  loading: {},
  smartTariffOptions: {},
  discover: [],
  whatsappConfig: [],
  matrixUpdate: [],
  applicationProcess: [],
  autoDoseConfiguration: {},
  tdCrossSell: {},
};

/** What the cloud tells the app about how to behave. Nearly every feature reads it. */
export const configSlice = defineSlice({
  name: 'configuration',
  initialState,
  persist: persistedFields,
  reducers: {
    ...storeCases,
    ...requestCases,

    /** Covers the screen while something is saved. */
    setInfinityLoader(state, { payload }: PayloadAction<InfinityLoader | undefined>) {
      state.loading.infinityLoader = payload?.show ? payload : { show: false };
    },
    clearInitialLoaders(state) {
      state.loading.translations = false;
      state.loading.getConfig = false;
    },
    storeApplicationProcess(state, { payload }: PayloadAction<ApplicationProcessRecord>) {
      const processes = [...state.applicationProcess];
      const place = processes.findIndex(({ id }) => id === payload.id);
      processes[place < 0 ? processes.length : place] = payload;
      state.applicationProcess = processes;
    },
    /** Takes the process off the list at once; an epic has the cloud forget it too. */
    deleteApplicationProcess(state, { payload }: PayloadAction<string>) {
      state.applicationProcess = state.applicationProcess.filter(({ id }) => id !== payload);
    },
    /** The fields that come replace the known ones; the others stay. */
    setRemoteMonitoring(state, { payload }: PayloadAction<{ payload?: unknown }>) {
      state.remoteMonitoring = { ...state.remoteMonitoring, ...(payload.payload as object | undefined) };
    },
    storeGoodnightOptions(state, { payload }: PayloadAction<{ macAddress: string; data: GoodnightOption }>) {
      state.goodNightOption = { ...state.goodNightOption, [payload.macAddress]: payload.data };
    },
    storeGoodnightBackgroundAlertReminder(
      state,
      { payload }: PayloadAction<{ macAddress: string; reminder: boolean }>,
    ) {
      const known = state.goodNightOption?.[payload.macAddress];
      if (known) known.backgroundAlertReminder = payload.reminder;
    },
    /** Without an outcome the last one is forgotten. */
    setSmartGridOutcome(state, { payload }: PayloadAction<{ macAddress: string; outcome?: 'saved' | 'failed' }>) {
      state.smartGridOutcomes = { ...state.smartGridOutcomes, [payload.macAddress]: payload.outcome };
    },
    storeSmartGridOptions(state, { payload }: PayloadAction<SmartGridOptions | undefined>) {
      if (!payload?.macAddress) return;
      const { days, frequency } = payload.scheduledCommand ?? {};
      state.smartGridOptions = { ...state.smartGridOptions, [payload.macAddress]: { ...payload, days, frequency } };
    },
  },
  selectors: {
    getTranslationsAreLoading: (state) => state.loading.translations ?? false,
    getConfigIsLoading: (state) => state.loading.getConfig ?? false,
    getInfinityLoader: (state) => state.loading.infinityLoader,
    getAllergicProfileLoader: (state) => state.loading.allergicProfile ?? false,
    getSupportLoader: (state) => state.loading.support ?? false,
    getTroubleshootingLoader: (state) => state.loading.retrieveTroubleshooting ?? false,
    getOutdoorUnitConfigurationLoader: (state) => state.loading.unitConfiguration ?? false,
    getSmartSolarLoader: (state) => state.loading.smartSolarLoading ?? false,
    getLinkingStatus: (state) => state.loading.linkingStatus,
    getUnlinkingResponseStatus: (state) => state.loading.unlinkingResponseStatus,
    getDiscoverListLoaded: (state) => state.discoverListLoaded,
    getGenericError: (state) => state.error,
    getNavigationProgressStepper: (state) => state.navigationProgressStepper,
    getSmartTariffOptions: (state) => state.smartTariffOptions,

    getAssets: (state) => state.assets,
    getAppFeatures: (state) => state.appFeatures,
    getAnalyticsConfiguration: (state) => state.analyticsConfiguration,
    getAppUrls: (state) => state.appUrls,
    /** The address of the page with frequent questions. */
    getFaqUrl: (state) => state.appUrls?.find(({ id, key }) => (id || key)?.toLowerCase() === 'faq')?.value,
    getApplianceConfigurations: (state) => state.configurations,
    getMinVersionApp: (state) => state.minVersionApp,
    getIsUserUpdateForced: (state) => state.forceUserAppUpdate,
    getAppUpdateOption: (state) => state.appUpdate,
    getLatestAppVersion: (state) => state.latestAppVersion,
    getServiceCompromisedFlag: (state) => state.serviceCompromised,
    getDemoExclusionLanguage: (state) => state.demoExclusionLanguage,
    getAccessibilityBoxInfoConfig: (state) => state.accessibilityBoxInfoConfig,
    /** The languages, in capitals, in which a family of articles exists. */
    getAvailableArticlesLanguages: (state, family: string) => state.availableArticlesLanguages?.[family],
    getCampaignAvailableLanguages: (state) => state.availableArticlesLanguages?.CAMPAIGNS,

    getDiscoverItems: (state) => state.discover,
    getDiscoverCategories: (state) => state.discoverCategories,
    getDiscoverSelectedCountry: (state) => state.discoverSelectedCountry,
    getDiscoverDrawerSnapPoints: (state) => state.discoverDrawerSnapPoints,
    getDiscoverDrawerSnapIndex: (state) => state.discoverDrawerSnapIndex,
    getNewDiscovery: (state) => state.newDiscovery ?? false,

    getFeedbackSupportedLanguages: (state) => state.feedbackSupportedLanguages,
    getActiveFeedbackSupportedLanguages: (state) => state.activeFeedbackSupportedLanguages,
    getGetfeedbackCampaigns: (state) => state.getfeedbackCampaigns,
    getPgLastCycleSentWMWD: (state) => state.pgLastCycleSentWMWD,
    getPgLastCycleSentDW: (state) => state.pgLastCycleSentDW,
    getUserDnd: (state) => state.userDnd,

    getSupport: (state) => state.support,
    getSupportByEmail: (state) => state.supportByEmail,
    getWarrantyConfiguration: (state) => state.warrantyConfig,
    getWarrantyDataEnrollmentRequest: (state) => state.warrantyDataEnrollmentRequest,
    getWhatsAppConfig: (state) => state.whatsappConfig,
    /** 0: the diagnosis stays on the phone. Anything else: it travels in the message. */
    getDiagnosticFromWhatsappConfig: (state) =>
      Number(state.whatsappConfig.find(({ id, key }) => (id || key) === 'diagnostic')?.value ?? 1),
    getIsReportEnrollmentEnabled: (state) => state.isReportEnrollmentEnabled,
    getQuickPair: (state) => state.quickPair,
    getMissingGestureSupport: (state) => state.missingGestureSupport,
    getTroubleShooting: (state) => state.troubleshooting,
    getConfigMaintenance: (state) => state.maintenance,
    getSmartCheckup: (state) => state.smartCheckup,
    getRemoteMonitoring: (state) => state.remoteMonitoring,
    getRemoteMonitoringConfig: (state) => state.remoteMonitoringConfig,

    getMultiAccountHowTo: (state) => state.multiAccountHowTo,
    getMultiAccountEnabledForThisCountry: (state) => state.multiAccountEnabledForThisCountry,
    getShoppingECommerce: (state) => state.shoppingECommerce ?? false,

    /** By MAC address. */
    getGoodnightOption: (state) => state.goodNightOption,
    getAutodoseConfiguration: (state) => state.autoDoseConfiguration,
    getAllergicProfile: (state) => state.allergicProfile,
    getAllergicProfileUnread: (state) => state.allergicProfileUnread ?? false,
    getAllergicProfileUnsaved: (state) => state.allergicProfileUnsaved ?? false,
    getDefrostByTimeMW: (state) => state.defrostByFoodMW,
    getSnapAndDryConfiguration: (state) => state.SnapAndDryConfig,
    getTimelapseRetentionDays: (state) => state.timelapseRetentionDays,
    getOutdoorUnitConfigurations: (state) => state.unitConfigurations,
    getMatrixUpdate: (state) => state.matrixUpdate,
    getInventoryBarcodeScanning: (state) => state.inventoryBarcodeScanning,
    getSmartInventoryBarcodeScanning: (state) => state.smartInventoryBarcodeScanning,
    getEcoStartDelayAppliances: (state) => state.ecoStartDelayAppliances,
    getApplicationProcesses: (state) => state.applicationProcess,
    getTDCrossSell: (state) => state.tdCrossSell,

    /** By MAC address. */
    getAllSmartGridOptions: (state) => state.smartGridOptions,
    getSmartGridOutcome: (state, macAddress: string) => state.smartGridOutcomes?.[macAddress],
    getSmartSolar: (state) => state.smartSolar,
    getSelectedEnergyProvider: (state) => state.selectedEnergyProvider,
    getSelectedEnergyProviderLoginLink: (state) => state.selectedEnergyProviderLoginLink,
    getLinkedEnergyProviderUserContracts: (state) => state.linkedEnergyProviderUserContracts,
  },
});
