/*
 * Describes the air quality subsystem: its logic, the actions tied to it and its screens. Each
 * `load` and `header` wraps a dynamic import, so a module is fetched when its function is called
 * and not when this description is read.
 */
import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { configSlice } from '@/services/configuration/state/configSlice';

export const airQuality: Subsystem = {
  name: 'airQuality',
  subject: { activeAppliance: true },
  logic: {
    slices: [],
    on: [configSlice.actions.retrieveAllergicProfile, configSlice.actions.setAllergicProfile],
    // The two action creators above come from a static import, so they can be named before this
    // module has been loaded.
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.AQIParameters]: {
      load: async () => (await import('./outdoor/OutdoorAirQualityScreen')).OutdoorAirQuality,
      // The header comes from the air purifier's folder, and is imported separately from the
      // screen.
      header: async () => (await import('../air-purifier/airPurifierRouteHeaders')).airPurifierRouteHeaders.airQuality,
    },
    [Screen.AllergicProfile]: {
      load: async () => (await import('./allergy/AllergicProfileIntroScreen')).AllergicProfileIntro,
    },
    AllergicChoicePage: { load: async () => (await import('./allergy/AllergicChoiceScreen')).AllergicChoicePage },
    AllergicLevelPage: {
      load: async () => (await import('./allergy/AllergicLevelScreen')).AllergicLevelPage,
      subject: { params: { allergyIds: 'object' } },
    },
    AllergicOptions: {
      load: async () => (await import('./allergy/AllergicProfileOptionsScreen')).AllergicProfileOptions,
    },
    AllergicSuccess: {
      load: async () => (await import('./allergy/AllergicSuccessScreen')).AllergicSuccess,
      subject: { params: { completion: 'number' } },
    },
  },
};
