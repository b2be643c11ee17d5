import type { AppState } from '@/app/core/AppState';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import {
  isOtaUpdateAvailable,
  isOtaUpdateInProgress,
  openCampaignOf,
  type OtaCampaign,
} from '@/services/model/records/OtaCampaign';
import { otaSlice, type UpdateOutcome } from './otaSlice';

const { actions, selectors } = otaSlice;

/** The active appliance's campaign. */
export const getActiveOtaCampaigns = (state: AppState) =>
  selectors.getAllActiveOtaCampaigns(state)[appliancesSlice.selectors.getActiveApplianceId(state) ?? ''];

const USUAL_MS = 10 * 60_000;

/** Whether an update has been running for no longer than usual. */
export const isInTime = ({ runningSince = 0 }: OtaCampaign) => Date.now() - runningSince < USUAL_MS;

/** Whether an appliance is installing an update, and can't start anything. One that never ends doesn't count for long. */
export function isUpdating(state: AppState, macAddress: string) {
  const campaign = selectors.getAllActiveOtaCampaigns(state)[macAddress];
  return !!campaign && isOtaUpdateInProgress(campaign) && isInTime(campaign);
}

export const isActiveUpdating = (state: AppState) =>
  isUpdating(state, appliancesSlice.selectors.getActiveApplianceId(state) ?? '');

/** An open campaign with the time since when it has been running, which outlives a restart of the app. */
export function withStart(open: OtaCampaign, state: AppState): OtaCampaign {
  if (!isOtaUpdateInProgress(open)) return open;
  const seen = selectors.getLastRunning(state)[open.macAddress];
  // An appliance may fetch a started update much later. Until then the service calls it available.
  const hasJustBegun = isOtaUpdateAvailable(selectors.getAllActiveOtaCampaigns(state)[open.macAddress]);
  return { ...open, runningSince: seen?.jobId === open.jobId && !hasJustBegun ? seen.runningSince : Date.now() };
}

const outcomeIn = (state: string): UpdateOutcome =>
  /^(SUCCE|COMPLET|DONE|FINISH)/i.test(state) ? 'INSTALLED' : /^(FAIL|REJECT)/i.test(state) ? 'FAILED' : 'UNCONFIRMED';

/** The service may list a campaign once for each attempt, in any order. */
function outcomeOf(attempts: readonly OtaCampaign[]): UpdateOutcome {
  const [outcome = 'INSTALLED', ...others] = new Set(attempts.map(({ state }) => outcomeIn(state)));
  return others.length > 0 ? 'UNCONFIRMED' : outcome;
}

/** The actions for a new list of campaigns. A campaign that was running and isn't open any more has ended. */
export function campaignActions(macAddress: string, campaigns: readonly OtaCampaign[], state: AppState) {
  const known = selectors.getAllActiveOtaCampaigns(state)[macAddress];
  const version = campaigns[0]?.targetfwversion;
  const open = openCampaignOf(campaigns);
  const isKnown = !!known && known.jobId === open?.jobId;
  // The service goes on calling a started update available until the appliance has fetched it.
  const isExpected = isKnown && isOtaUpdateInProgress(known) && isInTime(known) && isOtaUpdateAvailable(open);
  const hasEnded = !open && isOtaUpdateInProgress(known);
  const outcome = hasEnded && outcomeOf(campaigns.filter(({ jobId }) => jobId === known?.jobId));
  return [
    !!version && actions.storeLastFWVersion({ id: macAddress, version }),
    outcome && actions.setOutcome({ macAddress, outcome }),
    outcome === 'INSTALLED' &&
      !selectors.getOtaUpdateCompletedToast(state) &&
      actions.setUpdateCompletedToast(macAddress),
    open
      ? !isExpected && actions.setActiveOtaCampaign(withStart(open, state))
      : !!known && actions.removeActiveOtaCampaign(macAddress),
  ].filter((action) => action !== false);
}
