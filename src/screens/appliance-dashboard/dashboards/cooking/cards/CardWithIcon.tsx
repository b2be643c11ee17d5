/*
 * Draws a pressable row with an icon, a title, an optional description and a chevron. The card
 * keeps no state: a press just calls onPress, and the owner has to pass the selected flag again to
 * change the colours.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { CardFrame } from '@/_shared/design-system/components/cards/CardFrame';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors } from '@/_shared/design-system/model/legacyColors';

interface CardWithIconProps {
  icon: AnyIcon;
  title: string;
  /**
   * An empty text counts as none, so no blank line is drawn for it.
   */
  description?: string;
  /**
   * Turns text and icons white on a coloured ground; otherwise the frame is given no background
   * colour.
   */
  selected?: boolean;
  onPress: () => void;
  testID?: string;
}

/** A wide card that opens another page. */
export function CardWithIcon({ icon, title, description, selected = false, onPress, testID }: CardWithIconProps) {
  const color = selected ? colors.solidWhite : colors.mineShaft;
  return (
    <CardFrame
      flexDirection="row"
      alignItems="center"
      gap={12}
      paddingHorizontal={12}
      paddingVertical={16}
      borderRadius={10}
      backgroundColor={selected ? colors.veniceBlu : undefined}
      onPress={onPress}
      testID={testID}
    >
      <IconMonochrome name={icon} size="lg" color={color} />
      <Box flex={1} gap={2}>
        <Typography variant="body_md_bold" color={color}>
          {title}
        </Typography>
        {!!description && (
          <Typography variant="body_sm_regular" color={color}>
            {description}
          </Typography>
        )}
      </Box>
      <IconMonochrome name="icon.common.chevron-right" color={color} />
    </CardFrame>
  );
}
