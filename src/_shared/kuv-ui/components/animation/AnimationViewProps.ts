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
  /** Shows a single frame from its middle. */
  isStill?: boolean;
  /** Called when the animation is visible. */
  onReady?: () => void;
  ref?: Ref<AnimationHandle>;
  /** The folder of the pictures that a bundled animation uses; phones only. */
  imageAssetsFolder?: string;
}
