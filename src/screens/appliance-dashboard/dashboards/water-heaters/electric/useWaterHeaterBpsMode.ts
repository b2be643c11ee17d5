/*
 * Decides whether heating against bacteria is due by looking for a BPS entry among the mode
 * changes of the past days. The result is the mode to suggest, or undefined if nothing should be
 * suggested.
 */
import { subDays } from 'date-fns/subDays';
import { isoDay } from '@/app/core/dates';
import { useNow } from '@/app/core/useNow';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { ElecWHMachMode } from '@/appliances/model/machineModes';
import { periodRequest } from '@/scheduling/statistics/model/periodRequest';
import { statisticsSlice } from '@/scheduling/statistics/state/statisticsSlice';
import { useStatistics } from '@/scheduling/statistics/useStatistics';
import type { HeaterMode } from '../model/heaterModes';

const { actions, selectors } = statisticsSlice;

const DAYS = 7;

/** The hygiene mode, if the last heating against bacteria was more than a week ago. */
export function useWaterHeaterBpsMode(modes: readonly HeaterMode[]): HeaterMode | undefined {
  const macAddress = useMacAddress();
  const to = useNow(isoDay);
  // On the 10th the request reaches back to the 3rd.
  const from = useNow((now) => isoDay(subDays(now, DAYS)));
  const request = periodRequest(macAddress, { from, to });
  const { figures } = useStatistics(actions.storeRetrieveChangeMode(request), selectors.getRetrieveChangeMode);
  // Without figures, as before an answer, nothing is due. An empty list does count as due: it says
  // that no change was recorded at all.
  const isDue = !!figures && !figures.some(({ value }) => value.toUpperCase() === 'BPS');
  // A heater that doesn't offer the hygiene mode gets undefined even when it is due.
  return isDue ? modes.find(({ machMode }) => machMode === ElecWHMachMode.BPS) : undefined;
}
