/** The token by which push messages reach this installation. */
export interface PushToken {
  /** Undefined without a push service, or before notifications are permitted. */
  get(): Promise<string | undefined>;
}
