/*
 * Lays out a label, with an optional dot before it, on a rounded background. The other badges with
 * text pass their colours to it, so a change of the layout here affects them all.
 */
import type { AccessibilityState } from 'react-native';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Typography } from '../Typography';
import { useFont } from '../useFont';
import { BadgeDot } from './BadgeDot';

export interface BadgeExtendedProps {
  label: string;
  backgroundColor: string;
  color: string;
  /** A dot before the label. */
  hasDot?: boolean;
  /** The horizontal padding, if it isn't the default. */
  innerX?: number;
  accessibilityLabel?: string;
  accessibilityState?: AccessibilityState;
}

/** A short text on a coloured pill, which is never narrower than it is high. */
export function BadgeExtended(props: BadgeExtendedProps) {
  const { label, backgroundColor, color, hasDot, accessibilityLabel = label, accessibilityState } = props;
  const { badge } = useDesignSystem().componentTkn;
  // `??` keeps the 0 that `BadgeDigit` passes; `||` would bring the default padding back.
  const innerX = props.innerX ?? badge.kuv_comp_badge_label_innerX;
  // The height of one line, used as the minimum width so that a single character gets a disc. A
  // line height of 16 with an `innerY` of 2 would give 16 + 2 × 2 = 20.
  const height = useFont({ variant: 'body_xs_bold' }).lineHeight + 2 * badge.kuv_comp_badge_label_innerY;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      alignSelf="flex-start"
      maxWidth="100%"
      minWidth={height}
      gap={badge.kuv_comp_badge_label_gap}
      paddingHorizontal={innerX}
      paddingVertical={badge.kuv_comp_badge_label_innerY}
      borderRadius={badge.kuv_comp_badge_cornerRadius}
      backgroundColor={backgroundColor}
      accessible
      accessibilityRole="image"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={accessibilityState}
    >
      {hasDot && <BadgeDot backgroundColor={color} />}
      <Typography variant="body_xs_bold" color={color} textAlign="center" style={{ flexShrink: 1 }}>
        {label}
      </Typography>
    </Box>
  );
}
