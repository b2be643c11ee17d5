export interface SharedContent {
  title?: string;
  message?: string;
  url?: string;
}

/** The device's share sheet. Everything ends when the sheet closes, also if the person has sent nothing. */
export interface Share {
  isAvailable(): Promise<boolean>;
  file(uri: string, options: { title: string; mimeType: string }): Promise<void>;
  /** Where the device's sheet takes one file only, it opens for each in turn. */
  files(uris: readonly string[], options: { title: string; mimeType: string }): Promise<void>;
  content(content: SharedContent): Promise<void>;
}
