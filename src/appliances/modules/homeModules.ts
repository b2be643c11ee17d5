/*
 * Turns the answer to the home's request into Redux actions, by a table with one row per module.
 * `readHomeModules` goes through the rows in order, unpacks each payload and hands it to the row's
 * `store`; a null payload or a thrown error leads to `otherwise` instead, where the row has one.
 * `toList` evens out what either returns, and the caller has to dispatch the flat list. Two rows
 * also set analytics properties at once, while the answer is being read.
 */
import type { Action } from '@reduxjs/toolkit';
import { Platform } from 'react-native';
import type { AppState } from '@/app/core/AppState';
import { logger } from '@/app/core/logger';
import { setUserProperty, updateMpWidgetsUserProperties } from '@/app/frame/analytics/userProperties';
import { storeServiceCommunications } from '@/notifications/state/notificationsActions';
import { getPetDataFromApiResult } from '@/screens/appliance-dashboard/dashboards/pets/model/getPetDataFromApiResult';
import type { Pet } from '@/screens/appliance-dashboard/dashboards/pets/model/Pet';
import type { PetTask } from '@/screens/appliance-dashboard/dashboards/pets/model/PetTask';
import { storeBottlesCountAction } from '@/screens/appliance-dashboard/dashboards/wine/state/wineActions';
import { storeGamificationAppConfig, storeNewFeaturesBanners } from '@/screens/content/state/contentActions';
import { isOtaUpdateInProgress, openCampaignOf, type OtaCampaign } from '@/screens/enrollment/model/OtaCampaign';
import { otaSlice } from '@/screens/enrollment/state/otaSlice';
import type { HubWidget } from '@/screens/home/model/HubWidget';
import { sortWidgets } from '@/screens/home/model/widgetCatalogue';
import { getWidgetStatus } from '@/screens/home/model/widgetStatus';
import * as hubs from '@/screens/home/state/hubsActions';
import { widgetsSlice } from '@/screens/home/state/widgetsSlice';
import { AvailableArticleLanguagesKey } from '@/services/configuration/model/configEnums';
import type { ApplianceConfiguration, ConfigEntry } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';
import type { HomeModule, Modules } from '@/services/model/modules';
import type { PendingAction } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { ApplianceType } from '../model/ApplianceType';
import { appliancesSlice } from '../state/appliancesSlice';
import { lastCommandsOf } from './model/lastCommandsOf';
import { getModuleData, type OnModuleError } from './model/moduleData';

const { actions: config } = configSlice;
const { actions: ota, selectors: otaState } = otaSlice;

interface Context {
  state: AppState;
  isDemoMode: boolean;
}

/**
 * Undefined and false are allowed so that a row can write `condition && action`; `toList` removes
 * them.
 */
type Follows = Action | readonly (Action | undefined | false)[] | undefined | false;

export interface HomeRow {
  module: HomeModule;
  /** What follows from the module's payload. */
  store: (payload: never, context: Context) => Follows;
  /** What holds when the module is missing or has failed. Without it, all stays as it was. */
  otherwise?: () => Action;
}

type Entries = readonly (ConfigEntry & { type?: string })[];

/**
 * A name may stand in an entry's `id` or in its `key`. The first match wins, and undefined means
 * that there's none.
 */
const valueOf = (entries: Entries, name: string) => entries.find(({ id, key }) => id === name || key === name)?.value;

/**
 * Splits each family's languages, "it|en" into `['it', 'en']`. A family without an entry is
 * undefined, and without entries all of them are.
 */
const languagesOf = (entries: Entries = []) =>
  Object.fromEntries(
    Object.entries(AvailableArticleLanguagesKey).map(([family, key]) => [family, valueOf(entries, key)?.split('|')]),
  );

/** Says that an update is through when the one that was under way is no longer among the campaigns. */
function campaignsOf(macAddress: string, campaigns: readonly OtaCampaign[], state: AppState) {
  // What the state knew before this answer, which is compared with the new campaigns below.
  const known = otaState.getAllActiveOtaCampaigns(state)[macAddress];
  // Taken from the first campaign, whether it's open or not.
  const version = campaigns[0]?.targetfwversion;
  const open = openCampaignOf(campaigns);
  // All three must hold: no campaign is open now, the known one was in progress, and the toast
  // isn't already set.
  const isThrough = !open && isOtaUpdateInProgress(known) && !otaState.getOtaUpdateCompletedToast(state);
  // If the known update was in progress and the list is now empty, there is no version to store,
  // but the toast is set and the known campaign removed. If nothing is open and nothing was known,
  // no campaign action follows.
  return [
    version ? ota.storeLastFWVersion({ id: macAddress, version }) : undefined,
    isThrough && ota.setUpdateCompletedToast(true),
    open ? ota.setActiveOtaCampaign(open) : known && ota.removeActiveOtaCampaign(macAddress),
  ];
}

