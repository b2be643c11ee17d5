/*
 * Provides one default value for each module of the home screen. The `Record` type makes the
 * compiler reject a missing or misspelt module, but the values are `unknown`, so their shapes
 * aren't checked here. The object is built once on import and shared by its users, so copy a
 * module before changing it.
 */
import { rootConfig } from '@/app/core/rootConfig';
import { AvailableArticleLanguagesKey } from '../configuration/model/configEnums';
import type { HomeModule } from '../model/modules';
import { demoWidgets } from './demoWidgets';

/**
 * One string with the languages separated by '|'. Every article key gets this same list.
 */
const LANGUAGES = 'EN|DE|IT|FR|ES|PL';
/**
 * Used by two modules that have to match: 'en' gives the value 'true' in `activeFeedback` and
 * 'survey-en' in `feedback`.
 */
const surveys = ['en', 'de'];

/** The default modules of the home screen's response. */
export const homeModules: Record<HomeModule, unknown> = {
  accessibilityBoxInfo: [
    { key: 'accessibility-box-info-enabled', value: 'true' },
    { key: 'accessibility-box-info-url', value: 'https://kuv.example/accessibility' },
  ],
  activeFeedback: surveys.map((key) => ({ key, value: 'true' })),
  activeOTACampaigns: {},
  appFeatures: ['pets', 'wallet', 'inventory', 'shopping'].map((key) => ({ key, value: 'true' })),
  appOperation: [{ type: 'appOperation', value: 'false' }],
  appUpdate: [{ appUpdate: 'none' }],
  applianceConfiguration: {},
  applianceHistory: {},
  availableArticleLanguages: Object.values(AvailableArticleLanguagesKey).map((key) => ({ key, value: LANGUAGES })),
  draw: ['0.18', '0.55', '0.92'].map((value) => ({ value })),
  enabledAnalytics: [{ type: 'enabledAnalytics', key: 'android', value: '' }],
  feedback: surveys.map((key) => ({ key, value: `survey-${key}` })),
  forceUpdateVersion: [
    { value: 'false', androidMinVersion: rootConfig.appVersion, iosMinVersion: rootConfig.appVersion },
  ],
  gamification: { providers: [] },
  newFeatures: [],
  pendingActions: [],
  petTasks: [],
  petTasksHistory: [],
  pets: [],
  pinnedAppliances: [],
  popupServiceCommunication: [],
  rmp: [
    { key: 'current-privacy-policy-version', value: '1' },
    ...['de', 'en', 'gb', 'it'].map((country) => ({
      key: `privacy-policy-v1-${country}-url`,
      value: `https://kuv.example/${country}/remote-monitoring`,
    })),
  ],
  sharing: { id: 'family', groupExperience: true, invitation: true },
  shopping: [{ id: 'enabled-countries', value: 'AT|DE|FR|GB|IT' }],
  userLinkedProviders: [],
  widget: demoWidgets,
  wineBottlesCount: { counts: {} },
};
