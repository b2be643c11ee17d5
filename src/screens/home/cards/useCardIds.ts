import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { cardIdsOf } from './model/cardIdsOf';

const { getAppliances } = appliancesSlice.selectors;

/** The ids for a list of `HomeCard`s. The array is memoized while only the appliances' values change. */
export function useCardIds(macAddresses: readonly string[]): readonly string[] {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const idsOf = lruMemoize((appliances: ReturnType<typeof getAppliances>) =>
    cardIdsOf(
      macAddresses.flatMap((macAddress) => appliances[macAddress] ?? []),
      Object.values(appliances),
      !isDemoMode,
    ),
  );
  return useAppSelector((state) => idsOf(getAppliances(state)), shallowEqual);
}
