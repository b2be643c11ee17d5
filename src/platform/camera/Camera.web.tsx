/*
 * Shows the camera's stream in a video element and takes pictures from the frame on view. The
 * stream is opened when the component mounts and its tracks are stopped when it unmounts.
 * `takePicture` draws the current frame on a canvas and returns it as a JPEG, or turns to the
 * picture picker while there is no frame.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { picturePicker } from '../image/picturePicker';
import type { CameraProps } from './types';

/**
 * These are wishes, not conditions: a device with only a front camera or a smaller picture still
 * gives a stream.
 */
const wanted = { facingMode: 'environment', width: { ideal: 1920 }, height: { ideal: 1920 } };

async function shoot(video: HTMLVideoElement) {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.95));
  if (!picture) throw new Error('The camera gave no picture');
  return { uri: URL.createObjectURL(picture), width: canvas.width, height: canvas.height };
}

/** How long a camera needs to adjust its exposure. */
const LIGHT_MS = 400;

/** Few browsers can switch on a camera's light. In all others the picture is taken without it. */
async function light(video: HTMLVideoElement, torch: boolean) {
  const [track] = (video.srcObject as MediaStream).getVideoTracks();
  if (!track || !('torch' in track.getCapabilities())) return;
  // A refusal is swallowed, so that the picture is still taken, without the light.
  await track.applyConstraints({ advanced: [{ torch } as MediaTrackConstraintSet] }).catch(() => undefined);
  if (torch) await new Promise((resolve) => setTimeout(resolve, LIGHT_MS));
}

/** The preview of the device's camera. */
export function Camera({ flashMode, ref, setHasCamera }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Calls the latest `setHasCamera` without making it a dependency of the effect, which would
  // reopen the camera whenever it changed.
  const fail = useEffectEvent(() => setHasCamera?.(false));

  useEffect(() => {
    let isOpen = true;
    let stream: MediaStream | undefined;
    const stop = () => stream?.getTracks().forEach((track) => track.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({ video: wanted });
      // The person may leave while the browser still asks for permission. The cleanup has then run
      // without a stream to stop, so it's stopped here, or the camera would stay on.
      if (isOpen) video.current!.srcObject = stream;
      else stop();
    };
    start().catch(() => isOpen && fail());
    return () => {
      isOpen = false;
      stop();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      const seen = video.current;
      // The width is 0 until the stream has delivered its dimensions, and stays so if the camera
      // was refused.
      if (!seen?.videoWidth) return picturePicker.pick();
      if (flashMode === 'on') await light(seen, true);
      const picture = await shoot(seen);
      // Not awaited, as the picture is already taken and needn't wait for the light to go out.
      if (flashMode === 'on') void light(seen, false);
      return picture;
    },
  }));

  return <video ref={video} autoPlay playsInline muted style={{ width: '100%', height: '100%', objectFit: 'cover' }} />;
}
