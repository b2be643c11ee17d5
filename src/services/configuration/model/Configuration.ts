import type { DefrostTable } from '../../model/records/guidedCooking';
import type { AllergicProfile } from '../../model/records/air';
import type { FaultCatalogue } from '../../model/records/FaultCatalogue';
import type { ProviderType, ToggleFeature } from './configEnums';

type ByMac<Value> = Record<string, Value | undefined>;

/** One setting in the cloud's format: its name is in `id` or `key`, and its value is always a string. */
export interface ConfigEntry {
  id?: string;
  key?: string;
  value?: string;
}

/** The catalogue of pictures and animations: nested areas, whose leaves are URLs. */
export interface Assets {
  readonly assetPath?: string;
  readonly [area: string]: Assets | string | undefined;
}

export interface InfinityLoader {
  show: boolean;
  /** The title is already translated. */
  title?: string;
}

export interface ApplianceConfiguration {
  /** The features of the type, by name. The meaning of `true` depends on the feature. */
  sections?: Record<string, boolean | undefined>;
  [field: string]: unknown;
}

export interface DiscoverItem {
  id: string | number;
  link?: string;
  /** Degrees; with a radius in metres the item applies to that place only. */
  latitude?: number;
  longitude?: number;
  radius?: number;
  [field: string]: unknown;
}

export interface CycleSurvey {
  /** ISO 8601. */
  timestamp?: string;
  applianceType?: 'WM/WD' | 'DW';
  /** 0 until the person has answered. */
  surveyStatus?: number;
  programName?: string;
}

export interface SupportAddress {
  mail?: string;
  renderMail?: boolean;
}

/** By support case. */
export type SupportByEmail = { SUPPORT_APPLIANCE_OFFLINE?: boolean } & {
  [supportCase: string]: SupportAddress | boolean | undefined;
};

/** `SK` contains, among others, the country and the provider. */
export interface WarrantyEntry {
  SK: string;
  [field: string]: unknown;
}

export interface GoodnightOption {
  enabled?: boolean;
  /** Times of day as "HH:mm". */
  timeRange?: { eveningTime: string; morningTime: string };
  /** Only stored in the app. */
  backgroundAlertReminder?: boolean;
  isIgnoredByUser?: boolean;
  userChoseInTheMorning?: boolean;
  whatUserChose?: string;
  whenUserChose?: string;
  [field: string]: unknown;
}

export interface ScheduledCommand {
  scheduledProgram?: string;
  days?: readonly number[];
  frequency?: string;
  /** ISO 8601. A single run starts between the two. */
  dateISOstart?: string;
  dateISOend?: string;
  setupStart?: {
    parameters?: Record<string, unknown>;
    ancillaryParameters?: Record<string, unknown>;
    applianceOptions?: unknown;
  };
  setupEnd?: { parameters?: Record<string, unknown>; applianceOptions?: unknown };
  /** UTC minus local time, in minutes. A heat-pump water heater's plans have the zone's name, in both fields. */
  timezoneOffset?: number | string;
  timezone?: string;
  [field: string]: unknown;
}

/** How an appliance starts by itself when energy is cheap or home-made. */
export interface SmartGridOptions {
  macAddress: string;
  provider?: string;
  toggleFeature?: ToggleFeature;
  applianceType?: string;
  /** "HH:mm"; "00:00" to "23:59" is all day. */
  startAfter?: string;
  startBefore?: string;
  timeFrame?: { start: string; end: string };
  timeSmartGrid?: { allDay?: boolean; timeFrame?: { start: string; end: string } };
  programName?: string;
  scheduledCommand?: ScheduledCommand;
  days?: readonly number[];
  frequency?: string;
  [field: string]: unknown;
}

export interface SmartSolar {
  /** Above 0 when the person has linked a provider. */
  count: number;
  providers: readonly { name: ProviderType | (string & {}); [field: string]: unknown }[];
}

/** The price of energy in one hour of the day. */
export interface TariffHour {
  hour: number;
  PUN: string;
  cluster: number;
  color: string;
  colorLabel: string;
}

export interface ApplicationProcessRecord {
  id: string;
  [field: string]: unknown;
}

/** Per series, the names of the dose levels in their order. */
export type DoseLevels = Record<string, readonly string[]>;

