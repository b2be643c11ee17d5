import { QRCanvas, rearCamera } from 'qr/dom.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { QrScannerProps } from './types';

const PAUSE_MS = 150;

/** Few browsers read codes themselves, so the pictures are read here. */
export function QrScanner({ onRead, onFailure }: QrScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    let isOpen = true;
    const look = async () => {
      const camera = await rearCamera(video.current!);
      const canvas = new QRCanvas();
      while (isOpen) {
        const text = await camera.readFrame(canvas);
        if (isOpen && typeof text === 'string') read(text);
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
      camera.stop();
    };
    look().catch(() => isOpen && fail());
    return () => {
      isOpen = false;
    };
  }, []);

  return <video ref={video} autoPlay playsInline muted style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
}
