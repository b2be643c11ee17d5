/*
 * Draws a bar that is filled to a percentage, under a row with its label and texts.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Typography } from '@/_shared/design-system/components/Typography';
import { paintOf, type ChartColor } from '../model/LegendItem';

interface ShareBarProps {
  label: string;
  /** Stands under the label. */
  note?: string;
  /** Stands opposite the label. */
  text?: string;
  /**
   * The width stops at 100, so 130 fills the bar and no more, and NaN counts as 0. `text` isn't
   * derived from it, so the caller has to keep the two in step.
   */
  percent: number;
  color?: ChartColor;
}

export const ShareBar = ({ label, note, text, percent, color = 'blue-100' }: ShareBarProps) => (
  <Box gap={6} accessible>
    <Box flexDirection="row" gap={8}>
      <Box flex={1}>
        <Typography variant="body_sm_bold">{label}</Typography>
        {!!note && <Typography variant="body_xs_regular">{note}</Typography>}
      </Box>
      {!!text && <Typography variant="body_sm_regular">{text}</Typography>}
    </Box>
    <Box height={10} borderRadius={5} overflow="hidden" backgroundColorKey="kuv_sem_color_surface_mid">
      <Box height={10} borderRadius={5} width={`${Math.min(100, percent || 0)}%`} backgroundColor={paintOf(color)} />
    </Box>
  </Box>
);
