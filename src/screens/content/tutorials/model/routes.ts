/** The parameters of every walkthrough. The appliance defaults to the active one. */
export interface WalkthroughParams {
  activeApplianceId?: string;
  walkthroughFromSupport?: boolean;
}
