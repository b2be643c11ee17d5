import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { ComponentRef, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { logger } from '@/app/core/logger';
import { IS_ANDROID } from '@/platform/platformFlags';
import type { AnimationViewProps } from './AnimationViewProps';
import { addressOf, type AnimationSource } from './model/AnimationData';

/** Android's player treats a `file:` URL as a network address, so it gets the plain path. */
function playable(source: AnimationSource) {
  const address = addressOf(source);
  const isFile = IS_ANDROID && address?.startsWith('file://');
  return isFile ? { uri: decodeURI(address!.slice('file://'.length)) } : (source as AnimationObject);
}

/** Plays an animation as large as its container. The player on phones supports all formats. */
export const AnimationView = ({ source, autoPlay, isStill, onReady, ref, ...rest }: AnimationViewProps) => (
  <LottieView
    {...rest}
    ref={ref as Ref<ComponentRef<typeof LottieView>>}
    source={playable(source)}
    autoPlay={autoPlay && !isStill}
    progress={isStill ? 0.5 : undefined}
    onAnimationLoaded={onReady}
    onAnimationFailure={(reason) => logger.warn('An animation cannot be played', reason)}
    style={StyleSheet.absoluteFill}
  />
);
