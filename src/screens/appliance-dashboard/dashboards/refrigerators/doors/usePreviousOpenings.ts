/*
 * Requests the door openings of a given period from the statistics service and keeps them in local
 * state. A new appliance or period cancels the running request and starts another.
 */
import { useEffect, useState } from 'react';
import type { Period } from '@/_shared/blocks/statistics/model/periods';
import { logger } from '@/app/core/logger';
import { httpClients } from '@/services/httpClients';
import type { DoorOpeningRecord } from '@/services/model/records/statistics';

/** The openings of the previous period, for comparison. They aren't stored, as they would replace the chart's data. */
export function usePreviousOpenings(macAddress: string, { from, to }: Period) {
  // Stored with the answer, so that records of an earlier period are never shown for the current
  // one.
  const question = `${macAddress} ${from} ${to}`;
  const [answer, setAnswer] = useState<{ question: string; records: readonly DoorOpeningRecord[] }>();
  useEffect(() => {
    const request = httpClients.statisticsMicroService.retrieveRefDoorStats(macAddress, from, to).subscribe({
      next: ({ data }) => setAnswer({ question, records: data.payload }),
      error: (error: unknown) => logger.warn('The door openings to compare with could not be read', error),
    });
    return () => request.unsubscribe();
  }, [macAddress, from, to, question]);
  // Empty while loading and after a failed request.
  return answer?.question === question ? answer.records : [];
}
