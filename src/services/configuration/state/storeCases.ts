/*
 * Builds the reducers that do nothing but store their payload, so that a new value needs one line
 * instead of a function. A reducer made by `to` replaces a whole field, one made by `into` a
 * single member of a nested record. configSlice spreads the table into its reducers, where each
 * key becomes the name of an action; renaming a key therefore changes the action that callers
 * dispatch. The payload's type follows from the field in Configuration, so a wrong field name or
 * value fails when types are checked. Anything that has to merge, check or file by appliance
 * belongs in configSlice itself.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { settersOf } from '@/app/core/defineSlice';
import type { Configuration } from '../model/Configuration';

/**
 * Optional fields have undefined in their type, and this takes it out: an action has to bring a
 * value, and can't empty a field by leaving the payload away. Null still passes where the field
 * allows it, as for the purchase link of tdCrossSell, which can be set to null.
 */
type Given<Value> = PayloadAction<Exclude<Value, undefined>>;

/** Stores the payload in this field. */
const to = settersOf<Configuration>();

/**
 * The records whose members can be set one by one. Each of them needs an object in the slice's
 * initial state, since the setter writes into it without creating it. A record added here without
 * one would make its first action throw.
 */
type Group = 'loading' | 'smartTariffOptions' | 'autoDoseConfiguration' | 'tdCrossSell';

/** Stores the payload in this member of a record; the other members are kept. */
const into =
  <Name extends Group, Member extends keyof Configuration[Name]>(group: Name, member: Member) =>
  (state: Configuration, { payload }: Given<Configuration[Name][Member]>) => {
    // Changes the draft in place, so neighbours survive: with allCycles at 3, setting purchaseLink
    // to 'shop' leaves the 3. The braces matter, because without them the arrow function would
    // return the payload, and a reducer may either change its draft or return a new state, not
    // both.
    state[group][member] = payload;
  };

/** Actions that only store one value. */
export const storeCases = {
  setTranslationsLoading: into('loading', 'translations'),
  setRetrieveConfigLoading: into('loading', 'getConfig'),
  setAllergicProfileLoader: into('loading', 'allergicProfile'),
  setRetrieveSupportLoading: into('loading', 'support'),
  setTroubleshootingLoading: into('loading', 'retrieveTroubleshooting'),
  /** An alias with another spelling, which some callers use. */
  setTroubleShootingLoading: into('loading', 'retrieveTroubleshooting'),
  setUnitConfigurationLoader: into('loading', 'unitConfiguration'),
  setSmartSolarLoader: into('loading', 'smartSolarLoading'),
  setLinkingStatus: into('loading', 'linkingStatus'),
  setUnlinkingResponseStatus: into('loading', 'unlinkingResponseStatus'),
  setEnergyTariffLoading: into('smartTariffOptions', 'loading'),
  setDiscoverListLoader: to('discoverListLoaded'),
  setNavigationProgressStepper: to('navigationProgressStepper'),

  storeAssetsList: to('assets'),
  storeAppFeatures: to('appFeatures'),
  storeAnalyticsConfiguration: to('analyticsConfiguration'),
  storeAppUrls: to('appUrls'),
  storeConfigurations: to('configurations'),
  storeAppMinVersion: to('minVersionApp'),
  storeForceUserUpdate: to('forceUserAppUpdate'),
  storeAppUpdateOption: to('appUpdate'),
  storeAppOperation: to('serviceCompromised'),
  storeDemoExclusionLanguage: to('demoExclusionLanguage'),
  storeAccessibilityBoxInfoConfig: to('accessibilityBoxInfoConfig'),
  storeAvailableArticlesLanguages: to('availableArticlesLanguages'),

  storeDiscoverList: to('discover'),
  storeDiscoverCategories: to('discoverCategories'),
  storeDiscoverSelectedCountry: to('discoverSelectedCountry'),
  storeDiscoverDrawerSnapPoints: to('discoverDrawerSnapPoints'),
  storeNewDiscovery: to('newDiscovery'),

  storeFeedbackSupportedLanguages: to('feedbackSupportedLanguages'),
  storeActiveFeedbackSupportedLanguages: to('activeFeedbackSupportedLanguages'),
  storeGetfeedbackCampaigns: to('getfeedbackCampaigns'),
  storePgLastCycleSurveyWMWD: to('pgLastCycleSentWMWD'),
  storePgLastCycleSurveyDW: to('pgLastCycleSentDW'),
  storeUserDoNotDisturb: to('userDnd'),

  storeSupport: to('support'),
  storeSupportByEmailConfig: to('supportByEmail'),
  storeWarrantyConfig: to('warrantyConfig'),
  storeWarrantyDataEnrollmentRequestConfig: to('warrantyDataEnrollmentRequest'),
  storeWhatsappConfig: to('whatsappConfig'),
  storeReportEnrollmentConfig: to('isReportEnrollmentEnabled'),
  storeQuickPairConfig: to('quickPair'),
  storeMissingGestureSupport: to('missingGestureSupport'),
  storeConfigTroubleshooting: to('troubleshooting'),
  storeConfigMaintenance: to('maintenance'),
  storeSmartCheckup: to('smartCheckup'),
  storeRemoteMonitoringConfig: to('remoteMonitoringConfig'),

  storeHowToMultiAccount: to('multiAccountHowTo'),
  storeMultiAccountEnabledThisAccount: to('multiAccountEnabledForThisCountry'),
  storeShoppingECommerceConfig: to('shoppingECommerce'),

  storeAutodoseDetergentConfig: into('autoDoseConfiguration', 'detergent'),
  storeAutodoseSoftenerConfig: into('autoDoseConfiguration', 'softener'),
  storeAllergicProfile: to('allergicProfile'),
  setAllergicProfileUnread: to('allergicProfileUnread'),
  storeDefrostByTimeMW: to('defrostByFoodMW'),
  storeSnapAndDryConfig: to('SnapAndDryConfig'),
  storeTimelapseRetentionDaysConfig: to('timelapseRetentionDays'),
  storeUnitConfiguration: to('unitConfigurations'),
  storeMatrixUpdate: to('matrixUpdate'),
  storeInventoryBarcodeScanningConfig: to('inventoryBarcodeScanning'),
  storeSmartInventoryBarcodeScanningConfig: to('smartInventoryBarcodeScanning'),
  setEcoStartDelayAppliances: to('ecoStartDelayAppliances'),
  setTDAllCycles: into('tdCrossSell', 'allCycles'),
  setTDBadWeatherCycles: into('tdCrossSell', 'badWeatherCycles'),
  setTDPurchaseLink: into('tdCrossSell', 'purchaseLink'),

  storeEnergyTariff: into('smartTariffOptions', 'energyTariff'),
  storeSmartSolar: to('smartSolar'),
  storeSelectedEnergyProvider: to('selectedEnergyProvider'),
  storeEnergyProviderLoginLink: to('selectedEnergyProviderLoginLink'),
  storeLinkedEnergyProviderUserContracts: to('linkedEnergyProviderUserContracts'),
};
