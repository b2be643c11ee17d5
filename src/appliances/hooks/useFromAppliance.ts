import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import type { Appliance } from '../model/Appliance';
import { appliancesSlice } from '../state/appliancesSlice';

const { getActiveAppliance, getAppliance } = appliancesSlice.selectors;

/**
 * Computes a value, or a flat record of values, from one appliance: the open one by default. The component renders
 * again only when the result changes, and `read` isn't called for messages of other appliances.
 */
export function useFromAppliance<Result>(read: (appliance: Appliance | undefined) => Result, macAddress?: string) {
  const made = lruMemoize(read);
  return useAppSelector(
    (state) => made(macAddress === undefined ? getActiveAppliance(state) : getAppliance(state, macAddress)),
    shallowEqual,
  );
}
