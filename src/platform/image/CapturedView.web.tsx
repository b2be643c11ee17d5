import { useImperativeHandle, useRef } from 'react';
import type { CapturedViewProps } from './types';

/** Browsers can't capture a part of the page, but the picture inside can be drawn on a canvas with the same crop. */
async function draw(frame: HTMLElement) {
  const picture = frame.querySelector('img');
  if (!picture) throw new Error('There is no picture to capture');
  await picture.decode();
  const { naturalWidth, naturalHeight } = picture;
  const scale = Math.max(frame.clientWidth / naturalWidth, frame.clientHeight / naturalHeight);
  const [width, height] = [frame.clientWidth / scale, frame.clientHeight / scale];
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [width, height];
  canvas.getContext('2d')!.drawImage(picture, (width - naturalWidth) / 2, (height - naturalHeight) / 2);
  return canvas.toDataURL('image/jpeg', 0.9);
}

export function CapturedView({ ref, children }: CapturedViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({ capture: () => draw(frame.current!) }));
  return (
    <div ref={frame} style={{ display: 'flex', flex: 1 }}>
      {children}
    </div>
  );
}
