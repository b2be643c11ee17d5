import { useAwaited } from '@/_shared/blocks/page-status/useAwaited';
import { useAppDispatch } from '@/app/core/hooks';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/**
 * The status of a page about a zone. Zones are loaded together with the dashboard's other data, for which there is no
 * error state.
 */
export function useZonePage(isThere: boolean) {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress();
  return useAwaited(isThere, () =>
    dispatch(appliancesSlice.actions.initApplianceDashboard({ macAddress, allowedMapProgramsList: true })),
  );
}
