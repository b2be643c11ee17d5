import { endpoints } from './endpoint';
import type { CleaningReports } from './records/cleaningReports';
import { get, inDemo, listIn } from './rows';
import type { Body } from './endpoint';

/** Where vacuum robots have been. */
export const robotEndpoints = endpoints({
  /** The first page is asked for without a key. */
  retrieveHistoricalCleaningReports: get<
    (macAddress: string, limit: number, lastEvaluatedKey?: string) => Body<CleaningReports>
  >('cleaning-history', listIn('reports'), inDemo, {
    request: (macAddress, limit, lastEvaluatedKey) => ({ params: { macAddress, limit, lastEvaluatedKey } }),
  }),
});
