/*
 * Gives the device's file library hand-written types and passes its exports on, so that native
 * code such as `putWhole` takes the classes from here. What files and folders share is in one base
 * interface, and an opened file is read or written piece by piece through a handle. Apart from
 * passing on these exports, nothing runs here.
 */
import * as library from 'expo-file-system';
import type { DownloadTaskOptions, UploadOptions, UploadResult } from 'expo-file-system';
import type { Encoding } from './types';

/**
 * The used parts of the device's file library. Its own types are empty when they are resolved for browsers, as in half
 * of the type checks.
 */
interface Entry {
  readonly uri: string;
  readonly exists: boolean;
  readonly parentDirectory: Directory;
  delete(): void;
}

export interface Directory extends Entry {
  create(options: { intermediates: boolean; idempotent: boolean }): void;
  createFile(name: string, mimeType: string): File;
}

interface Handle {
  /**
   * Gives an empty array at the end of the file, by which the loop in `pour` stops.
   */
  readBytes(length: number): Promise<Uint8Array<ArrayBuffer>>;
  readBytesSync(length: number): Uint8Array<ArrayBuffer>;
  writeBytes(bytes: Uint8Array): Promise<void>;
  close(): void;
}

export interface File extends Entry {
  readonly name: string;
  readonly type: string;
  info(): { size?: number; modificationTime?: number };
  text(): Promise<string>;
  base64(): Promise<string>;
  write(data: string, options: { encoding: Encoding }): Promise<void>;
  copy(target: File): Promise<void>;
  move(target: File, options: { overwrite: boolean }): Promise<void>;
  open(mode: library.FileMode): Handle;
  preview(): Promise<void>;
  upload(url: string, options: UploadOptions): Promise<UploadResult>;
}

type Place = string | Entry;

interface Library {
  Directory: {
    new (...place: Place[]): Directory;
    /** Rejects when the person cancels. */
    pickDirectoryAsync(start: string): Promise<Directory>;
  };
  File: {
    new (...place: Place[]): File;
    createDownloadTask(
      url: string,
      target: File,
      options: DownloadTaskOptions,
    ): { downloadAsync(): Promise<File | null> };
    pickFileAsync(options: { mimeTypes: string[] }): Promise<{ result: File | null }>;
  };
  Paths: {
    readonly cache: Directory;
    readonly document: Directory;
    info(path: string): { exists: boolean; isDirectory: boolean | null };
  };
}

/**
 * The cast goes through `unknown`, so the compiler compares nothing with the library: a wrong
 * signature above shows only when the app runs.
 */
export const { Directory, File, Paths } = library as unknown as Library;
export const { FileMode, UploadType } = library;
