import { endpoints } from './endpoint';
import type { CleaningReports } from './records/cleaningReports';
import { get, inDemo, listIn } from './rows';
import type { Body } from './endpoint';

/** The history of vacuum robots. */
export const robotEndpoints = endpoints({
  /** Omit `lastEvaluatedKey` for the first page. */
  retrieveHistoricalCleaningReports: get<
    (macAddress: string, limit: number, lastEvaluatedKey?: string) => Body<CleaningReports>
  >('cleaning-history', listIn('reports'), inDemo, {
    request: (macAddress, limit, lastEvaluatedKey) => ({ params: { macAddress, limit, lastEvaluatedKey } }),
  }),
});
