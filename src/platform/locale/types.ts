/** The device's language and region, as its owner has set them. */
export interface DeviceLocale {
  /** Two letters, upper case; nothing when the device names none. */
  country(): string | undefined;
  /** Two letters, lower case. */
  language(): string;
  /** The whole tag of the first preferred locale: "en-GB", "zh-Hans-CN". */
  tag(): string;
  /** Tells screen readers by which rules to read the page; phones know it from the app. */
  announce(language: string): void;
  /** Calls back when the owner has chosen another language or region. The answer ends that. */
  subscribe(listener: () => void): () => void;
}
