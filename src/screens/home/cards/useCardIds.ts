import { lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/app/core/hooks';
import { Screen } from '@/app/core/Screen';
import { hasRoute } from '@/app/frame/navigation/hasRoute';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { cardIdsOf } from './model/cardIdsOf';

const { getAppliances } = appliancesSlice.selectors;

/** The rows of a list of these appliances, each for a `HomeCard`. They stay the same while only values change. */
export function useCardIds(macAddresses: readonly string[]): readonly string[] {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const offer = {
    groupsProbes: hasRoute(Screen.GroupItemsList),
    canAdd: !isDemoMode,
  };
  const idsOf = lruMemoize((appliances: ReturnType<typeof getAppliances>) =>
    cardIdsOf(
      macAddresses.flatMap((macAddress) => appliances[macAddress] ?? []),
      Object.values(appliances),
      offer,
    ),
  );
  return useAppSelector((state) => idsOf(getAppliances(state)), shallowEqual);
}