/** The home's modules: what each is called in the answer, what is stored of it, and what without it. */
export const homeModules = {
  accessibilityBox: {
    module: 'accessibilityBoxInfo',
    store(entries: Entries) {
      const url = valueOf(entries, 'accessibility-box-info-url');
      const enabled = valueOf(entries, 'accessibility-box-info-enabled') === 'true';
      // Without a URL the result is false and the stored configuration stays, even if the box is
      // said to be enabled.
      return typeof url === 'string' && config.storeAccessibilityBoxInfoConfig({ enabled, url });
    },
  },
  activeFeedback: { module: 'activeFeedback', store: config.storeActiveFeedbackSupportedLanguages },
  activeOTACampaigns: {
    module: 'activeOTACampaigns',
    // Only appliances named in the answer are looked at. A known campaign is removed when its
    // appliance comes with no open campaign, not when the appliance is absent.
    store: (campaigns: Record<string, OtaCampaign[]>, { state }) =>
      Object.entries(campaigns).flatMap(([macAddress, own]) => campaignsOf(macAddress, own, state)),
  },
  analyticsConfig: {
    module: 'enabledAnalytics',
    store(entries: Entries) {
      const entry = entries.find(({ type, key }) => type === 'enabledAnalytics' && key === 'android');
      // "a|b" becomes `['a', 'b']`; without an entry for the platform, an empty list is stored.
      return config.storeAnalyticsConfiguration(entry?.value?.split('|') ?? []);
    },
  },
  applianceConfig: {
    module: 'applianceConfiguration',
    // Types that `ApplianceType` doesn't have are dropped before storing.
    store: (byType: Record<string, ApplianceConfiguration>) =>
      config.storeConfigurations(Object.fromEntries(Object.entries(byType).filter(([type]) => type in ApplianceType))),
  },
  appOperation: {
    module: 'appOperation',
    // `Object.values` reads a list and a record alike. If there's no such entry, false is stored.
    store: (entries: Entries | Record<string, ConfigEntry & { type?: string }>) =>
      config.storeAppOperation(Object.values(entries).find(({ type }) => type === 'appOperation')?.value === 'true'),
  },
  appUpdate: {
    module: 'appUpdate',
    store: ([first]: { appUpdate?: unknown }[]) => !!first?.appUpdate && config.storeAppUpdateOption(first.appUpdate),
  },
  availableArticleLanguages: {
    module: 'availableArticleLanguages',
    store: (entries: Entries) => config.storeAvailableArticlesLanguages(languagesOf(entries)),
    // Without the module, every family is handed over as undefined instead of keeping the earlier
    // languages.
    otherwise: () => config.storeAvailableArticlesLanguages(languagesOf()),
  },
  draw: {
    module: 'draw',
    // Numeric texts become numbers, others stay as they are: "300" is stored as 300, "50%" as
    // "50%".
    store: (entries: { value: string }[]) =>
      config.storeDiscoverDrawerSnapPoints(
        entries.map(({ value }) => (Number.isNaN(Number(value)) ? value : Number(value))),
      ),
  },
  feedback: { module: 'feedback', store: config.storeFeedbackSupportedLanguages },
  getFeedbackEnabled: {
    module: 'appFeatures',
    store: config.storeAppFeatures,
    otherwise: () => config.storeAppFeatures([]),
  },
  forceUpdateVersion: {
    module: 'forceUpdateVersion',
    store([first]: { value: string; androidMinVersion: string; iosMinVersion: string }[]) {
      if (!first) return undefined;
      const minVersion = Platform.OS === 'ios' ? first.iosMinVersion : first.androidMinVersion;
      return [config.storeForceUserUpdate(first.value === 'true'), config.storeAppMinVersion(minVersion)];
    },
  },
  gamification: { module: 'gamification', store: storeGamificationAppConfig },
  history: {
    module: 'applianceHistory',
    store(byMac: Record<string, { history?: Record<string, unknown>[] }>) {
      // The pair is wrapped in a second list because `flatMap` removes one level. Appliances
      // without commands add nothing.
      const commands = Object.entries(byMac).flatMap(([macAddress, { history }]) => {
        const own = Array.isArray(history) ? lastCommandsOf(history) : [];
        return own.length > 0 ? [[macAddress, own] as const] : [];
      });
      // With no commands at all there is no action, rather than one with an empty record.
      return commands.length > 0 && appliancesSlice.actions.storeAllLastCommands(Object.fromEntries(commands));
    },
  },
  newFeaturesBanners: { module: 'newFeatures', store: storeNewFeaturesBanners },
  pendingActions: {
    module: 'pendingActions',
    store: (pending: PendingAction[]) => utilsSlice.actions.setUserActions(pending),
  },
  pets: {
    module: 'pets',
    store(pets: Pet[]) {
      // Set before the check below, so that zero pets are counted too.
      setUserProperty('PET_NUMBER_ADDED', pets.length);
      // An empty list stores nothing and leaves the pets in the state as they were. With pets, the
      // selected image is cleared as well.
      return pets.length > 0 && [hubs.storePetData(getPetDataFromApiResult(pets)), hubs.setSelectedPetImage(undefined)];
    },
  },
  petTaskHistory: { module: 'petTasksHistory', store: (tasks: PetTask[]) => hubs.storePetTasksHistory(tasks) },
  petTasks: { module: 'petTasks', store: (tasks: PetTask[]) => hubs.storeUpcomingPetTasks(tasks) },
  pinnedAppliances: { module: 'pinnedAppliances', store: (pinned: unknown[]) => hubs.storePinnedAppliances(pinned) },
  popupServiceComunication: {
    module: 'popupServiceCommunication',
    store: (communications: unknown[]) => storeServiceCommunications(communications),
  },
  rmp: {
    module: 'rmp',
    store(entries: Entries, { state }) {
      const country = (utilsSlice.selectors.getJWTCountry(state) || 'en').toLowerCase();
      const privacyPolicyVersion = valueOf(entries, 'current-privacy-policy-version');
      // The key is put together from the version and the country: version "3" and country "it"
      // look up `privacy-policy-v3-it-url`. Without a version there's no lookup, and nothing is
      // stored.
      const privacyPolicyUrl =
        privacyPolicyVersion && valueOf(entries, `privacy-policy-v${privacyPolicyVersion}-${country}-url`);
      return !!privacyPolicyUrl && config.storeRemoteMonitoringConfig({ privacyPolicyVersion, privacyPolicyUrl });
    },
  },
  sharing: {
    module: 'sharing',
    store: config.storeMultiAccountEnabledThisAccount,
    otherwise: () => config.storeMultiAccountEnabledThisAccount(null),
  },
  shopping: {
    module: 'shopping',
    store(entries: Entries, { state }) {
      const country = utilsSlice.selectors.getJWTCountry(state).toUpperCase();
      const countries = valueOf(entries, 'enabled-countries')?.toUpperCase() ?? '';
      // The check for an empty country is needed because every text includes the empty one, so the
      // shop would count as enabled for an unknown country.
      return config.storeShoppingECommerceConfig(country !== '' && countries.includes(country));
    },
    otherwise: () => config.storeShoppingECommerceConfig(false),
  },
  /** Only looked at, so that its failure is told. */
  userLinkedProviders: { module: 'userLinkedProviders', store: () => undefined },
  widget: {
    module: 'widget',
    store(widgets: HubWidget[], { isDemoMode }) {
      // The status is worked out here and added to each widget; in demo mode all of them count as
      // new.
      const own = widgets.map((widget) => ({
        ...widget,
        currentStatus: isDemoMode ? ('WIDGET_NEW' as const) : getWidgetStatus(widget),
      }));
      // Needs the list with its statuses, but not the order, which is only made for the state.
      updateMpWidgetsUserProperties(own);
      return widgetsSlice.actions.saveWidgets(sortWidgets(own));
    },
  },
  wineBottlesCount: {
    module: 'wineBottlesCount',
    store: ({ counts }: { counts?: unknown }) => storeBottlesCountAction(counts),
  },
} satisfies Record<string, HomeRow>;

const toList = (follows: Follows): readonly Action[] => {
  if (!follows) return [];
  // An action has a `type` and an array doesn't, which tells the two apart.
  return 'type' in follows ? [follows] : follows.filter((action) => action !== undefined && action !== false);
};

/** What is to be stored of the home's answer. A module that is missing or damaged keeps no other from being stored. */
export function readHomeModules(
  modules: Modules<HomeModule>['modules'],
  context: Context,
  onModuleError: OnModuleError = (name, message) => logger.log(`[initHomepage] ${name}`, message),
): Action[] {
  return Object.values<HomeRow>(homeModules).flatMap(({ module, store, otherwise }) => {
    try {
      const payload = getModuleData(module, modules[module], onModuleError);
      // Only a null payload calls `otherwise` here. A `store` that returns undefined or false has
      // decided to change nothing, and no fallback follows.
      return toList(payload === null ? otherwise?.() : store(payload as never, context));
    } catch (error) {
      logger.warn(`[initHomepage] ${module} is not readable`, error);
      // A `store` that threw has returned none of its actions, so the fallback stands alone for
      // this module, and the loop goes on with the next.
      return toList(otherwise?.());
    }
  });
}
