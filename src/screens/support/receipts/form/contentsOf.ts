import type { ReceiptPhoto } from '@/app/frame/widgets/model/ReceiptPhoto';
import type { Receipt } from '@/services/model/records/Receipt';
import type { ReceiptContent } from '../state/receiptsSlice';

interface Draft {
  receipt: Partial<Receipt>;
  /** The ids of photos that are already in the cloud are their keys. */
  photos: readonly ReceiptPhoto[];
  documentUri?: string;
}

/** The files of a draft. Unchanged files are references to the cloud, and aren't uploaded again. */
export function contentsOf({ receipt, photos, documentUri }: Draft): readonly ReceiptContent[] {
  const { imgs = [], fileType } = receipt;
  if (documentUri) return [{ file: documentUri, isPdf: true }];
  if (fileType === 'pdf') return imgs;
  return photos.map(
    ({ id, mainUri, filterUri }) => imgs.find(({ key }) => key === id && mainUri === filterUri) ?? { file: filterUri },
  );
}
