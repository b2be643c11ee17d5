export interface QrScannerProps {
  /** Called with the text of every QR code in view, repeatedly while it stays there. */
  onRead: (text: string) => void;
  /** The device has no camera, or another app is using it. */
  onFailure: () => void;
}
