import { addressOf, type AnimationData } from './model/AnimationData';
import { OwnAnimation, type OwnAnimationProps } from './OwnAnimation';
import { useBlobImage } from './useBlobImage';
import { useFileCache } from './useFileCache';
import { useMovement } from './useMovement';

interface CachedLottieViewProps extends OwnAnimationProps {
  /** Played instead of `source`, which isn't loaded then. */
  sourceWithoutUri?: AnimationData;
  /** The maximum age of a cached copy in minutes; unlimited by default. */
  ttl?: number;
}

/** Plays a bundled animation, or one from the cloud by its cached copy. */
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
