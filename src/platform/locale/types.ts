/** The device's language and region, as its owner has set them. */
export interface DeviceLocale {
  /** Two letters, upper case; nothing when the device names none. */
  country(): string | undefined;
  /** Two letters, lower case. */
  language(): string;
}
