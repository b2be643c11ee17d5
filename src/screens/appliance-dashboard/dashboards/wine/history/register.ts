/*
 * Describes the history's list and its filters to the app. Their code is imported only once a load
 * or header function runs.
 */
import type { Subsystem } from '@/app/core/Subsystem';

export const wineHistory: Subsystem = {
  name: 'wine-history',
  subject: { activeAppliance: true },
  screens: {
    WineHistoryList: {
      load: async () => (await import('./WineHistoryListScreen')).WineHistoryList,
      header: async () => (await import('../wineHeaders')).wineHistory,
    },
    WineHistoryFilters: { load: async () => (await import('./WineHistoryFiltersScreen')).WineHistoryFilters },
  },
};
