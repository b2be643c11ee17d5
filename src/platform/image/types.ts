import type { ReactNode, Ref } from 'react';

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

export interface PickedPicture extends Picture {
  mimeType?: string;
}

/** An opened picture. Its steps are done one after the other when it's rendered. */
export interface EditingContext {
  /** A missing side follows the other one. */
  resize(size: { width?: number; height?: number }): EditingContext;
  crop(area: { originX: number; originY: number; width: number; height: number }): EditingContext;
  /** Clockwise. */
  rotate(degrees: number): EditingContext;
  /** Back to the picture as it was opened. */
  reset(): EditingContext;
}

export type PictureFormat = 'jpeg' | 'png' | 'webp';

export interface PictureEditor {
  open(uri: string): EditingContext;
  /** Writes the edited picture to a new file. `compress` is its quality, from 0 to 1. */
  save(context: EditingContext, options: { format: PictureFormat; compress: number }): Promise<Picture>;
}

export interface PicturePicker {
  /** Lets the person choose a picture of the device; nothing when they choose none. */
  pick(): Promise<PickedPicture | undefined>;
}

export interface CapturedViewHandle {
  /** The address of the picture. */
  capture(): Promise<string>;
}

/** 1 leaves a picture as it is. */
export interface Tone {
  brightness: number;
  contrast: number;
}

export interface TonedPictureProps {
  uri: string;
  tone: Tone;
  ref?: Ref<CapturedViewHandle>;
}

export interface CapturedViewProps {
  ref?: Ref<CapturedViewHandle>;
  children?: ReactNode;
}
