import { useAppSelector } from '@/app/core/hooks';
import { getActiveApplianceFromGroup } from '@/appliances/groups/state/activeGroup';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** The MAC address of the active unit; for a group, of its representative member. */
export const useOpenUnit = () =>
  useAppSelector(
    (state) =>
      (appliancesSlice.selectors.getActiveAppliance(state) ?? getActiveApplianceFromGroup(state))?.macAddress ?? '',
  );
