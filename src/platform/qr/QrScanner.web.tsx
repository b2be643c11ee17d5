import { QRCamera, QRCanvas } from 'qr/dom.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { QrScannerProps } from './types';

const PAUSE_MS = 150;
/** A resolution that is enough for a code that fills a third of the picture. */
const wanted = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } };

/** Few browsers can detect QR codes themselves, so the frames are decoded here. */
export function QrScanner({ onRead, onFailure }: QrScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    const look = async (stream: MediaStream) => {
      if (signal.aborted) return;
      const camera = new QRCamera(video.current!, stream);
      const canvas = new QRCanvas();
      while (!signal.aborted) {
        const text = await camera.readFrame(canvas, true);
        if (!signal.aborted && typeof text === 'string') read(text);
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
    };
    const start = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: wanted });
      await look(stream).finally(() => stream.getTracks().forEach((track) => track.stop()));
    };
    start().catch(() => signal.aborted || fail());
    return () => closing.abort();
  }, []);

  return <video ref={video} autoPlay playsInline muted style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
}
