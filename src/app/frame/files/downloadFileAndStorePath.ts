import { FileSystemService } from './FileSystemService';

/** Keeps a picture on the phone under this name, and gives the address that shows it. */
export const downloadFileAndStorePath = (
  address: string,
  fileName: string,
  _id: string,
  extension = '.png',
): Promise<string> => {
  const service = FileSystemService.getInstance();
  return service.fetch(address, `${service.appDirs.DocumentDir}${fileName}${extension}`);
};
