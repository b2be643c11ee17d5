import type { Ref } from 'react';
import type { Picture } from '../image/types';

export type FlashMode = 'auto' | 'on' | 'off';

export interface CameraHandle {
  /** Takes a picture. Without a camera the person picks a file instead; undefined when they cancel. */
  takePicture(): Promise<Picture | undefined>;
}

export interface CameraProps {
  flashMode?: FlashMode;
  ref?: Ref<CameraHandle>;
  /** Told "false" if the device has no camera or another app is using it, and "true" once it works. */
  setHasCamera?: (has: boolean) => void;
}

export interface ScannerProps {
  /** Called with the text of every code in view, repeatedly while it stays there. */
  onRead: (text: string) => void;
  /** The device has no camera, or another app is using it. */
  onFailure: () => void;
}

/** Whether asking for the permission makes sense. */
export type HasCamera = () => Promise<boolean>;
