/** The parameters of every walkthrough. The appliance defaults to the active one. */
export interface WalkthroughParams {
  activeApplianceId?: string;
  walkthroughFromSupport?: boolean;
}

declare module '@/app/core/Routes' {
  interface Routes {
    /** `tutorialName` comes with the entries of the help. */
    ACWalkthrough: WalkthroughParams & { installationType?: string; tutorialName?: string };
    HPWHWalkthrough: WalkthroughParams;
    WHWalkthrough: WalkthroughParams;
    ATWWalkthrough: WalkthroughParams;
    WTWalkthrough: WalkthroughParams;
    EcoDelayWalkthrough: WalkthroughParams;
    WalkthroughScreen: WalkthroughParams;
  }
}
