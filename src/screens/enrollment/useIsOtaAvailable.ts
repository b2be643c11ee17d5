import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isOtaUpdateAvailable, isOtaUpdateInProgress } from '@/services/model/records/OtaCampaign';
import { otaSlice } from './state/otaSlice';

/** Whether a firmware update waits or runs: for the active appliance, and only without one for the one that is named. */
export function useIsOtaAvailable(macAddress = '') {
  const currentOtaCampaign = useAppSelector(
    (state) =>
      otaSlice.selectors.getAllActiveOtaCampaigns(state)[
        appliancesSlice.selectors.getActiveApplianceId(state) ?? macAddress
      ],
  );
  return {
    isOtaAvailable: isOtaUpdateAvailable(currentOtaCampaign) || isOtaUpdateInProgress(currentOtaCampaign),
    currentOtaCampaign,
  };
}
