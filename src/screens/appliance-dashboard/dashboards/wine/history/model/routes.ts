import type { HistoryFilters } from './historyFilters';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The history of the active cellar's wines. */
    WineHistoryList: { brand?: string; filters?: HistoryFilters };
    WineHistoryFilters: { filters?: HistoryFilters };
  }
}
