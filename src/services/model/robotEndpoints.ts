import { endpoints } from './endpoint';
import type { CleaningReports } from './records/cleaningReports';
import { get, inDemo } from './rows';
import { isRecord, sift, withoutAnyNulls } from './shape';
import type { Body } from './endpoint';

/** A page of cleanings, whatever the service calls their list. */
function aPage(content: unknown) {
  const page = isRecord(content) ? content : {};
  const reports = [content, ...Object.values(page)].find(Array.isArray) ?? [];
  return [{ ...page, reports: reports.flatMap((report) => sift(report, withoutAnyNulls({})) || []) }] as const;
}

/** The history of vacuum robots. */
export const robotEndpoints = endpoints({
  /** Omit `lastEvaluatedKey` for the first page. */
  retrieveHistoricalCleaningReports: get<
    (macAddress: string, limit: number, lastEvaluatedKey?: string) => Body<CleaningReports>
  >('cleaning-history', { holds: { payload: aPage } }, inDemo, {
    request: (macAddress, limit, lastEvaluatedKey) => ({ params: { macAddress, limit, lastEvaluatedKey } }),
  }),
});
