import { useAppSelector } from '@/app/core/hooks';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { unitValue } from '@/appliances/model/laundryStatus';
import { demoSlice } from '@/appliances/state/demoSlice';

/** Of the open appliance; of a laundry centre, of the unit in sight. In the demo it's always on. */
export function useIsRemoteControlEnabled() {
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  return useFromAppliance((appliance) => unitValue(appliance, 'remoteCtrValid') === '1') || isDemoMode;
}
