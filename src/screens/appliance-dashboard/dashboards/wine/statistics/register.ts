import type { Subsystem } from '@/app/core/Subsystem';
import { statisticsTab } from '../list/model/statisticsTab';

const subject = { activeAppliance: true } as const;

export const wineStatistics: Subsystem = {
  name: 'wineStatistics',
  screens: {
    VWCCellarValueScreen: {
      load: async () => (await import('./value/CellarValueScreen')).VWCCellarValueScreen,
      header: async () => (await import('../wineHeaders')).cellarValue,
      subject,
    },
    VWCGrapesStatsScreen: {
      load: async () => (await import('./grapes/GrapesStatsScreen')).VWCGrapesStatsScreen,
      subject,
    },
    VWCCountriesMapScreen: {
      load: async () => (await import('./map/CountriesMapScreen')).VWCCountriesMapScreen,
      subject,
    },
    WineStatsCaption: {
      load: async () => (await import('./captions/WineStatsCaptionScreen')).WineStatsCaption,
    },
  },
  brings: [statisticsTab.with({ load: async () => (await import('./StatisticsTab')).StatisticsTab })],
};
