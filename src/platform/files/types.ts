/** A file of the device. */
export interface LocalFile {
  /** Its address: "file://…" on a phone, "blob:…" or "data:…" in a browser. */
  uri: string;
  name: string;
  mimeType: string;
}

/** A file that a person has chosen. */
export interface PickedFile extends LocalFile {
  /** Bytes. */
  size?: number;
}

export type Encoding = 'utf8' | 'base64';

export interface PathInfo {
  exists: boolean;
  isDirectory: boolean;
  /** Bytes. */
  size?: number;
  /** Milliseconds since 1970. */
  modifiedAt?: number;
}

/** Told while a file is under way. The total is missing where nobody knows it. */
export type OnProgress = (bytes: number, total: number | undefined) => void;

export interface Download {
  address: string;
  target: string;
  headers: Record<string, string>;
  onProgress?: OnProgress;
}

export interface Upload {
  address: string;
  source: string;
  method: 'POST' | 'PUT' | 'PATCH';
  headers: Record<string, string>;
  /** The name of the form's field that carries the file. */
  fieldName: string;
  mimeType?: string;
  /** The form's other fields. */
  fields: Record<string, string>;
  onProgress?: OnProgress;
}

export interface UploadAnswer {
  status: number;
  body: string;
}

/**
 * The app's own files. Whatever writes one puts it in its place when it's whole: after a failure the place is as it was.
 * Folders that a new file needs are made.
 */
export interface Files {
  /** Where they lie; a file's name can be appended. The device may empty the cache. */
  readonly folders: { readonly cache: string; readonly documents: string };
  info(path: string): Promise<PathInfo>;
  read(path: string, encoding: Encoding): Promise<string>;
  write(path: string, data: string, encoding: Encoding): Promise<void>;
  /** The source may be any file that the app can read. */
  copy(source: string, target: string): Promise<void>;
  remove(path: string): Promise<void>;
  makeFolder(path: string): Promise<void>;
  /** The address by which views can show the file. Every operation takes it in place of the path. */
  addressOf(path: string): Promise<string>;
}

export interface Transfers {
  /** Fails when the answer is a refusal, or a page where a file should be; the target is then as it was. */
  download(download: Download): Promise<void>;
  /** Gives the answer, whatever its status. */
  upload(upload: Upload): Promise<UploadAnswer>;
}

/** The way out of the app's own folders, and into them. */
export interface Outside {
  /** Hands a copy to the person, who chooses the place, and gives its address. `folder` is where their search begins. */
  save(path: string, copy: { name: string; mimeType: string; folder: string }): Promise<string>;
  /** Shows the file in whatever the device has for it. */
  open(path: string): Promise<void>;
  /** Lets the person choose a file of the device; nothing when they choose none. */
  pick(mimeTypes: readonly string[]): Promise<PickedFile | undefined>;
}

/** The address by which views show a picture that comes with the app: "images/logo.jpg". */
export type PackagedFile = (path: string) => string;
