import type { DeviceToken } from '@/services/model/records/DeviceToken';

export interface PushToken {
  /** False where no push message can arrive. */
  readonly isPossible: boolean;
  /** Undefined without a push service, or before notifications are permitted. */
  get(): Promise<DeviceToken | undefined>;
  /**
   * Ends the delivery to this device until the next `get`, whoever has its token. An iPhone needs no network for it.
   */
  revoke(): Promise<void>;
  /** Calls back with each new token. Returns the function to unsubscribe. */
  subscribe(listener: (token: DeviceToken) => void): () => void;
}
