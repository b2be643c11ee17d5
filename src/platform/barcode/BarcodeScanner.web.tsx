import { BarcodeDetector, prepareZXingModule, purgeZXingModule } from 'barcode-detector/ponyfill';
import engine from 'zxing-wasm/reader/zxing_reader.wasm';
import { CodeReader } from '../camera/CodeReader';
import type { ScannerProps } from '../camera/types';

/** By default the library downloads its WebAssembly file from a public host. This is the URL of our own copy. */
const overrides = { locateFile: () => engine };

async function loadDetector() {
  try {
    await prepareZXingModule({ overrides, fireImmediately: true });
  } catch (error) {
    // Otherwise the library would cache the failure.
    purgeZXingModule();
    throw error;
  }
  return new BarcodeDetector({ formats: ['ean_13', 'ean_8', 'upc_a'] });
}

async function begin(video: HTMLVideoElement, stream: MediaStream) {
  video.srcObject = stream;
  const detector = await loadDetector();
  return async () => {
    const codes = video.readyState >= video.HAVE_CURRENT_DATA ? await detector.detect(video) : [];
    return codes.map(({ rawValue }) => rawValue);
  };
}

export const BarcodeScanner = (props: ScannerProps) => <CodeReader {...props} begin={begin} />;
