import { FileSystemService } from './FileSystemService';

/** Downloads a picture under this name, and returns the address to show it by. */
export const downloadFileAndStorePath = (
  address: string,
  fileName: string,
  _id: string,
  extension = '.png',
): Promise<string> => {
  const service = FileSystemService.getInstance();
  return service.fetch(address, `${service.appDirs.DocumentDir}${fileName}${extension}`);
};
