export interface QrScannerProps {
  /** Called with the text of every QR code in sight, again and again while it stays there. */
  onRead: (text: string) => void;
  /** The device has no camera, or something else is using it. */
  onFailure: () => void;
}
