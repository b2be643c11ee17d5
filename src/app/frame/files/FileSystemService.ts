import { logger } from '@/app/core/logger';
import { Service } from '@/app/core/Service';
import { files } from '@/platform/files/files';
import { extensionOf } from '@/platform/files/mimeTypes';
import { outside } from '@/platform/files/outside';
import { packagedFile } from '@/platform/files/packagedFile';
import { transfers } from '@/platform/files/transfers';
import type { Encoding, LocalFile, OnProgress, PathInfo, UploadAnswer } from '@/platform/files/types';
import { NotPossibleHere } from '@/platform/NotPossibleHere';
import { share } from '@/platform/share/share';
import type { Headers } from '@/services/model/endpoint';
import { unlessSilent } from '@/services/unlessSilent';
import { extensionToMimeType } from './extensionToMimeType';
import { filenameOf, stagedNameOf } from './model/fileNames';
import { withSession } from './withSession';

export const EncodingType = { UTF8: 'utf8', Base64: 'base64' } as const satisfies Record<string, Encoding>;

export interface DownloadOptions {
  headers?: Headers;
  /** Returns only the file's address. */
  onlyPath?: boolean;
  /** Sends the session tokens, if the address belongs to the maker's cloud. */
  authenticated?: boolean;
}

export interface UploadOptions {
  headers?: Headers;
  httpMethod?: 'POST' | 'PUT' | 'PATCH';
  /** Further fields of the form. `fileName` also names the file. */
  parameters?: Record<string, string>;
  fieldName: string;
  mimeType?: string;
  /** Cancels the upload. */
  signal?: AbortSignal;
}

let uploads = 0;

/** Logs a failure and rethrows it. */
async function reporting<T>(operation: string, work: () => Promise<T>): Promise<T> {
  try {
    return await work();
  } catch (error) {
    logger.error(`Error in ${operation}`, error);
    throw error;
  }
}

/** The files of a person, deleted at the end of the session. Files that belong to the phone are stored elsewhere. */
export class FileSystemService extends Service {
  private static emptied: Promise<unknown> = Promise.resolve();
  /** Resolves when the former person's files are deleted. */
  private readonly ready = FileSystemService.emptied;
  private hasEnded = false;

  /** Each ends with a slash. */
  get appDirs() {
    return { CacheDir: `${files.folders.cache}person/`, DocumentDir: `${files.folders.documents}person/` };
  }

  getFilenameFromPath = filenameOf;
  platformAssetPath = packagedFile;

  getInfo = (path: string): Promise<PathInfo> => this.ready.then(() => files.info(path));
  createDirectory = (path: string) => this.ready.then(() => files.makeFolder(path));
  copyFile = (source: string, target: string) => this.ready.then(() => files.copy(source, target));
  deleteFile = (path: string) => this.ready.then(() => files.remove(path));
  readFile = (path: string, { encoding = 'utf8' }: { encoding?: Encoding } = {}) =>
    this.ready.then(() => files.read(path, encoding));
  writeFile = (path: string, data: string, { encoding = 'utf8' }: { encoding?: Encoding } = {}) =>
    this.ready.then(() => files.write(path, data, encoding));
  openFile = (path: string) => outside.open(path);
  /** The address to use in views. In a browser it changes with each start. */
  getShownAddress = (path: string) => files.addressOf(path);

  /** The file in the form in which form data takes it. */
  wrap(path: string): LocalFile {
    const name = filenameOf(path);
    return { uri: path, name, mimeType: extensionToMimeType(extensionOf(name)) };
  }

  async shareFile(uri: string, title = 'Open downloaded file', mimeType = 'text/plain') {
    await reporting('shareFile', async () => {
      if (!(await share.isAvailable())) throw new NotPossibleHere('Sharing not available');
    });
    await share.file(uri, { title, mimeType });
  }

