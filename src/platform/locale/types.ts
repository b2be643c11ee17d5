/** The device's language and region, as its owner has set them. */
export interface DeviceLocale {
  /** Two letters, upper case; undefined when the device has none. */
  country(): string | undefined;
  /** Two letters, lower case. */
  language(): string;
  /** The whole tag of the first preferred locale: "en-GB", "zh-Hans-CN". */
  tag(): string;
  /** Sets the page's language for screen readers; phones take it from the app. */
  announce(language: string): void;
  /** Calls back when the device's language or region has changed. Returns the function to unsubscribe. */
  subscribe(listener: () => void): () => void;
}
