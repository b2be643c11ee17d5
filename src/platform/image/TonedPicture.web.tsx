/*
 * Shows the picture with a CSS filter, and computes the same tone into a JPEG only when a capture
 * is asked for. The capture has the file's natural size, however small or cropped the picture is
 * shown.
 */
import { useImperativeHandle, useRef } from 'react';
import { lineOf } from './tone';
import type { Tone, TonedPictureProps } from './types';

/** Some browsers have no canvas filters, so each pixel is computed. */
async function draw(picture: HTMLImageElement, tone: Tone) {
  await picture.decode();
  const { slope, shift } = lineOf(tone);
  const canvas = document.createElement('canvas');
  canvas.width = picture.naturalWidth;
  canvas.height = picture.naturalHeight;
  const context = canvas.getContext('2d')!;
  context.drawImage(picture, 0, 0);
  const points = context.getImageData(0, 0, canvas.width, canvas.height);
  // Every fourth byte is the opacity and stays. The array clamps what leaves 0 to 255: at contrast
  // 1.5, 40 becomes 60 - 63.75 and is stored as 0.
  for (let index = 0; index < points.data.length; index += 1)
    if (index % 4 < 3) points.data[index] = points.data[index]! * slope + shift * 255;
  context.putImageData(points, 0, 0);
  const toned = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', 0.9));
  if (!toned) throw new Error('The picture could not be drawn');
  return URL.createObjectURL(toned);
}

export function TonedPicture({ uri, tone, ref }: TonedPictureProps) {
  const picture = useRef<HTMLImageElement>(null);
  // Without a dependency list the handle is renewed on each render, so a capture uses the current
  // tone.
  useImperativeHandle(ref, () => ({ capture: () => draw(picture.current!, tone) }));
  const filter = `brightness(${tone.brightness}) contrast(${tone.contrast})`;
  return <img ref={picture} src={uri} alt="" style={{ width: '100%', height: '100%', objectFit: 'cover', filter }} />;
}
