/*
 * Declares the statistics screens and the statistics tab for the app. Each component is imported
 * inside a function, so its module is only loaded when that function is called.
 */
import type { Subsystem } from '@/app/core/Subsystem';
import { statisticsTab } from '../list/model/statisticsTab';

/**
 * The keys of `screens` are the route names declared in `model/routes.ts`, so both must be changed
 * together.
 */
export const wineStatistics: Subsystem = {
  name: 'wineStatistics',
  subject: { activeAppliance: true },
  screens: {
    VWCCellarValueScreen: {
      load: async () => (await import('./value/CellarValueScreen')).VWCCellarValueScreen,
      header: async () => (await import('../wineHeaders')).cellarValue,
    },
    VWCGrapesStatsScreen: { load: async () => (await import('./grapes/GrapesStatsScreen')).VWCGrapesStatsScreen },
    VWCCountriesMapScreen: { load: async () => (await import('./map/CountriesMapScreen')).VWCCountriesMapScreen },
    WineStatsCaption: {
      load: async () => (await import('./captions/WineStatsCaptionScreen')).WineStatsCaption,
      subject: { activeAppliance: 'kept' },
    },
  },
  brings: [statisticsTab.with({ load: async () => (await import('./StatisticsTab')).StatisticsTab })],
};
