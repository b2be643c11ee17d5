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

/** Reports the progress of a transfer. The total is undefined if it's unknown. */
export type OnProgress = (bytes: number, total: number | undefined) => void;

export interface Download {
  address: string;
  target: string;
  headers: Record<string, string>;
  onProgress?: OnProgress;
  /** Cancels the download. */
  signal?: AbortSignal;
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
  /** Cancels the upload. */
  signal?: AbortSignal;
}

export interface UploadAnswer {
  status: number;
  body: string;
}

/**
 * The app's own files. A file is only put in its place when it's complete: after a failure the former one is unchanged.
 * Missing folders are created.
 */
export interface Files {
  /** Their addresses, to which a file name can be appended. The device may empty the cache. */
  readonly folders: { readonly cache: string; readonly documents: string };
  info(path: string): Promise<PathInfo>;
  read(path: string, encoding: Encoding): Promise<string>;
  write(path: string, data: string, encoding: Encoding): Promise<void>;
  /** The source may be any file that the app can read. */
  copy(source: string, target: string): Promise<void>;
  remove(path: string): Promise<void>;
  makeFolder(path: string): Promise<void>;
  /** A URL by which views can show the file. All operations also accept it instead of the path. */
  addressOf(path: string): Promise<string>;
}

export interface Transfers {
  /** Rejects on an error status, and when an HTML page comes instead of a file; the target is then unchanged. */
  download(download: Download): Promise<void>;
  /** Resolves with the response, whatever its status. */
  upload(upload: Upload): Promise<UploadAnswer>;
}

/** Exports files from the app's own folders, and imports files. */
export interface Outside {
  /**
   * Saves a copy to a folder that the person picks, and resolves with its address; undefined when they cancel. An iPhone
   * doesn't tell that. `folder` is where the picker starts.
   */
  save(path: string, copy: { name: string; mimeType: string; folder: string }): Promise<string | undefined>;
  /** Opens the file in another app or a tab. */
  open(path: string): Promise<void>;
  /** Lets the person pick a file of the device; undefined when they cancel. */
  pick(mimeTypes: readonly string[]): Promise<PickedFile | undefined>;
}

/** The phone's photos and videos. In a browser, files are downloaded instead. */
export interface PhotoLibrary {
  readonly hasAlbums: boolean;
  /** Stores copies, in the album if one is named. Resolves with false if the person refuses the permission. */
  save(paths: readonly string[], album?: string): Promise<boolean>;
}

/** The URL by which views show a bundled picture, such as "images/logo.jpg". */
export type PackagedFile = (path: string) => string;
