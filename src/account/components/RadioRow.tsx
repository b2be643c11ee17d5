/*
 * Draws one row to choose from, with an optional icon before the label and a radio mark at the
 * end. The row keeps no state: whoever renders it says whether it's chosen and changes that on a
 * press, so it's up to the list that just one row is chosen.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { IconMonochromeName } from '@/media/icons/model/monochromeIcons';

interface RadioRowProps {
  label: string;
  /**
   * Sets the mark, its colour and the checked state for screen readers alike.
   */
  isChosen: boolean;
  /**
   * Also called for a press on the row that's already chosen.
   */
  onPress: () => void;
  icon?: IconMonochromeName;
  testID?: string;
}

/** An entry of a list in which one holds. */
export function RadioRow({ label, isChosen, onPress, icon, testID }: RadioRowProps) {
  return (
    <Box
      testID={testID}
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{ checked: isChosen }}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      gap={12}
      minHeight={56}
      paddingHorizontal={16}
      borderRadiusKey="kuv_sem_border_radius_md"
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      {icon && <IconMonochrome name={icon} />}
      <Box flex={1}>
        <Typography variant="body_md_regular">{label}</Typography>
      </Box>
      <IconMonochrome
        name={isChosen ? 'icon.common.icon-radio-filled' : 'icon.common.icon-radio-blank'}
        colorKey={isChosen ? 'kuv_sem_color_accent_primary' : 'kuv_sem_color_onSurface_secondary'}
      />
    </Box>
  );
}
