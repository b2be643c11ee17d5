/*
 * Reads QR codes from a browser's camera: `CodeReader` is given `begin`, which turns a video and
 * its stream into a function that reads one frame.
 */
import { QRCamera, QRCanvas } from 'qr/dom.js';
import { CodeReader } from '../camera/CodeReader';
import type { ScannerProps } from '../camera/types';

async function begin(video: HTMLVideoElement, stream: MediaStream) {
  const camera = new QRCamera(video, stream);
  const canvas = new QRCanvas();
  return async () => {
    const text = await camera.readFrame(canvas, true);
    // A frame without a text gives an empty list.
    return typeof text === 'string' ? [text] : [];
  };
}

export const QrScanner = (props: ScannerProps) => <CodeReader {...props} begin={begin} />;
