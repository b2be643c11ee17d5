/*
 * Draws a pressable tile with a round icon badge above a title. While loading, a skeleton takes
 * its place; otherwise the disabled state picks the colours of badge, icon and title, and the
 * frame gets both the press handler and the disabled flag.
 */
import type { AnyIcon } from '../../model/AnyIcon';
import { Box, type BoxProps } from '../Box';
import { useDesignSystem } from '../DesignSystemProvider';
import { IconMonochrome } from '../icon/IconMonochrome';
import { Typography } from '../Typography';
import { CardFrame } from './CardFrame';
import { WidgetSkeleton } from './WidgetSkeleton';

interface WidgetCardProps {
  title: string;
  iconMonochromeName: AnyIcon;
  width?: BoxProps['width'];
  onPress?: () => void;
  isDisabled?: boolean;
  isLoading?: boolean;
}

/** A small helper of the home screen. */
export function WidgetCard({ title, iconMonochromeName, width, onPress, isDisabled, isLoading }: WidgetCardProps) {
  const { colors, borders, icons, sizes, spacing } = useDesignSystem().semanticTkn;
  // This return has to stay below the hook, since React needs the same hooks in the same order on
  // every render. The default width, minimum height, padding and corner radius are repeated in
  // WidgetSkeleton: change them in both, or the tile changes its shape when loading ends.
  if (isLoading) return <WidgetSkeleton width={width} />;
  // The title uses this colour only when disabled; otherwise it gets undefined and Typography
  // decides.
  const color = isDisabled ? colors.kuv_sem_color_state_onDisabledContainer : colors.kuv_sem_color_onIndicator_tertiary;
  return (
    <CardFrame
      width={width ?? sizes.kuv_sem_size_164}
      maxWidth="100%"
      flexGrow={1}
      minHeight={sizes.kuv_sem_size_104}
      justifyContent="space-between"
      gap={spacing.kuv_sem_spacing_lg}
      padding={spacing.kuv_sem_spacing_lg}
      borderRadius={borders.kuv_sem_border_radius_md}
      onPress={onPress}
      isDisabled={isDisabled}
    >
      <Box
        width={icons.kuv_sem_icon_lg}
        height={icons.kuv_sem_icon_lg}
        alignSelf="flex-end"
        alignItems="center"
        justifyContent="center"
        borderRadius={borders.kuv_sem_border_radius_round}
        backgroundColorKey={isDisabled ? 'kuv_sem_color_state_disabledContainer' : 'kuv_sem_color_indicator_tertiary'}
      >
        <IconMonochrome name={iconMonochromeName} color={color} />
      </Box>
      <Typography variant="body_sm_bold" color={isDisabled ? color : undefined}>
        {title}
      </Typography>
    </CardFrame>
  );
}

WidgetCard.displayName = 'Cards.WidgetCard';
