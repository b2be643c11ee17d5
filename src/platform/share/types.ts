export interface SharedContent {
  title?: string;
  message?: string;
  url?: string;
}

/** The device's share sheet. Every promise resolves when the sheet closes, also if nothing was shared. */
export interface Share {
  isAvailable(): Promise<boolean>;
  file(uri: string, options: { title: string; mimeType: string }): Promise<void>;
  files(uris: readonly string[], options: { title: string }): Promise<void>;
  content(content: SharedContent): Promise<void>;
}
