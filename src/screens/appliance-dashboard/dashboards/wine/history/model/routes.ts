import type { HistoryFilters } from './historyFilters';

declare module '@/app/core/Routes' {
  interface Routes {
    /** What has happened to the open cellar's wines. */
    WineHistoryList: { brand?: string; filters?: HistoryFilters };
    WineHistoryFilters: { filters?: HistoryFilters };
  }
}
