import { endpoints } from './endpoint';
import { get, type Done } from './rows';

/** Where vacuum robots have been. */
export const robotEndpoints = endpoints({
  retrieveHistoricalCleaningReports: get<(macAddress: string, limit: number, lastEvaluatedKey: string) => Done>(
    'cleaning-history?macAddress=:macAddress&limit=:limit&lastEvaluatedKey=:lastEvaluatedKey',
  ),
});
