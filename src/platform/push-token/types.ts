/** The address under which the device's notification service reaches this installation. */
export interface PushToken {
  /** Nothing where there is no such service, or no permission for notifications yet. */
  get(): Promise<string | undefined>;
}
