import type { Ref } from 'react';
import type { AnimationSource } from './model/AnimationData';

export interface AnimationHandle {
  play(): void;
  pause(): void;
  /** Back to the first frame. */
  reset(): void;
}

export interface AnimationViewProps {
  source: AnimationSource;
  autoPlay?: boolean;
  loop?: boolean;
  /** Stays at a picture from its middle. */
  isStill?: boolean;
  /** Called when it's on the screen. */
  onReady?: () => void;
  ref?: Ref<AnimationHandle>;
  /** Where pictures lie that an animation of the app's own shows; phones only. */
  imageAssetsFolder?: string;
}
