import type { Ref } from 'react';
import type { Picture } from '../image/types';

export type FlashMode = 'auto' | 'on' | 'off';

export interface CameraHandle {
  /**
   * Takes what the camera sees. Where there is none, the person chooses a picture instead; nothing when they choose
   * none.
   */
  takePicture(): Promise<Picture | undefined>;
}

export interface CameraProps {
  flashMode?: FlashMode;
  ref?: Ref<CameraHandle>;
  /** The device has no camera, or something else is using it. */
  onFailure?: () => void;
}

/** Whether asking for the permission makes sense. */
export type HasCamera = () => Promise<boolean>;
