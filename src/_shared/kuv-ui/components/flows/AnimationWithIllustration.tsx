/*
 * Draws an illustration in the middle of a ring whose colour and movement tell the status. The
 * full ring is always there as a ground, and while something is in progress an arc of the same
 * radius turns on top of it. After a failure, or with reduced motion, only the still ring remains.
 */
import { StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { Illustration } from '@/_shared/design-system/components/icon/Illustration';
import type { IllustrationName } from '@/media/icons/model/illustrations';
import { arc, ring } from '@/media/icons/model/shapes';
import { Path, Svg } from '@/media/icons/Svg';
import { useReducedMotion } from '@/platform/motion/useReducedMotion';
import { Turning } from '../search/Turning';

interface AnimationWithIllustrationProps {
  illustrationName: IllustrationName;
  /** "brand" while something is in progress, "danger" after a failure. */
  animationStatus?: 'brand' | 'danger';
}

const SIZE = 232;
const MIDDLE = SIZE / 2;
/**
 * The stroke of 4 is centred on its path. With a middle of 116 the radius is 112, so the line
 * reaches out to 114 and isn't cut off by the box.
 */
const RADIUS = MIDDLE - 4;

/**
 * Fills its parent absolutely, so that several rings lie exactly on top of each other and take no
 * room from the illustration.
 */
const Ring = ({ d, color }: { d: string; color: string }) => (
  <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
    <Path d={d} fill="none" stroke={color} strokeWidth={4} strokeLinecap="round" />
  </Svg>
);

/** A picture inside a ring that shows the status. */
export function AnimationWithIllustration(props: AnimationWithIllustrationProps) {
  const { illustrationName, animationStatus = 'brand' } = props;
  const { colors } = useDesignSystem().semanticTkn;
  // Only an explicit false allows movement; any other answer keeps the ring still.
  const isCalm = useReducedMotion() !== false;
  const isDanger = animationStatus === 'danger';
  const ground = isDanger ? colors.kuv_sem_color_state_error : colors.kuv_sem_color_indicator_tertiary;
  return (
    <Box width={SIZE} height={SIZE} alignItems="center" justifyContent="center" alignSelf="center">
      <Ring d={ring(MIDDLE, MIDDLE, RADIUS)} color={ground} />
      {!isDanger && !isCalm && (
        <Turning seconds={1.6}>
          <Ring d={arc(MIDDLE, MIDDLE, RADIUS, 0, 90)} color={colors.kuv_sem_color_indicator_primary} />
        </Turning>
      )}
      <Illustration name={illustrationName} size="lg" />
    </Box>
  );
}

AnimationWithIllustration.displayName = 'AnimationWithIllustration';
