import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { theme } from '@/_shared/design-system/model/kitTheme';

type KitColor = keyof typeof theme.colors;

interface ChipProps {
  label: string;
  icon?: AnyIcon;
  iconBg?: KitColor;
  iconColor?: KitColor;
  /** Of the disc on which the icon stands. */
  iconSize?: number;
  selected?: boolean;
  onPress: () => void;
}

/** A pill whose icon stands on a disc of its own. */
export function Chip({ label, icon, iconBg, iconColor = 'white-100', iconSize = 18, selected, onPress }: ChipProps) {
  const { colors } = theme;
  return (
    <CustomPressable
      accessibilityRole="button"
      accessibilityState={{ selected }}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: colors[selected ? 'blue-200' : 'grey-600'] }]}
    >
      {icon && (
        <View style={[styles.disc, { width: iconSize, height: iconSize, backgroundColor: iconBg && colors[iconBg] }]}>
          <IconMonochrome name={icon} size="xs" color={colors[iconColor]} />
        </View>
      )}
      <Typography variant="body_sm_bold" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </CustomPressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    maxWidth: '100%',
    paddingHorizontal: 14,
    borderRadius: 22,
  },
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: 999 },
  label: { flexShrink: 1, textTransform: 'capitalize' },
});
