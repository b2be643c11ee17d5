import type { ReactNode, Ref } from 'react';

export interface Size {
  width: number;
  height: number;
}

export interface Picture extends Size {
  uri: string;
}

/** An opened picture. The steps are queued and applied in order when it's rendered. */
export interface EditingContext {
  /** A missing side is computed from the aspect ratio. */
  resize(size: Partial<Size>): EditingContext;
  crop(area: Size & { originX: number; originY: number }): EditingContext;
  /** Clockwise. */
  rotate(degrees: number): EditingContext;
  /** Discards all steps. */
  reset(): EditingContext;
}

export type PictureFormat = 'jpeg' | 'png' | 'webp';

export interface PictureEditor {
  open(uri: string): EditingContext;
  /** Writes the edited picture to a new file. `compress` is its quality, from 0 to 1. */
  save(context: EditingContext, options: { format: PictureFormat; compress: number }): Promise<Picture>;
}

export interface PicturePicker {
  /** Lets the person pick a picture of the device; undefined when they cancel. */
  pick(): Promise<Picture | undefined>;
}

export interface CapturedViewHandle {
  /** Resolves with the URL of the picture. */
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
  /** In pixels. Phones capture the picture in this size; if it's unknown, as large as it's shown. */
  size?: Size;
  /** In points. */
  shown: Size;
  ref?: Ref<CapturedViewHandle>;
}

export interface CapturedViewProps {
  ref?: Ref<CapturedViewHandle>;
  children?: ReactNode;
}
