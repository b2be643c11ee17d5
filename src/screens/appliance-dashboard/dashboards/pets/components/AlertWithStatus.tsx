/*
 * Shows a pressable card with a small pie chart beside a text. The view box puts the origin in the
 * middle and reaches from -1 to 1, so the slices are drawn for a circle of radius 1. The turn by
 * -90 degrees moves the angle zero from the right to the top.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Path, Svg } from '@/media/icons/Svg';
import { getCircleSlices } from '../model/circleSlices';

interface AlertWithStatusProps {
  /**
   * Without a title, or with an empty one, only the text is shown.
   */
  textTitle?: string;
  text: string;
  /**
   * The colour is for the progress; the rest of the circle gets a fixed one.
   */
  circleProps: { percent: number; sliceColor: string };
  onPress: () => void;
}

/** A short text with a pie chart for the progress. */
export const AlertWithStatus = ({ textTitle, text, circleProps, onPress }: AlertWithStatusProps) => (
  <CardFrame onPress={onPress} flexDirection="row" alignItems="center" gap={8} padding={12} borderRadius={16}>
    <Box width={40} height={40} alignItems="center" justifyContent="center">
      <Svg width={28} height={28} viewBox="-1 -1 2 2" style={{ transform: [{ rotate: '-90deg' }] }}>
        {getCircleSlices(circleProps.percent, circleProps.sliceColor, colors.pampas).map(({ path, color }) => (
          <Path key={path} d={path} fill={color} />
        ))}
      </Svg>
    </Box>
    <Box flexShrink={1} gap={4}>
      {!!textTitle && <Typography variant="body_md_bold">{textTitle}</Typography>}
      <Typography variant="body_md_regular">{text}</Typography>
    </Box>
  </CardFrame>
);
