/*
 * Draws a pressable row with an icon, a bold title, a state text below it and a chevron. It holds
 * no state of its own: the caller supplies the texts and the press handler.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

interface StateRowProps {
  icon: AnyIcon;
  title: string;
  /** The status text, coloured if `isActive`. */
  state: string;
  /**
   * Changes nothing but the colour; an inactive row can still be pressed.
   */
  isActive: boolean;
  onPress: () => void;
  testID: string;
}

/** A row for something that controls the heater automatically, with a link to its settings. */
export function StateRow({ icon, title, state, isActive, onPress, testID }: StateRowProps) {
  const { colors } = useDesignSystem().semanticTkn;
  // Shared by the icon and the state text so that they always match. The title and the chevron
  // aren't given this colour.
  const color = isActive ? colors.kuv_sem_color_accent_primary : colors.kuv_sem_color_onSurface_secondary;
  return (
    <ItemFrame onPress={onPress} testID={testID}>
      <IconMonochrome name={icon} size="md" color={color} />
      <Box flex={1}>
        <Typography variant="body_md_bold">{title}</Typography>
        <Typography variant="body_sm_bold" color={color}>
          {state}
        </Typography>
      </Box>
      <IconMonochrome name="icon.common.chevron-right" />
    </ItemFrame>
  );
}