/** The remote configuration of the app. A field without a value hasn't been loaded yet. */
export interface Configuration {
  loading: {
    infinityLoader?: InfinityLoader;
    translations?: boolean;
    getConfig?: boolean;
    allergicProfile?: boolean;
    support?: boolean;
    retrieveTroubleshooting?: boolean;
    unitConfiguration?: boolean;
    smartSolarLoading?: boolean;
    linkingStatus?: 'waiting' | 'linked' | 'noContract' | 'error' | null;
    unlinkingResponseStatus?: 'success' | 'error' | null;
  };
  discoverListLoaded?: boolean;
  navigationProgressStepper?: {
    variant: 'continuous' | 'discrete';
    steps?: number;
    currentStep?: number;
    currentProgress?: number;
  } | null;
  smartTariffOptions: { loading?: boolean; energyTariff?: readonly TariffHour[] };

  assets?: Assets;
  appFeatures?: readonly ConfigEntry[];
  analyticsConfiguration?: readonly string[];
  appUrls?: readonly ConfigEntry[];
  configurations?: Record<string, ApplianceConfiguration | undefined>;
  minVersionApp?: string;
  forceUserAppUpdate?: boolean;
  appUpdate?: unknown;
  serviceCompromised?: boolean;
  demoExclusionLanguage?: readonly { key: string; value: string }[];
  accessibilityBoxInfoConfig?: { enabled: boolean; url: string };
  availableArticlesLanguages?: Record<string, readonly string[] | undefined>;

  discover: readonly DiscoverItem[];
  discoverCategories?: readonly unknown[];
  discoverSelectedCountry?: string;
  discoverDrawerSnapPoints?: readonly (number | string)[];
  newDiscovery?: boolean;

  feedbackSupportedLanguages?: readonly ConfigEntry[];
  activeFeedbackSupportedLanguages?: readonly ConfigEntry[];
  getfeedbackCampaigns?: unknown;
  pgLastCycleSentWMWD?: CycleSurvey;
  pgLastCycleSentDW?: CycleSurvey;
  userDnd?: boolean;

  support?: unknown;
  supportByEmail?: SupportByEmail;
  warrantyConfig?: Record<string, readonly WarrantyEntry[] | undefined>;
  warrantyDataEnrollmentRequest?: { applianceType: string; country: string };
  whatsappConfig: readonly ConfigEntry[];
  isReportEnrollmentEnabled?: unknown;
  quickPair?: { android: boolean; ios: boolean };
  missingGestureSupport?: string;
  troubleshooting?: unknown;
  maintenance?: unknown;
  smartCheckup?: FaultCatalogue;
  remoteMonitoring?: Record<string, unknown>;
  remoteMonitoringConfig?: { privacyPolicyVersion: string; privacyPolicyUrl: string };

  multiAccountHowTo?: readonly unknown[];
  multiAccountEnabledForThisCountry?: { id?: string; groupExperience?: boolean; invitation?: boolean } | null;
  shoppingECommerce?: boolean;

  goodNightOption?: ByMac<GoodnightOption>;
  autoDoseConfiguration: { detergent?: DoseLevels; softener?: DoseLevels };
  allergicProfile?: AllergicProfile;
  /** The profile couldn't be loaded or saved the last time. */
  allergicProfileUnread?: boolean;
  defrostByFoodMW?: DefrostTable;
  SnapAndDryConfig?: unknown;
  timelapseRetentionDays?: string;
  unitConfigurations?: readonly unknown[];
  matrixUpdate: readonly ConfigEntry[];
  inventoryBarcodeScanning?: boolean;
  smartInventoryBarcodeScanning?: boolean;
  ecoStartDelayAppliances?: { firstConfiguration?: boolean; slotsSuggested?: unknown; [field: string]: unknown };
  tdCrossSell: { allCycles?: number; badWeatherCycles?: number; purchaseLink?: string | null };

  smartGridOptions?: ByMac<SmartGridOptions>;
  /** Whether the last request for an appliance's options has been answered. */
  smartGridRead?: ByMac<boolean>;
  /** A change to an appliance's options has failed after its page was left, and none has succeeded since. */
  smartGridRefused?: ByMac<boolean>;
  smartSolar?: SmartSolar;
  selectedEnergyProvider?: unknown;
  selectedEnergyProviderLoginLink?: string;
  linkedEnergyProviderUserContracts?: readonly unknown[];
}
