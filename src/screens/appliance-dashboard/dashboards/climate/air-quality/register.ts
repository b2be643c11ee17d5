import { Screen } from '@/app/core/Screen';
import type { Subsystem } from '@/app/core/Subsystem';
import { configSlice } from '@/services/configuration/state/configSlice';

const subject = { activeAppliance: true } as const;

export const airQuality: Subsystem = {
  name: 'airQuality',
  logic: {
    slices: [],
    on: [configSlice.actions.retrieveAllergicProfile, configSlice.actions.setAllergicProfile],
    load: async () => (await import('./logic')).logic,
  },
  screens: {
    [Screen.AQIParameters]: {
      load: async () => (await import('./outdoor/OutdoorAirQualityScreen')).OutdoorAirQuality,
      header: async () => (await import('../air-purifier/airPurifierRouteHeaders')).airPurifierRouteHeaders.airQuality,
      subject,
    },
    [Screen.AllergicProfile]: {
      load: async () => (await import('./allergy/AllergicProfileIntroScreen')).AllergicProfileIntro,
      subject,
    },
    AllergicChoicePage: {
      load: async () => (await import('./allergy/AllergicChoiceScreen')).AllergicChoicePage,
      subject,
    },
    AllergicLevelPage: {
      load: async () => (await import('./allergy/AllergicLevelScreen')).AllergicLevelPage,
      subject: { ...subject, params: { allergyIds: 'object' } },
    },
    AllergicOptions: {
      load: async () => (await import('./allergy/AllergicProfileOptionsScreen')).AllergicProfileOptions,
      subject,
    },
    AllergicSuccess: {
      load: async () => (await import('./allergy/AllergicSuccessScreen')).AllergicSuccess,
      subject: { ...subject, params: { completion: 'number' } },
    },
  },
};
