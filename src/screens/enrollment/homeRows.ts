import type { AppState } from '@/app/core/AppState';
import type { HomeRows } from '@/appliances/modules/modulePoints';
import { isOtaUpdateInProgress, openCampaignOf, type OtaCampaign } from '@/services/model/records/OtaCampaign';
import { otaSlice } from './state/otaSlice';

const { actions: ota, selectors: otaState } = otaSlice;

/** Says that an update is through when the one that was under way is no longer among the campaigns. */
function campaignsOf(macAddress: string, campaigns: readonly OtaCampaign[], state: AppState) {
  const known = otaState.getAllActiveOtaCampaigns(state)[macAddress];
  const version = campaigns[0]?.targetfwversion;
  const open = openCampaignOf(campaigns);
  const isThrough = !open && isOtaUpdateInProgress(known) && !otaState.getOtaUpdateCompletedToast(state);
  return [
    version ? ota.storeLastFWVersion({ id: macAddress, version }) : undefined,
    isThrough && ota.setUpdateCompletedToast(true),
    open ? ota.setActiveOtaCampaign(open) : known && ota.removeActiveOtaCampaign(macAddress),
  ];
}

export const homeRows = {
  activeOTACampaigns: {
    module: 'activeOTACampaigns',
    store: (campaigns: Record<string, OtaCampaign[]>, { state }) =>
      Object.entries(campaigns).flatMap(([macAddress, own]) => campaignsOf(macAddress, own, state)),
  },
} satisfies HomeRows;
