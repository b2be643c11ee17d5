import { CameraView } from 'expo-camera';
import type { QrScannerProps } from './types';

/** The camera's preview, as large as its container. The permission must have been granted. */
export const QrScanner = ({ onRead, onFailure }: QrScannerProps) => (
  <CameraView
    style={{ flex: 1 }}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onFailure}
  />
);
