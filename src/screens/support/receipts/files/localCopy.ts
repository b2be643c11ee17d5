import { FileSystemService } from '@/app/frame/files/FileSystemService';
import type { Receipt, ReceiptFile } from '@/services/model/records/Receipt';

/** 1,026 bytes, in letters of base64. */
const BEGINNING = 1368;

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

/** The path for a copy that leaves the app: "Soundbar-2026-03-05.pdf". Accents and signs can't be in every file name. */
export function sharedCopy({ receiptName = '', purchaseDate = '' }: Partial<Receipt>, ending: 'pdf' | 'jpg') {
  const plain = `${receiptName} ${purchaseDate.slice(0, 10)}`.normalize('NFD').replaceAll(/\p{M}/gu, '');
  const name = plain.match(/[\w-]+/g)?.join('-') ?? 'receipt';
  return `${FileSystemService.getInstance().appDirs.CacheDir}receipts/${name}.${ending}`;
}

/** "%PDF-" stands at the beginning of every PDF, though other bytes may come before it. */
export function isPdfContent(base64: string) {
  try {
    return atob(base64.slice(0, BEGINNING)).includes('%PDF-');
  } catch {
    return false;
  }
}
