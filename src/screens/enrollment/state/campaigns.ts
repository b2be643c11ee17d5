import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import {
  isOtaUpdateAvailable,
  isOtaUpdateInProgress,
  openCampaignOf,
  type OtaCampaign,
} from '@/services/model/records/OtaCampaign';
import { otaSlice } from './otaSlice';

const { actions, selectors } = otaSlice;

/** The active appliance's campaign. */
export const getActiveOtaCampaigns = (state: AppState) =>
  selectors.getAllActiveOtaCampaigns(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];

/** Whether the active appliance is installing an update, and can't start anything. */
export const isActiveUpdating = (state: AppState) => isOtaUpdateInProgress(getActiveOtaCampaigns(state));

const USUAL_MS = 10 * 60_000;

/** Whether an update has been running for no longer than usual. */
export const isInTime = ({ runningSince = 0 }: OtaCampaign) => Date.now() - runningSince < USUAL_MS;

/** The actions for a new list of campaigns. A campaign that was running and isn't open any more has ended. */
export function campaignActions(macAddress: string, campaigns: readonly OtaCampaign[], state: AppState) {
  const known = selectors.getAllActiveOtaCampaigns(state)[macAddress];
  const version = campaigns[0]?.targetfwversion;
  const open = openCampaignOf(campaigns);
  const isKnown = !!known && known.jobId === open?.jobId;
  // The service goes on calling a started update available until the appliance has fetched it.
  const isExpected = isKnown && isOtaUpdateInProgress(known) && isInTime(known) && isOtaUpdateAvailable(open);
  const runningSince = isOtaUpdateInProgress(open) ? (isKnown && known.runningSince) || Date.now() : undefined;
  const hasEnded = !open && isOtaUpdateInProgress(known);
  const hasFailed = campaigns.some((job) => job.jobId === known?.jobId && job.state !== 'SUCCEEDED');
  return [
    !!version && actions.storeLastFWVersion({ id: macAddress, version }),
    hasEnded && actions.setOutcome({ macAddress, outcome: hasFailed ? 'FAILED' : 'INSTALLED' }),
    hasEnded &&
      !hasFailed &&
      !selectors.getOtaUpdateCompletedToast(state) &&
      actions.setUpdateCompletedToast(macAddress),
    open
      ? !isExpected && actions.setActiveOtaCampaign({ ...open, runningSince })
      : !!known && actions.removeActiveOtaCampaign(macAddress),
  ].filter((action) => action !== false);
}
