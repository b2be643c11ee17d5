/*
 * Draws the loading state that belongs to IllustratedCard, with one flag for each part.
 * FeatureCard and HighlightCard pass it the same frame values as the real card.
 */
import { Box, type BoxProps } from '../Box';
import { SkeletonBlock } from '../layout/SkeletonBlock';
import { SkeletonFrame } from '../layout/SkeletonFrame';
import { SkeletonLine } from '../layout/SkeletonLine';

export interface IllustratedSkeletonProps {
  /** Which parts the card will have. */
  illustrationName?: boolean;
  title?: boolean;
  description?: boolean;
  buttons?: boolean;
  accessibilityLabel?: string;
}

/**
 * Lets callers set box props such as padding and minWidth beside the flags.
 */
interface FrameProps extends BoxProps {
  titleWidth?: BoxProps['width'];
}

export function IllustratedSkeleton(props: IllustratedSkeletonProps & FrameProps) {
  // The flags are removed so that the rest holds frame props and the accessibility label, which go
  // to the SkeletonFrame. A titleWidth of "50%" halves the title line only.
  const { illustrationName, title, description, buttons, titleWidth = '100%', ...frame } = props;
  return (
    <SkeletonFrame {...frame}>
      <Box flex={1}>
        {illustrationName && <SkeletonBlock width={64} height={64} borderRadius={12} />}
        {title && <SkeletonLine height={20} width={titleWidth} />}
        {description && (
          <>
            <SkeletonLine height={12} />
            <SkeletonLine height={12} />
            <SkeletonLine height={12} />
          </>
        )}
        {buttons && <SkeletonLine height={44} />}
      </Box>
    </SkeletonFrame>
  );
}

IllustratedSkeleton.displayName = 'Skeleton';
