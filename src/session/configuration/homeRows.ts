/*
 * Turns the configuration data of the home into Redux actions. Each row pairs a module name with a
 * `store` function that takes the module's data and returns what to dispatch, or a falsy value
 * where there is nothing to store. Rows with `otherwise` can also give an action without any data.
 * Rows dispatch nothing themselves, and those that depend on the person's country read it from the
 * state passed in as second argument. Lists of entries are searched through `valueOf`, so the
 * order of entries matters only when two match the same name.
 */
import { Platform } from 'react-native';
import { ApplianceType } from '@/appliances/model/ApplianceType';
import type { HomeRows } from '@/appliances/modules/modulePoints';
import type { PendingAction } from '@/services/model/utilsRecords';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AvailableArticleLanguagesKey } from '@/services/configuration/model/configEnums';
import type { ApplianceConfiguration, ConfigEntry } from '@/services/configuration/model/Configuration';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions: config } = configSlice;

type Entries = readonly (ConfigEntry & { type?: string })[];

/**
 * Matches either `id` or `key`, and the first match wins. A missing entry gives undefined, which
 * the callers' comparisons with 'true' turn into false.
 */
const valueOf = (entries: Entries, name: string) => entries.find(({ id, key }) => id === name || key === name)?.value;

/**
 * Every family of the enum gets a property, also without an entry: 'en|de' becomes ['en', 'de'], a
 * missing one undefined. With the default empty list, all families are therefore present and
 * undefined.
 */
const mapAvailableArticleLanguagesConfig = (entries: Entries = []) =>
  Object.fromEntries(
    Object.entries(AvailableArticleLanguagesKey).map(([family, key]) => [family, valueOf(entries, key)?.split('|')]),
  );

export const homeRows = {
  accessibilityBox: {
    module: 'accessibilityBoxInfo',
    store(entries: Entries) {
      const url = valueOf(entries, 'accessibility-box-info-url');
      const enabled = valueOf(entries, 'accessibility-box-info-enabled') === 'true';
      // Without a URL the result is false instead of an action, even if the box is enabled.
      return typeof url === 'string' && config.storeAccessibilityBoxInfoConfig({ enabled, url });
    },
  },
  activeFeedback: { module: 'activeFeedback', store: config.storeActiveFeedbackSupportedLanguages },
  analyticsConfig: {
    module: 'enabledAnalytics',
    store(entries: Entries) {
      const entry = entries.find(({ type, key }) => type === 'enabledAnalytics' && key === 'android');
      // 'a|b' is stored as ['a', 'b']. Without a matching entry an empty list is stored, not
      // nothing.
      return config.storeAnalyticsConfiguration(entry?.value?.split('|') ?? []);
    },
  },
  applianceConfig: {
    module: 'applianceConfiguration',
    // Filters by the record's keys, so a configuration for an appliance type that the enum doesn't
    // have never gets into the state.
    store: (byType: Record<string, ApplianceConfiguration>) =>
      config.storeConfigurations(Object.fromEntries(Object.entries(byType).filter(([type]) => type in ApplianceType))),
  },
  appOperation: {
    module: 'appOperation',
    // `Object.values` reads a list and a record alike, so both shapes are accepted. No matching
    // entry counts as false.
    store: (entries: Entries | Record<string, ConfigEntry & { type?: string }>) =>
      config.storeAppOperation(Object.values(entries).find(({ type }) => type === 'appOperation')?.value === 'true'),
  },
  appUpdate: {
    module: 'appUpdate',
    // Only the first element counts. An empty list, or one without `appUpdate` there, gives false
    // and stores nothing.
    store: ([first]: { appUpdate?: unknown }[]) => !!first?.appUpdate && config.storeAppUpdateOption(first.appUpdate),
  },
  availableArticleLanguages: {
    module: 'availableArticleLanguages',
    store: (entries: Entries) => config.storeAvailableArticlesLanguages(mapAvailableArticleLanguagesConfig(entries)),
    otherwise: () => config.storeAvailableArticlesLanguages(mapAvailableArticleLanguagesConfig()),
  },
  draw: {
    module: 'draw',
    // Numeric text becomes a number and other text stays as it is: '0.4' gives 0.4, '40%' stays
    // '40%'.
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
      // One answer gives two actions, so whoever handles the result of `store` must accept a list
      // as well as a single action.
      return [config.storeForceUserUpdate(first.value === 'true'), config.storeAppMinVersion(minVersion)];
    },
  },
  pendingActions: {
    module: 'pendingActions',
    store: (pending: PendingAction[]) => utilsSlice.actions.setUserActions(pending),
  },
  rmp: {
    module: 'rmp',
    store(entries: Entries, { state }) {
      const country = (utilsSlice.selectors.getJWTCountry(state) || 'en').toLowerCase();
      const privacyPolicyVersion = valueOf(entries, 'current-privacy-policy-version');
      // The version found first is part of the key of the second lookup: version '3' and country
      // 'DE' look for 'privacy-policy-v3-de-url'. The key is in lower case, hence `toLowerCase`
      // above. If either entry is missing, nothing is stored.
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
      // The check for an empty country is needed because every string includes '': without it,
      // shopping would be on for a person whose country is unknown. Both sides are in upper case,
      // so 'it' is found in 'IT,FR'.
      return config.storeShoppingECommerceConfig(country !== '' && countries.includes(country));
    },
    otherwise: () => config.storeShoppingECommerceConfig(false),
  },
  /** Nothing is stored; the row is only there so that a failure is reported. */
  userLinkedProviders: { module: 'userLinkedProviders', store: () => undefined },
} satisfies HomeRows;
