/*
 * Lists addresses by appliance type, re-rendering the caller only when the list itself changes.
 */
import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

const { getAppliances } = appliancesSlice.selectors;

/** The MAC addresses of the person's appliances of one type. */
export function useAddressesOf(type: ApplianceType) {
  // Skips the filter while the store still holds the same appliances object. It closes over
  // `type`, so it is built inside the hook.
  const addressesIn = lruMemoize((appliances: ReturnType<typeof getAppliances>) =>
    Object.keys(appliances).filter((macAddress) => appliances[macAddress]?.applianceTypeName === type),
  );
  return useAppSelector((state) => addressesIn(getAppliances(state)), shallowEqual);
}
