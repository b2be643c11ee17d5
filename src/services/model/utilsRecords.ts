export const ConnectionStatus = { CONNECTED: 'CONNECTED', DISCONNECTED: 'DISCONNECTED' } as const;
export type ConnectionStatus = (typeof ConnectionStatus)[keyof typeof ConnectionStatus];

/** Kinds of actions that the person still has to complete. */
export const UserAction = { VWC_ENROLLMENT_NOTIFICATION: 'VWC_ENROLLMENT_NOTIFICATION' } as const;
export type UserAction = (typeof UserAction)[keyof typeof UserAction];

export interface PendingAction {
  action: UserAction | string;
  [more: string]: unknown;
}

declare module '@/app/core/Loaders' {
  interface Loaders {
    webcamLoading: boolean;
  }
}

/** The last picture from inside an appliance, or the marker that there is none. */
export interface WebcamImage {
  imageType?: string;
  base64?: string;
  lastModified?: string;
  error?: boolean;
}

/** A link by which the app was launched. */
export interface LaunchLink {
  url: string;
  isAppOpen: boolean;
  isFamilySharing: boolean;
}
