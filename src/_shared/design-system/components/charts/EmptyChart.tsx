/*
 * Centres an illustration and a text below it where a chart has nothing to draw.
 */
import { translate } from '@/app/core/translate';
import { Box } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { Illustration } from '../icon/Illustration';
import { Typography } from '../Typography';

/** Replaces the axes of a chart without data, with the same height. */
export function EmptyChart({ text }: { text?: string }) {
  const { spacing } = useDesignSystem().semanticTkn;
  // The translation steps in for a null or undefined text, not for an empty one. 208 is a minimum:
  // a long text makes the box grow.
  return (
    <Box minHeight={208} alignItems="center" justifyContent="center" gap={spacing.kuv_sem_spacing_sm}>
      <Illustration name="NO_DATA" />
      <Typography variant="body_md_regular" textAlign="center" colorKey="kuv_sem_color_onSurface_secondary">
        {text ?? translate('DS.CHART.EMPTY')}
      </Typography>
    </Box>
  );
}
