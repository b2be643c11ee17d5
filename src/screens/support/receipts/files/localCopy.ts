import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { ReceiptFile } from '@/services/model/records/Receipt';

const isWeb = (address: string) => /^https?:/.test(address);

/** The address on the device of a receipt's file, for whatever needs one: opening, sharing, editing. */
export async function localCopy({ key, url }: ReceiptFile, content: string | undefined, ending: 'pdf' | 'jpg') {
  const service = FileSystemService.getInstance();
  if (!content && url && !isWeb(url)) return url;
  const path = `${service.appDirs.CacheDir}receipts/${key.replaceAll(/[^\w-]/g, '')}.${ending}`;
  if (!content) return service.fetch(url ?? '', path);
  await service.writeFile(path, content, { encoding: 'base64' });
  return service.getShownAddress(path);
}

/** Every PDF begins with "%PDF". */
export const isPdfContent = (base64: string) => base64.startsWith('JVBERi');
