/** The state of a firmware update, as the app shows it. */
export const OtaUpdateState = {
  AVAILABLE: 'AVAILABLE',
  IN_PROGRESS: 'IN_PROGRESS',
  IN_PROCESSING: 'IN_PROCESSING',
  COMPLETED: 'COMPLETED',
} as const;
export type OtaUpdateState = keyof typeof OtaUpdateState;

/** The app's state for each state of the update service. */
export const OtaJobUpdateMap: Readonly<Record<string, OtaUpdateState | undefined>> = {
  QUEUED: 'AVAILABLE',
  IN_PROGRESS: 'IN_PROGRESS',
  PROCESSING: 'IN_PROCESSING',
  SUCCEEDED: 'COMPLETED',
  FAILED: 'COMPLETED',
  TIMED_OUT: 'COMPLETED',
  REJECTED: 'COMPLETED',
  REMOVED: 'COMPLETED',
  CANCELED: 'COMPLETED',
};

/** A service may have other words. A word that says neither stays available, so that the update can be started. */
const ENDED = /COMPLET|SUCCE|DONE|FINISH|FAIL|CANCEL|REJECT|REMOV|TIMED|ABORT|EXPIR/i;
const RUNNING = /PROGRESS|PROCESS/i;

const appStateOf = (state: string) =>
  OtaJobUpdateMap[state] ?? (ENDED.test(state) ? 'COMPLETED' : RUNNING.test(state) ? 'IN_PROGRESS' : 'AVAILABLE');

/** A firmware update for one appliance, available or in progress. */
export interface OtaCampaign {
  jobId: string;
  macAddress: string;
  /** The state in the update service's terms. */
  state: string;
  targetfwversion?: string;
  /** Computed by the app from `state`. */
  otaUpdate?: OtaUpdateState;
  /** Since when the app has known it to be in progress, in milliseconds. */
  runningSince?: number;
}

export const isOtaUpdateAvailable = (campaign?: OtaCampaign) => campaign?.otaUpdate === 'AVAILABLE';
export const isOtaUpdateInProgress = (campaign?: OtaCampaign) =>
  campaign?.otaUpdate === 'IN_PROGRESS' || campaign?.otaUpdate === 'IN_PROCESSING';
/** Also true without a campaign. */
export const isOtaUpdateCompleted = (campaign?: OtaCampaign) => !campaign || campaign.otaUpdate === 'COMPLETED';

/** An appliance's first campaign that isn't completed, with the app's state. */
export const openCampaignOf = (campaigns: readonly OtaCampaign[]) =>
  campaigns
    .map((campaign) => ({ ...campaign, otaUpdate: appStateOf(campaign.state) }))
    .find((campaign) => !isOtaUpdateCompleted(campaign));
