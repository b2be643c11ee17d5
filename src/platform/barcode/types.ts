export interface BarcodeScannerProps {
  /** Called with the digits of every product's barcode in sight, again and again while it stays there. */
  onRead: (digits: string) => void;
  /** The device has no camera, or something else is using it. */
  onFailure: () => void;
}
