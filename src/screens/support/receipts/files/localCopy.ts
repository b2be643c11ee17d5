import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { ReceiptFile } from '@/services/model/records/Receipt';

export const isWeb = (address: string) => /^https?:/.test(address);

/** Saves a receipt's file on the device if necessary, and resolves with its URI, for opening, sharing or editing. */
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
