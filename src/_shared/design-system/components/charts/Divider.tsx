/*
 * Draws a full-width Box as thin as the border weight token.
 */
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';

export interface DividerProps {
  /**
   * Completes the colour key: 'secondary' gives kuv_sem_color_stroke_divider_secondary, so a new
   * variant needs a matching token.
   */
  variant?: 'primary' | 'secondary';
}

/** The line between two rows. */
export function Divider({ variant = 'primary' }: DividerProps) {
  const { borders } = useDesignSystem().semanticTkn;
  return (
    <Box
      height={borders.kuv_sem_border_weight_1}
      width="100%"
      backgroundColorKey={`kuv_sem_color_stroke_divider_${variant}`}
    />
  );
}

Divider.displayName = 'Divider';
