import { useEffect, useEffectEvent, useRef } from 'react';
import { logger } from '@/app/core/logger';
import type { ScannerProps } from './types';

const PAUSE_MS = 150;
/** A resolution that is enough for a code that fills a third of the picture. */
const wanted = { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } };

interface CodeReaderProps extends ScannerProps {
  /** Called once the camera is open. It resolves with a function that reads the codes in the present frame. */
  begin: (video: HTMLVideoElement, stream: MediaStream) => Promise<() => Promise<readonly string[]>>;
}

/** Few browsers can detect codes themselves, so the frames of the camera's preview are decoded here. */
export function CodeReader({ begin, onRead, onFailure }: CodeReaderProps) {
  const video = useRef<HTMLVideoElement>(null);
  const read = useEffectEvent(onRead);
  const fail = useEffectEvent(onFailure);

  useEffect(() => {
    const seen = video.current!;
    const closing = new AbortController();
    const { signal } = closing;
    const look = async (stream: MediaStream) => {
      if (signal.aborted) return;
      const readFrame = await begin(seen, stream);
      while (!signal.aborted) {
        const codes = await readFrame();
        if (!signal.aborted) codes.forEach((code) => read(code));
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
    };
    const start = async () => {
      const stream = await navigator.mediaDevices.getUserMedia({ video: wanted });
      await look(stream).finally(() => stream.getTracks().forEach((track) => track.stop()));
    };
    start().catch((error: unknown) => {
      if (signal.aborted) return;
      logger.warn('Codes could not be read', error);
      fail();
    });
    return () => closing.abort();
  }, [begin]);

  return <video ref={video} autoPlay playsInline muted style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
}
