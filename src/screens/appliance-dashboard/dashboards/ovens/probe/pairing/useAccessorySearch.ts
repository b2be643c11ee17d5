import { useEffect, useEffectEvent, useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { useAfter } from '@/app/core/useAfter';
import { PROBE_SERVICE } from '../model/probeProtocol';
import { probeActions as actions, probeSelectors } from '../state/accessoriesSlice';
import { getProbeIds } from '../state/activeProbe';

const HINT_AFTER_MS = 6000;
const GIVE_UP_AFTER_MS = 15_000;

function useIsOver(ms: number) {
  const [isOver, setIsOver] = useState(false);
  useAfter(ms, () => setIsOver(true));
  return isOver;
}

/**
 * A search ends when a probe is found, so the next one is started for the remaining ones. Paired ones aren't listed, but
 * the first that was heard is `known`.
 */
export function useAccessorySearch(isOn: boolean) {
  const dispatch = useAppDispatch();
  const found = useAppSelector(probeSelectors.getScannedAccessories);
  // Read once, so that one that is being paired stays listed until the page has closed.
  const [paired] = useState(useAppSelector(getProbeIds, shallowEqual));
  const devices = found.filter(({ id }) => !paired.includes(id));

  useEffect(() => {
    if (!isOn) return undefined;
    const without = found.map(({ id }) => id);
    // Delayed, as the previous search is only stopped after its result has been dispatched.
    const start = setTimeout(() =>
      dispatch(actions.startBleAccessory({ uuids: [PROBE_SERVICE], options: { without } })),
    );
    return () => {
      clearTimeout(start);
      dispatch(actions.stopBleAccessory());
    };
  }, [dispatch, isOn, found]);

  const forget = useEffectEvent(() => found.forEach((device) => dispatch(actions.clearSearchingAccessory(device))));
  useEffect(() => () => forget(), []);

  const hasNoResult = useIsOver(HINT_AFTER_MS) && devices.length === 0;
  const known = found.find(({ id }) => paired.includes(id));
  return { devices, known, hasNoResult, hasGivenUp: useIsOver(GIVE_UP_AFTER_MS) };
}
