import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Requests an appliance's options with its energy providers. `plan` has the same value, but only while it's active. */
export function useSmartGridOptions(macAddress: string, named?: string) {
  const dispatch = useAppDispatch();
  const options = useAppSelector((state) => selectors.getAllSmartGridOptions(state)?.[macAddress]);
  const plan = useAppSelector((state) => selectors.getSmartGridPlan(state, macAddress));
  const linked = useAppSelector((state) => selectors.getSmartSolar(state)?.providers?.[0]?.name);
  const provider = named ?? linked;
  const isRead = useAppSelector((state) => selectors.isSmartGridRead(state, macAddress));
  const read = useCallback(() => {
    if (provider) dispatch(actions.retrieveSmartGridOptions({ macAddress, provider }));
  }, [dispatch, macAddress, provider]);
  useEffect(read, [read]);
  return {
    options,
    plan,
    provider: named ?? options?.provider ?? linked,
    /** Nobody knows yet whether there is a plan, or the last one may be outdated. */
    isUnread: !!provider && !isRead,
    readAgain: read,
  };
}
