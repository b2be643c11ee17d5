/*
 * Draws a small disc in the token's size, which is an image for screen readers if it has a label.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

export interface BadgeDotProps {
  backgroundColor: string;
  borderWidth?: number;
  borderColor?: string;
  /** Without it screen readers ignore the dot. */
  accessibilityLabel?: string;
}

/**
 * The rest holds the background and the border, which `Box` takes as layout properties under the
 * same names.
 */
export function BadgeDot({ accessibilityLabel, ...colors }: BadgeDotProps) {
  const { badge } = useDesignSystem().componentTkn;
  return (
    <Box
      {...colors}
      width={badge.kuv_comp_badge_dot_size}
      height={badge.kuv_comp_badge_dot_size}
      borderRadius={badge.kuv_comp_badge_cornerRadius}
      accessible={!!accessibilityLabel}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
    />
  );
}
