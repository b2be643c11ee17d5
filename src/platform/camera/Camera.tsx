import { CameraView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { picturePicker } from '../image/picturePicker';
import type { CameraProps } from './types';

/** The back camera's preview, as large as its container. The permission must have been granted. */
export function Camera({ flashMode = 'auto', ref, setHasCamera }: CameraProps) {
  const camera = useRef<CameraView>(null);
  const isMissing = useRef(false);
  const tell = (has: boolean) => {
    isMissing.current = !has;
    setHasCamera?.(has);
  };
  useImperativeHandle(ref, () => ({
    async takePicture() {
      if (isMissing.current) return picturePicker.pick();
      const taken = await camera.current?.takePictureAsync();
      return taken && { uri: taken.uri, width: taken.width, height: taken.height };
    },
  }));
  return (
    <CameraView
      ref={camera}
      style={{ flex: 1 }}
      facing="back"
      flash={flashMode}
      // The app stays upright when the phone is turned, but its pictures have to follow. Android's always do.
      responsiveOrientationWhenOrientationLocked
      onMountError={() => tell(false)}
      // Another app may only have borrowed it.
      onCameraReady={() => tell(true)}
    />
  );
}
