import type { Subsystem } from '@/app/core/Subsystem';

const subject = { activeAppliance: true } as const;

export const wineHistory: Subsystem = {
  name: 'wine-history',
  screens: {
    WineHistoryList: {
      load: async () => (await import('./WineHistoryListScreen')).WineHistoryList,
      header: async () => (await import('../wineHeaders')).wineHistory,
      subject,
    },
    WineHistoryFilters: { load: async () => (await import('./WineHistoryFiltersScreen')).WineHistoryFilters, subject },
  },
};
