/*
 * Runs a scan for one probe for at most 12 seconds after start is called. Success is read from the
 * store's last scan, not from the scan's own result. Once the probe is found, the time is up or
 * the page closes, the effect's cleanup stops the scan.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { PROBE_SERVICE } from '../model/probeProtocol';
import { probeActions as actions, probeSelectors } from '../state/accessoriesSlice';
import { nowInSeconds } from '../state/cookings';

const SEARCH_MS = 12_000;

/** Searches for a paired probe on request. It counts as found once a signal arrives after that. */
export function useForcedSearch(id: string) {
  const dispatch = useAppDispatch();
  const [search, setSearch] = useState<{ since: number; isOver: boolean }>();
  const isFound = useAppSelector((state) => {
    // A signal from before the start doesn't count: with a start at second 1000, a scan at 999 is
    // ignored and one at 1000 is accepted.
    const { lastTimeScanned = 0, error } = probeSelectors.getLastScanOf(state, id) ?? {};
    return !!search && lastTimeScanned >= search.since && error !== 'communicationLostFailure';
  });
  const isSearching = !!search && !search.isOver && !isFound;

  useEffect(() => {
    if (!isSearching) return undefined;
    dispatch(actions.forceScanBLE({ uuids: [PROBE_SERVICE], options: { only: id } }));
    // Keeps the starting time and only marks the end, so a signal that arrives later still turns
    // the failure into a success.
    const end = setTimeout(() => setSearch((begun) => begun && { ...begun, isOver: true }), SEARCH_MS);
    return () => {
      clearTimeout(end);
      dispatch(actions.stopBleAccessory());
    };
  }, [dispatch, id, isSearching]);

  return {
    isSearching,
    isFound,
    hasFailed: !!search?.isOver && !isFound,
    start: () => setSearch({ since: nowInSeconds(), isOver: false }),
  };
}
