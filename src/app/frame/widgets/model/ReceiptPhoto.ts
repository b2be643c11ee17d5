/** A photo of a receipt, taken or picked. */
export interface ReceiptPhoto {
  id: string | number;
  /** As it was taken. */
  mainUri: string;
  /** As it was adjusted. */
  filterUri: string;
}
