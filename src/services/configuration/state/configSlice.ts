/*
 * Keeps the configuration in one state and offers the actions and selectors through which features
 * change and read it. Simple setters come from storeCases and the actions that ask for a request
 * from requestCases; the reducers written here merge, filter or file a value by MAC address. A
 * request action is answered elsewhere, as initTranslations is by an epic that then dispatches a
 * setter, so a selector shows the result only after that second action.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { defineSlice } from '@/app/core/defineSlice';
import { ToggleFeature } from '../model/configEnums';
import type { Configuration, GoodnightOption, InfinityLoader, SmartGridOptions } from '../model/Configuration';
import { persistedFields } from './persistedFields';
import { requestCases } from './requestCases';
import { storeCases } from './storeCases';

/**
 * These fields have to exist from the start. The setters in storeCases write into members of
 * loading, smartTariffOptions, autoDoseConfiguration and tdCrossSell, and
 * getDiagnosticFromWhatsappConfig searches whatsappConfig without checking for undefined. Fields
 * not listed here are undefined until something is stored.
 */
const initialState: Configuration = {
  loading: {},
  smartTariffOptions: {},
  discover: [],
  whatsappConfig: [],
  matrixUpdate: [],
  autoDoseConfiguration: {},
  tdCrossSell: {},
};

