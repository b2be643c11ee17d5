import { useAppSelector } from '@/app/core/hooks';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isOtaUpdateAvailable, isOtaUpdateInProgress } from '@/services/model/records/OtaCampaign';
import { otaSlice } from './state/otaSlice';

/** Whether a firmware update is available or running for the active appliance; without one, for `macAddress`. */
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
