import { CameraView } from 'expo-camera';
import type { ScannerProps } from '../camera/types';

/** The camera's preview, as large as its container. The permission must have been granted. */
export const QrScanner = ({ onRead, onFailure }: ScannerProps) => (
  <CameraView
    style={{ flex: 1 }}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    // On Android `data` is a text for people: for a router's code "My Network my password".
    onBarcodeScanned={({ data, raw = data }) => onRead(raw)}
    onMountError={onFailure}
  />
);
