import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { isOtaUpdateInProgress, openCampaignOf, type OtaCampaign } from '@/services/model/records/OtaCampaign';
import { otaSlice } from './otaSlice';

const { actions, selectors } = otaSlice;

/** That of the open appliance. */
export const getActiveOtaCampaigns = (state: AppState) =>
  selectors.getAllActiveOtaCampaigns(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];

/** What follows from the campaigns that the cloud lists for an appliance. One that ran and is no longer open is through. */
export function campaignActions(macAddress: string, campaigns: readonly OtaCampaign[], state: AppState) {
  const known = selectors.getAllActiveOtaCampaigns(state)[macAddress];
  const version = campaigns[0]?.targetfwversion;
  const open = openCampaignOf(campaigns);
  const hasEnded = !open && isOtaUpdateInProgress(known);
  const hasFailed = campaigns.some((job) => job.jobId === known?.jobId && job.state !== 'SUCCEEDED');
  return [
    !!version && actions.storeLastFWVersion({ id: macAddress, version }),
    hasEnded && actions.setOutcome({ macAddress, outcome: hasFailed ? 'FAILED' : 'INSTALLED' }),
    hasEnded && !hasFailed && !selectors.getOtaUpdateCompletedToast(state) && actions.setUpdateCompletedToast(true),
    open ? actions.setActiveOtaCampaign(open) : !!known && actions.removeActiveOtaCampaign(macAddress),
  ].filter((action) => action !== false);
}
