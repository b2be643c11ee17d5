/** How far a firmware update has come, as the person is told. */
export const OtaUpdateState = {
  AVAILABLE: 'AVAILABLE',
  IN_PROGRESS: 'IN_PROGRESS',
  IN_PROCESSING: 'IN_PROCESSING',
  COMPLETED: 'COMPLETED',
} as const;
export type OtaUpdateState = keyof typeof OtaUpdateState;

/** From the words of the update service. */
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

/** A firmware update that the cloud offers to one appliance, or that is under way. */
export interface OtaCampaign {
  jobId: string;
  macAddress: string;
  /** In the words of the update service. */
  state: string;
  targetfwversion?: string;
  /** Set by the app when the campaign comes. */
  otaUpdate?: OtaUpdateState;
}

export const isOtaUpdateAvailable = (campaign?: OtaCampaign) => campaign?.otaUpdate === 'AVAILABLE';
export const isOtaUpdateInProgress = (campaign?: OtaCampaign) =>
  campaign?.otaUpdate === 'IN_PROGRESS' || campaign?.otaUpdate === 'IN_PROCESSING';
/** No campaign has nothing left to do either. */
export const isOtaUpdateCompleted = (campaign?: OtaCampaign) => !campaign || campaign.otaUpdate === 'COMPLETED';

/** The first of an appliance's campaigns that isn't through, with its state. */
export const openCampaignOf = (campaigns: readonly OtaCampaign[]) =>
  campaigns
    .map((campaign) => ({ ...campaign, otaUpdate: OtaJobUpdateMap[campaign.state] }))
    .find((campaign) => !isOtaUpdateCompleted(campaign));
