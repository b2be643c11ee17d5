import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '../model/Appliance';
import { appliancesSlice } from '../state/appliancesSlice';

const { getActiveAppliance, getAppliance } = appliancesSlice.selectors;

/**
 * What a component makes of one appliance, the open one unless another is named: a value, or a flat record of values.
 * It draws again only when that changes, and the messages of other appliances don't even run `read`.
 */
export function useFromAppliance<Result>(read: (appliance: Appliance | undefined) => Result, macAddress?: string) {
  const made = lruMemoize(read);
  return useAppSelector(
    (state) => made(macAddress === undefined ? getActiveAppliance(state) : getAppliance(state, macAddress)),
    shallowEqual,
  );
}
