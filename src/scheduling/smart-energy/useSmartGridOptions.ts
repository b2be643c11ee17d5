import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { ToggleFeature } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';

const { actions, selectors } = configSlice;

/** Requests an appliance's options with its energy provider. `plan` has the same value, but only while it's active. */
export function useSmartGridOptions(macAddress: string, named?: string) {
  const dispatch = useAppDispatch();
  const options = useAppSelector((state) => selectors.getAllSmartGridOptions(state)?.[macAddress]);
  const linked = useAppSelector((state) => selectors.getSmartSolar(state)?.providers?.[0]?.name);
  const provider = named ?? linked;
  useEffect(() => {
    if (provider) dispatch(actions.retrieveSmartGridOptions({ macAddress, provider }));
  }, [dispatch, macAddress, provider]);
  return {
    options,
    plan: options?.toggleFeature === ToggleFeature.ENABLE ? options : undefined,
    provider: named ?? options?.provider ?? linked,
  };
}