  /**
   * Lets the person choose a place outside the app, beginning in a folder at the top of the storage. Android gives no app
   * the folder of the downloads. Undefined when they cancel.
   */
  saveFileOutsideAppDirs(uri: string, folder = 'Documents'): Promise<string | undefined> {
    const name = filenameOf(uri);
    return reporting('saveFileOutsideAppDirs', () =>
      outside.save(uri, { name, mimeType: extensionToMimeType(extensionOf(name)), folder }),
    );
  }

  fetch(
    url: string,
    target: string,
    options?: DownloadOptions & { onlyPath?: true },
    onProgress?: OnProgress,
  ): Promise<string>;
  fetch(url: string, target: string, options: DownloadOptions, onProgress?: OnProgress): Promise<{ uri: string }>;
  /** Downloads a file. The target is only replaced after the download has completed. */
  fetch(
    url: string,
    target: string,
    { headers, onlyPath = true, authenticated = true }: DownloadOptions = {},
    onProgress?: OnProgress,
  ): Promise<string | { uri: string }> {
    return reporting('fetch', async () => {
      await this.ready;
      const allHeaders = authenticated ? withSession(url, headers) : (headers ?? {});
      await unlessSilent(
        (hear, signal) => transfers.download({ address: url, target, headers: allHeaders, onProgress: hear, signal }),
        onProgress,
      );
      if (this.hasEnded) {
        await files.remove(target);
        throw new Error('The session has ended');
      }
      const uri = await files.addressOf(target);
      return onlyPath ? uri : { uri };
    });
  }

  /** Downloads a file and saves it where the person wants it. Undefined when they cancel. */
  downloadResumable(
    url: string,
    target: string,
    options: DownloadOptions = {},
    onProgress?: OnProgress,
  ): Promise<string | undefined> {
    return reporting('downloadResumable', async () =>
      this.saveFileOutsideAppDirs(await this.fetch(url, target, { ...options, onlyPath: true }, onProgress)),
    );
  }

  /** The content of a JSON file; undefined when it can't be read. */
  async getFileFromFileUri(uri: string): Promise<unknown> {
    logger.log('Downloading the file from the following uri:', uri);
    try {
      return JSON.parse(await this.readFile(uri)) as unknown;
    } catch (error) {
      logger.error('Error in downloading/parsing the file from the uri', error);
      return undefined;
    }
  }

  /** Uploads a copy of the file, and returns the response, whatever its status. */
  async uploadMultipartAsync(
    url: string,
    path: string,
    { headers, httpMethod = 'POST', parameters = {}, fieldName, mimeType, signal }: UploadOptions,
    onProgress?: OnProgress,
  ): Promise<UploadAnswer> {
    const { DocumentDir } = this.appDirs;
    // A folder for each upload: two at the same time may have the same file name.
    const folder = `${DocumentDir}uploads/${Date.now()}-${(uploads += 1)}/`;
    const source = folder + stagedNameOf(path, DocumentDir, parameters.fileName);
    await this.copyFile(path, source);
    const sent = reporting('uploadMultipartAsync', async () => {
      const answer = await transfers.upload({
        address: url,
        source,
        method: httpMethod,
        headers: withSession(url, headers),
        fieldName,
        mimeType,
        fields: parameters,
        onProgress,
        signal,
      });
      if (answer.status !== 200) logger.warn(`Upload returned status ${answer.status}`, JSON.parse(answer.body));
      return answer;
    });
    return sent.finally(() => files.remove(folder).catch(() => undefined));
  }

  /** Whether the file or folder exists. With `create` a missing folder is created. */
  async exists(path: string, create = false): Promise<boolean> {
    try {
      const { exists } = await this.getInfo(path);
      if (exists || !create) return exists;
      logger.warn(`No file or directory exist at the provided path. Directory created at: ${path}`);
      this.createDirectory(path).catch((error: unknown) => logger.warn('The directory could not be created', error));
      return true;
    } catch (error) {
      logger.error('Error checking file existence:', error);
      return false;
    }
  }

  protected override onDestroy() {
    this.hasEnded = true;
    const { CacheDir, DocumentDir } = this.appDirs;
    FileSystemService.emptied = Promise.allSettled([CacheDir, DocumentDir].map((folder) => files.remove(folder)));
  }
}
