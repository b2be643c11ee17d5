import { CameraView } from 'expo-camera';
import type { ScannerProps } from '../camera/types';

/** The camera's preview, as large as its container. The permission must have been granted. */
export const BarcodeScanner = ({ onRead, onFailure }: ScannerProps) => (
  <CameraView
    style={{ flex: 1 }}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['ean13', 'ean8', 'upc_a'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={onFailure}
  />
);
