export interface BarcodeScannerProps {
  /** Called with the digits of every product barcode in view, repeatedly while it stays there. */
  onRead: (digits: string) => void;
  /** The device has no camera, or another app is using it. */
  onFailure: () => void;
}
