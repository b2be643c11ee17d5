/*
 * Shows the average water intake as a ring with the amount in its middle, next to a text that
 * judges it. The percentage fills the ring, while `level` alone selects the colours and the text,
 * so this card does no grading of its own.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { CircularProgressIndicator } from '@/_shared/kuv-ui/components/visuals/CircularProgressIndicator';
import { translate } from '@/app/core/translate';
import { fixedText } from '@/app/core/units';
import type { AverageIntake } from '../model/statistics';
import { averageIntakeChartColor, averageIntakeDescriptionBackgroundColor } from '../model/waterColors';

/**
 * `amount` is in millilitres and is shown in litres with one decimal, whatever unit the user has
 * chosen: 1500 is shown as 1.5 l. The non-breaking space keeps the number and its unit on one
 * line.
 */
export function AverageIntakeCard({ amount, percentage, level }: AverageIntake) {
  // `level` is a key of both colour tables and a part of the text key, so a new level needs an
  // entry in each of the three.
  const { primary, secondary } = averageIntakeChartColor[level];
  // Also names the ring for screen readers, which would otherwise have no text for it.
  const title = translate('WIDGET.WATER_TRACKING_STATISTICS.AVERAGE_INTAKE_TITLE');
  return (
    <CardFrame padding={16} gap={12} borderRadiusKey="kuv_sem_border_radius_lg">
      <Typography variant="body_md_bold" headingLevel={3}>
        {title}
      </Typography>
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Box alignItems="center" justifyContent="center">
          <CircularProgressIndicator
            size={85}
            arcWidth={9}
            percentage={percentage}
            colorIndicator={primary}
            secondaryColor={secondary}
            accessibilityLabel={title}
          />
          <Box position="absolute">
            <Typography variant="body_md_bold" color={primary}>{`${fixedText(amount / 1000, 1)}\u00A0l`}</Typography>
          </Box>
        </Box>
        <Box flex={1} padding={12} borderRadius={12} backgroundColor={averageIntakeDescriptionBackgroundColor[level]}>
          <Typography variant="body_sm_regular">
            {translate(`WIDGET.WATER_TRACKING_STATISTICS.AVERAGE_INTAKE_${level}_LEVEL`)}
          </Typography>
        </Box>
      </Box>
    </CardFrame>
  );
}
