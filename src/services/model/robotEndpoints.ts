/*
 * Describes one paged GET, whose reports lose their null members at any depth.
 */
import { endpoints, type Body } from './endpoint';
import type { CleaningReports } from './records/cleaningReports';
import { get, inDemo } from './rows';
import { withoutAnyNulls } from './shape';

/** The history of vacuum robots. */
export const robotEndpoints = endpoints({
  /** Omit `lastEvaluatedKey` for the first page. */
  retrieveHistoricalCleaningReports: get<
    (macAddress: string, limit: number, lastEvaluatedKey?: string) => Body<CleaningReports>
  >('cleaning-history', { holds: { payload: { reports: [withoutAnyNulls({})] } } }, inDemo, {
    // The path has no placeholders, so the default request would drop these three plain arguments
    // and send an empty query.
    request: (macAddress, limit, lastEvaluatedKey) => ({ params: { macAddress, limit, lastEvaluatedKey } }),
  }),
});
