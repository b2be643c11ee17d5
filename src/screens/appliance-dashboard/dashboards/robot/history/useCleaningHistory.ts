/*
 * Reads the active robot's cleanings page by page, and leaves it to useAsked when to ask for the
 * first page.
 */
import { useAsked } from '@/_shared/blocks/page-status/useAsked';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useRobotPhase } from '../dashboard/useRobotPhase';
import { robotSlice } from '../state/robotSlice';

const { actions, selectors } = robotSlice;
const PAGE_SIZE = 10;

/** The active robot's latest cleanings. Each change of its phase may have ended one. */
export function useCleaningHistory(macAddress: string) {
  const dispatch = useAppDispatch();
  const history = useAppSelector((state) => selectors.getHistoryOf(state, macAddress));
  const isLoading = useAppSelector(selectors.getIsReadingHistory);
  // Without a key it reads from the start. loadMore passes the key of the history read so far, to
  // continue after it.
  const ask = (lastEvaluatedKey?: string) =>
    void dispatch(actions.getHistoricalCleaningReports({ limit: PAGE_SIZE, lastEvaluatedKey }));
  // Wrapped so that no argument can be taken for a key.
  const page = useAsked({ isThere: !!history, isLoading, ask: () => ask(), renewWith: useRobotPhase() });
  return { ...page, history, isLoading, loadMore: () => ask(history?.lastEvaluatedKey) };
}
