import type { NoParams } from '@/app/core/Routes';

declare module '@/app/core/Routes' {
  interface Routes {
    /** The flags come from the popups of an oven's dashboard. */
    NoRemoteControlAppliance: { isBrumafell?: boolean; isFV0?: boolean };
    RemoteControlActivation: NoParams;
  }
}
