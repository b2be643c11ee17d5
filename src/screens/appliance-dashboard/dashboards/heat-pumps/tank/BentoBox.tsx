/*
 * Draws a pressable card with an icon tile, a title, a description, an optional temperature and a
 * trailing icon. The caller supplies finished texts and the press handler; the card holds no state
 * of its own. The resting flag changes the colours of the tile, and the lock flag changes the
 * trailing icon, but neither affects the press.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { IconTile } from '@/_shared/design-system/components/icon/IconTile';
import { Remark } from '@/_shared/design-system/components/Remark';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { temperatureText } from '@/app/core/units';
import { IconNavigationLocked } from '@/generated/icons/kit';

interface BentoBoxProps {
  icon: AnyIcon;
  /** Uses a pale background, for something that isn't active yet. */
  isResting?: boolean;
  title: string;
  /**
   * Shown as given, so it has to be translated already. An empty string leaves the card with its
   * title and no further text.
   */
  description: string;
  /** In °C. */
  temperature?: string | number;
  /** Opens its settings. */
  onPress: () => void;
  /** The settings are currently read-only. */
  isLocked?: boolean;
  testID?: string;
}

/** A card for a mode that is running or comes next. */
export function BentoBox(props: BentoBoxProps) {
  // Both flags default to false, so a card without them has the accent colours and a chevron. A
  // temperature is hidden only when it is undefined; 0 is still shown.
  const { icon, isResting = false, title, description, temperature, onPress, isLocked = false, testID } = props;
  const { colors } = useDesignSystem().semanticTkn;
  return (
    <CardFrame
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={12}
      borderRadiusKey="kuv_sem_border_radius_lg"
      onPress={onPress}
      testID={testID}
    >
      <IconTile
        name={icon}
        iconSize="md"
        size={44}
        borderRadius={12}
        color={isResting ? colors.kuv_sem_color_onSurface_secondary : colors.kuv_sem_color_accent_primary}
        backgroundColor={isResting ? colors.kuv_sem_color_surface_mid : colors.kuv_sem_color_indicator_tertiary}
      />
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold">{title}</Typography>
        <Remark>{description}</Remark>
        {temperature !== undefined && <Typography variant="body_sm_bold">{temperatureText(temperature)}</Typography>}
      </Box>
      {isLocked ? <IconNavigationLocked /> : <IconMonochrome name="icon.common.chevron-right" size="sm" />}
    </CardFrame>
  );
}
