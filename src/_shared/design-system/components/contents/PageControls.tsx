/*
 * Draws a row of dots and reports it to screen readers as one progress bar. It keeps no state: the
 * owner passes the current page, as CardCarousel does after scrolling.
 */
import type { AccessibilityValue } from 'react-native';
import { translate } from '@/app/core/translate';
import type { SemanticColorKey } from '../../model/tokens/createSemanticTokens';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

interface PageControlsProps {
  /**
   * A total of 0 gives no dots, though the bar itself is still rendered.
   */
  total: number;
  /** From 0. */
  current: number;
  /** The colour of the other pages' dots. */
  variant?: SemanticColorKey;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /**
   * Replaces the default value as a whole. It is not merged with it, so pass now, min and max
   * together.
   */
  accessibilityValue?: AccessibilityValue;
}

/** A dot for each page, the current one being longer. */
export function PageControls({
  total,
  current,
  variant = 'kuv_sem_color_onSurface_muted',
  accessibilityLabel,
  accessibilityHint,
  accessibilityValue,
}: PageControlsProps) {
  const { pageControl } = useDesignSystem().componentTkn;
  // Half of this side is the corner radius of all dots, which makes the inactive ones circles.
  const side = pageControl.kuv_comp_pageControl_inactive_size;
  // A current page outside 0 to total - 1 matches no dot: with a total of 3, page 7 leaves all
  // three inactive. Many dots wrap onto further lines.
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      justifyContent="center"
      gap={pageControl.kuv_comp_pageControl_gap}
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={accessibilityLabel ?? translate('DS.ACCESSIBILITY.PAGES')}
      accessibilityHint={accessibilityHint}
      accessibilityValue={accessibilityValue ?? { now: current, min: 0, max: total }}
    >
      {Array.from({ length: total }, (_, page) => (
        <Box
          key={page}
          width={page === current ? pageControl.kuv_comp_pageControl_active_width : side}
          height={page === current ? pageControl.kuv_comp_pageControl_active_height : side}
          borderRadius={side / 2}
          backgroundColorKey={page === current ? 'kuv_sem_color_indicator_primary' : variant}
        />
      ))}
    </Box>
  );
}

PageControls.displayName = 'PageControls';
