/** A file in the cloud's storage. Only a public file has a `url`. */
export interface ReceiptFile {
  key: string;
  url?: string;
}

/** A receipt in the person's wallet. */
export interface Receipt {
  uuid: string;
  receiptName: string;
  category: string;
  /** "2026-03-12". */
  purchaseDate?: string;
  /**
   * For a "pdf" the first of `imgs` is the document, and the second one its preview picture. Otherwise all are photos.
   */
  fileType?: 'pdf';
  imgs?: readonly ReceiptFile[];
}

/** Where the receipts of a deleted category go. */
export const OTHER_RECEIPTS = 'Other';
