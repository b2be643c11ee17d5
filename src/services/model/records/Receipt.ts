/** A file in the cloud's storage. One that anybody may see has an address too. */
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
  /** Its first file is a document, and a second one the picture that shows it. Otherwise all are photos. */
  fileType?: 'pdf';
  imgs?: readonly ReceiptFile[];
}

/** Where the receipts of a deleted category go. */
export const OTHER_RECEIPTS = 'Other';
