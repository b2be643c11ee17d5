import type { ComponentType } from 'react';
import { FlashAuto, FlashOff, FlashOn } from '@/generated/icons/signs';
import type { IconProps } from '@/media/icons/model/IconData';
import type { FlashMode } from '@/platform/camera/types';

export interface FlashEntry {
  mode: FlashMode;
  svg: ComponentType<IconProps>;
}

/** The flash modes in the order in which the flash button goes through them. */
export const typeFlash: readonly FlashEntry[] = [
  { mode: 'auto', svg: FlashAuto },
  { mode: 'on', svg: FlashOn },
  { mode: 'off', svg: FlashOff },
];
