/** A receipt in the person's wallet. */
export interface Receipt {
  uuid: string;
  receiptName: string;
  category: string;
  /** Its pictures and documents in the cloud's storage. */
  imgs?: readonly { key: string; url?: string }[];
  [detail: string]: unknown;
}