/** The remote configuration. Nearly every feature reads it. */
export const configSlice = defineSlice({
  name: 'configuration',
  initialState,
  persist: persistedFields,
  reducers: {
    ...storeCases,
    ...requestCases,

    /** Blocks the screen with a spinner while something is saved. */
    setInfinityLoader(state, { payload }: PayloadAction<InfinityLoader | undefined>) {
      // Hiding drops the title and any other field, so the next reader finds no leftovers: { show:
      // false, title: 'x' } is stored as { show: false }. No payload at all hides it too.
      state.loading.infinityLoader = payload?.show ? payload : { show: false };
    },
    /** Merges the new fields into the stored ones. */
    setRemoteMonitoring(state, { payload }: PayloadAction<{ payload?: unknown }>) {
      // The fields sit one level deeper, in the payload's own payload; if that is undefined,
      // nothing changes. The merge is shallow: { a: 1, b: 1 } followed by { b: 2 } gives { a: 1,
      // b: 2 }, but a nested object is replaced whole.
      state.remoteMonitoring = { ...state.remoteMonitoring, ...(payload.payload as object | undefined) };
    },
    // Replaces all options of this appliance, those of others stay. A reminder set earlier is lost
    // unless the new data contains it.
    storeGoodnightOptions(state, { payload }: PayloadAction<{ macAddress: string; data: GoodnightOption }>) {
      state.goodNightOption = { ...state.goodNightOption, [payload.macAddress]: payload.data };
    },
    storeGoodnightBackgroundAlertReminder(
      state,
      { payload }: PayloadAction<{ macAddress: string; reminder: boolean }>,
    ) {
      const known = state.goodNightOption?.[payload.macAddress];
      // An appliance without stored options is skipped, so that no entry arises that consists of a
      // reminder alone.
      if (known) known.backgroundAlertReminder = payload.reminder;
    },
    // Kept apart from the options, so storing a new plan for the appliance doesn't reset the
    // answer.
    setSmartGridRefused(state, { payload }: PayloadAction<{ macAddress: string; isRefused: boolean }>) {
      state.smartGridRefused = { ...state.smartGridRefused, [payload.macAddress]: payload.isRefused };
    },
    setSmartGridRead(state, { payload }: PayloadAction<{ macAddress: string; isRead: boolean }>) {
      state.smartGridRead = { ...state.smartGridRead, [payload.macAddress]: payload.isRead };
    },
    storeSmartGridOptions(state, { payload }: PayloadAction<SmartGridOptions | undefined>) {
      // Without an address the options would be filed under an empty or undefined key, where no
      // appliance finds them.
      if (!payload?.macAddress) return;
      const { days, frequency } = payload.scheduledCommand ?? {};
      // The command's days and frequency come last and override those of the payload, also when
      // they are undefined. Days [1] with a command for [2] are stored as [2]; days [1] without a
      // command are stored as undefined.
      state.smartGridOptions = { ...state.smartGridOptions, [payload.macAddress]: { ...payload, days, frequency } };
    },
  },
  selectors: {
    // A loading flag is missing until it's first set, so the selectors of flags fall back to
    // false.
    getTranslationsAreLoading: (state) => state.loading.translations ?? false,
    getInfinityLoader: (state) => state.loading.infinityLoader,
    getAllergicProfileLoader: (state) => state.loading.allergicProfile ?? false,
    getTroubleshootingLoader: (state) => state.loading.retrieveTroubleshooting ?? false,
    getOutdoorUnitConfigurationLoader: (state) => state.loading.unitConfiguration ?? false,
    getSmartSolarLoader: (state) => state.loading.smartSolarLoading ?? false,
    // Without a fallback, so undefined tells that no status has been set, which differs from a
    // negative one.
    getLinkingStatus: (state) => state.loading.linkingStatus,
    getUnlinkingResponseStatus: (state) => state.loading.unlinkingResponseStatus,
    getDiscoverListLoaded: (state) => state.discoverListLoaded,
    getNavigationProgressStepper: (state) => state.navigationProgressStepper,
    getSmartTariffOptions: (state) => state.smartTariffOptions,

    // Selectors without a fallback return undefined until the value is stored. Callers have to
    // expect that.
    getAssets: (state) => state.assets,
    getAppUrls: (state) => state.appUrls,
    /** The address of the page with frequent questions. */
    getFaqUrl: (state) => state.appUrls?.find(({ id, key }) => (id || key)?.toLowerCase() === 'faq')?.value,
    getApplianceConfigurations: (state) => state.configurations,
    getMinVersionApp: (state) => state.minVersionApp,
    getIsUserUpdateForced: (state) => state.forceUserAppUpdate,
    // Written by storeAppOperation, whose name differs from the field.
    getServiceCompromisedFlag: (state) => state.serviceCompromised,
    getDemoExclusionLanguage: (state) => state.demoExclusionLanguage,
    getAccessibilityBoxInfoConfig: (state) => state.accessibilityBoxInfoConfig,
    /** The languages, in capitals, in which a family of articles exists. */
    getAvailableArticlesLanguages: (state, family: string) => state.availableArticlesLanguages?.[family],
    // The same as getAvailableArticlesLanguages with the family 'CAMPAIGNS'.
    getCampaignAvailableLanguages: (state) => state.availableArticlesLanguages?.CAMPAIGNS,

    getDiscoverItems: (state) => state.discover,
    getDiscoverCategories: (state) => state.discoverCategories,
    getDiscoverSelectedCountry: (state) => state.discoverSelectedCountry,
    getNewDiscovery: (state) => state.newDiscovery ?? false,

    getFeedbackSupportedLanguages: (state) => state.feedbackSupportedLanguages,
    getActiveFeedbackSupportedLanguages: (state) => state.activeFeedbackSupportedLanguages,
    getPgLastCycleSentWMWD: (state) => state.pgLastCycleSentWMWD,
    getPgLastCycleSentDW: (state) => state.pgLastCycleSentDW,
    getUserDnd: (state) => state.userDnd,

    getSupport: (state) => state.support,
    getSupportByEmail: (state) => state.supportByEmail,
    getWarrantyConfiguration: (state) => state.warrantyConfig,
    getWarrantyDataEnrollmentRequest: (state) => state.warrantyDataEnrollmentRequest,
    getWhatsAppConfig: (state) => state.whatsappConfig,
    /** With 0 the diagnosis isn't sent; with any other value it's part of the message. */
    getDiagnosticFromWhatsappConfig: (state) =>
      Number(state.whatsappConfig.find(({ id, key }) => (id || key) === 'diagnostic')?.value ?? 1),
    getIsReportEnrollmentEnabled: (state) => state.isReportEnrollmentEnabled,
    getMissingGestureSupport: (state) => state.missingGestureSupport,
    getTroubleShooting: (state) => state.troubleshooting,
    getConfigMaintenance: (state) => state.maintenance,
    getSmartCheckup: (state) => state.smartCheckup,
    getRemoteMonitoring: (state) => state.remoteMonitoring,
    getRemoteMonitoringConfig: (state) => state.remoteMonitoringConfig,

    getMultiAccountHowTo: (state) => state.multiAccountHowTo,
    getMultiAccountEnabledForThisCountry: (state) => state.multiAccountEnabledForThisCountry,

    /** By MAC address. */
    getGoodnightOption: (state) => state.goodNightOption,
    getAutodoseConfiguration: (state) => state.autoDoseConfiguration,
    getAllergicProfile: (state) => state.allergicProfile,
    // Requesting the profile already clears this: retrieveAllergicProfile sets it to false before
    // any answer is there.
    getAllergicProfileUnread: (state) => state.allergicProfileUnread ?? false,
    // The field is named by food, the selector and its setter storeDefrostByTimeMW by time; they
    // all mean the same value.
    getDefrostByTimeMW: (state) => state.defrostByFoodMW,
    getSnapAndDryConfiguration: (state) => state.SnapAndDryConfig,
    getTimelapseRetentionDays: (state) => state.timelapseRetentionDays,
    getOutdoorUnitConfigurations: (state) => state.unitConfigurations,
    getInventoryBarcodeScanning: (state) => state.inventoryBarcodeScanning,
    getSmartInventoryBarcodeScanning: (state) => state.smartInventoryBarcodeScanning,
    getEcoStartDelayAppliances: (state) => state.ecoStartDelayAppliances,
    getTDCrossSell: (state) => state.tdCrossSell,

    /** By MAC address. */
    getAllSmartGridOptions: (state) => state.smartGridOptions,
    /** The appliance's plan for starting when energy is cheap; undefined while it's off. */
    getSmartGridPlan(state, macAddress: string) {
      // Options that are switched off remain stored, and getAllSmartGridOptions still returns
      // them.
      const options = state.smartGridOptions?.[macAddress];
      return options?.toggleFeature === ToggleFeature.ENABLE ? options : undefined;
    },
    // False also for an appliance about which nothing has been stored.
    isSmartGridRead: (state, macAddress: string) => state.smartGridRead?.[macAddress] ?? false,
    isSmartGridRefused: (state, macAddress: string) => state.smartGridRefused?.[macAddress] ?? false,
    getSmartSolar: (state) => state.smartSolar,
    getSelectedEnergyProvider: (state) => state.selectedEnergyProvider,
    getSelectedEnergyProviderLoginLink: (state) => state.selectedEnergyProviderLoginLink,
  },
});
