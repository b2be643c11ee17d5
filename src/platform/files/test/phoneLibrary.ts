/*
 * Imitates the phone's file library with Node's file functions and `fetch`, so that the native
 * code can run on a computer. Entries hold a "file:" URI and turn it into a disk path whenever
 * they touch the disk, so nothing about a file's state is cached. Everything lies in a temporary
 * folder made when the module loads, with the cache and documents folders created at once.
 * Transfers go over real HTTP.
 */
import {
  closeSync,
  cpSync,
  createWriteStream,
  existsSync,
  mkdirSync,
  mkdtempSync,
  openSync,
  readFileSync,
  readSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import { fileURLToPath, pathToFileURL } from 'node:url';
import type { DownloadTaskOptions, UploadOptions } from 'expo-file-system';

/** A fake of the phone's file library, which uses the disk of the computer. */
const root = pathToFileURL(mkdtempSync(join(tmpdir(), 'kuv-phone-'))).href;

/**
 * Undefined for a missing entry instead of an error, on which `info` and `Paths.info` rely.
 */
const statOf = (uri: string) => statSync(fileURLToPath(uri), { throwIfNoEntry: false });

class Entry {
  uri: string;
  constructor(...parts: (string | Entry)[]) {
    // A folder and "1-1.part" become the folder's URI, a slash and "1-1.part".
    this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  }
  get path() {
    return fileURLToPath(this.uri);
  }
  get exists() {
    return existsSync(this.path);
  }
  get parentDirectory(): Directory {
    return new Directory(dirname(this.uri));
  }
  delete() {
    // Throws if nothing is there, so `putWhole` looks at `exists` first.
    rmSync(this.path, { recursive: true });
  }
}

export class Directory extends Entry {
  create() {
    mkdirSync(this.path, { recursive: true });
  }
}

export class File extends Entry {
  info = () => ({ size: statOf(this.uri)?.size, modificationTime: statOf(this.uri)?.mtimeMs });
  text = async () => readFileSync(this.path, 'utf8');
  base64 = async () => readFileSync(this.path, 'base64');
  write = async (data: string, { encoding }: { encoding: BufferEncoding }) => writeFileSync(this.path, data, encoding);
  copy = async (target: File) => cpSync(this.path, target.path);
  async move(target: File) {
    // Replaces an existing file, but needs the target's folder, which `putWhole` creates
    // beforehand.
    renameSync(this.path, target.path);
    this.uri = target.uri;
  }
  open() {
    const file = openSync(this.path, 'r');
    return {
      readBytesSync(length: number) {
        const bytes = Buffer.alloc(length);
        // Cut to what was read: a file of 40 bytes gives 40 of the 512 asked for, not 472 zeros as
        // well. The next read continues from there.
        return bytes.subarray(0, readSync(file, bytes));
      },
      close: () => closeSync(file),
    };
  }

  /** As on Android, an address has to be escaped, and a failed download leaves a partial file. */
  static createDownloadTask = (url: string, target: File, { headers, onProgress }: DownloadTaskOptions) => ({
    async downloadAsync() {
      // "a b" is refused and "a%20b" passes, as a percent sign is allowed.
      if (!/^[\w\-.~:/?#@!$&'()*+,;=%]+$/.test(url)) throw new Error(`Illegal character in ${url}`);
      const answer = await fetch(url, { headers });
      // Thrown before the target is opened, so an error status leaves no partial file.
      if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
      let bytesWritten = 0;
      // The listener and the pipeline are attached in the same turn, so both get every chunk.
      const content = Readable.fromWeb(answer.body as never).on('data', (chunk: Buffer) => {
        bytesWritten += chunk.length;
        // -1 stands for an unknown length, which `known` in `transfers.native.ts` turns into
        // undefined.
        onProgress?.({ bytesWritten, totalBytes: Number(answer.headers.get('content-length') ?? -1) });
      });
      await pipeline(content, createWriteStream(target.path));
      return target;
    },
  });

  async upload(
    url: string,
    { httpMethod, headers, fieldName, mimeType, parameters, onProgress, signal }: UploadOptions,
  ) {
    const form = new FormData();
    for (const [name, value] of Object.entries(parameters ?? {})) form.append(name, value);
    const content = new Blob([readFileSync(this.path)], { type: mimeType });
    form.append(fieldName!, content, this.path.slice(this.path.lastIndexOf('/') + 1));
    const answer = await fetch(url, { method: httpMethod, headers, body: form, signal });
    // Reports once, when the response has begun, and counts the file without the form's other
    // fields.
    onProgress?.({ bytesSent: content.size, totalBytes: content.size });
    return { status: answer.status, body: await answer.text(), headers: {} };
  }
}

export const Paths = {
  cache: new Directory(root, 'cache'),
  document: new Directory(root, 'documents'),
  info: (uri: string) => ({ exists: statOf(uri) !== undefined, isDirectory: statOf(uri)?.isDirectory() ?? null }),
};
// Done on loading, as writing a file doesn't create its folder.
for (const folder of [Paths.cache, Paths.document]) folder.create();

export const FileMode = { ReadOnly: 'r' };
export const UploadType = { MULTIPART: 1 };
