/** A firmware update that the cloud offers to one appliance, or that is under way. */
export interface OtaCampaign {
  jobId: string;
  macAddress: string;
  /** In the words of the update service. */
  state: string;
  targetfwversion?: string;
}
