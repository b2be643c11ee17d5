import { addressOf, type AnimationData } from './model/AnimationData';
import { OwnAnimation, type OwnAnimationProps } from './OwnAnimation';
import { useBlobImage } from './useBlobImage';
import { useFileCache } from './useFileCache';
import { useMovement } from './useMovement';

interface CachedLottieViewProps extends OwnAnimationProps {
  /** Plays in place of `source`, which isn't loaded then. */
  sourceWithoutUri?: AnimationData;
  /** How many minutes a copy in the cache can be shown; for ever if not given. */
  ttl?: number;
}

/** Plays an animation that comes with the app, or one that the cloud offers, from the copy on the device. */
export function CachedLottieView({ source, sourceWithoutUri, ttl, ...animation }: CachedLottieViewProps) {
  const isAbsent = useMovement(animation.isEssential, animation.still !== undefined) === 'absent';
  const address = sourceWithoutUri || isAbsent ? undefined : addressOf(source);
  const copy = useFileCache(address, ttl);
  const { content } = useBlobImage(address, true, true);

  const downloaded =
    typeof content === 'object' ? (content.file as AnimationData | undefined) : content && { uri: content };
  const own = sourceWithoutUri ?? (source && !('uri' in source) ? source : undefined);
  return (
    <OwnAnimation key={address} {...animation} source={own ?? (downloaded || (copy ? { uri: copy } : undefined))} />
  );
}
