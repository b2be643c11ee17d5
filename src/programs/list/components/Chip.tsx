/*
 * Draws a pressable pill with an icon and one line of text, leaving the meaning of the press to
 * its parent.
 */
import { StyleSheet } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { theme } from '@/_shared/design-system/model/kitTheme';

interface ChipProps {
  label: string;
  icon: AnyIcon;
  onPress: () => void;
}

/** A chip for a recent search, which repeats it. */
export const Chip = ({ label, icon, onPress }: ChipProps) => (
  <CustomPressable onPress={onPress} style={styles.pill}>
    <IconMonochrome name={icon} size="xs" color={theme.colors['blue-100']} />
    <Typography variant="body_sm_bold" numberOfLines={1} style={styles.label}>
      {label}
    </Typography>
  </CustomPressable>
);

/**
 * The radius of 22 is half the height of 44, which makes the ends round; change them together.
 * `maxWidth` and the label's `flexShrink` belong together as well: a long search is cut off within
 * the pill and doesn't push it past its container.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    maxWidth: '100%',
    paddingHorizontal: 14,
    borderRadius: 22,
    backgroundColor: theme.colors['grey-600'],
  },
  label: { flexShrink: 1 },
});
