/** Where the library keeps its files, in the browser's private file system. */
export const FOLDER = 'expo-sqlite';

export const privateFiles = async () => globalThis.navigator?.storage?.getDirectory?.();

export async function mayHaveDatabase() {
  const files = await privateFiles();
  const folder = await files?.getDirectoryHandle(FOLDER).catch(() => undefined);
  return folder !== undefined;
}
