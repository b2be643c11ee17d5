import { BarcodeDetector, prepareZXingModule, purgeZXingModule } from 'barcode-detector/ponyfill';
import { useEffect, useEffectEvent, useRef } from 'react';
import engine from 'zxing-wasm/reader/zxing_reader.wasm';
import { logger } from '@/app/core/logger';
import type { BarcodeScannerProps } from './types';

const PAUSE_MS = 150;
const wanted = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } };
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

/** Few browsers can detect barcodes themselves, so the frames are decoded here. */
export function BarcodeScanner({ onRead, onFailure }: BarcodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    const seen = video.current!;
    const closing = new AbortController();
    const { signal } = closing;
    const look = async (stream: MediaStream) => {
      if (signal.aborted) return;
      seen.srcObject = stream;
      const detector = await loadDetector();
      while (!signal.aborted) {
        const codes = seen.readyState >= seen.HAVE_CURRENT_DATA ? await detector.detect(seen) : [];
        if (!signal.aborted) codes.forEach(({ rawValue }) => read(rawValue));
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
    };
    const start = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: wanted });
      await look(stream).finally(() => stream.getTracks().forEach((track) => track.stop()));
    };
    start().catch((error: unknown) => {
      if (signal.aborted) return;
      logger.warn('Barcodes could not be read', error);
      fail();
    });
    return () => closing.abort();
  }, []);

  return <video ref={video} autoPlay playsInline muted style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
}
