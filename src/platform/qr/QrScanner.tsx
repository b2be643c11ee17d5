import { CameraView } from 'expo-camera';
import type { QrScannerProps } from './types';

/** The camera's picture, as large as its container. The permission must be there. */
export const QrScanner = ({ onRead, onFailure }: QrScannerProps) => (
  <CameraView
    style={{ flex: 1 }}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onFailure}
  />
);
