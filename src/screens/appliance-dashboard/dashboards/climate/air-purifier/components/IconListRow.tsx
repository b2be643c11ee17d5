/*
 * Draws a list row with an icon, one or two lines of text and an optional icon at the end. Only
 * the part after the first icon reacts to presses. The title has three uses: it's the visible
 * text, the accessibility label and the test id.
 */
import { StyleSheet, View } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';
import { colors as legacy } from '@/_shared/design-system/model/legacyColors';

interface IconListRowProps {
  title: string;
  /**
   * An empty text is treated like a missing one, so no blank line is drawn.
   */
  subtitle?: string;
  icon: AnyIcon;
  /**
   * Lies inside the pressable part, unlike `icon`.
   */
  rightIcon?: AnyIcon;
  onPress: () => void;
  disabledButton?: boolean;
  accessibilityHint?: string;
}

/** A row with white text, for a dark background. */
export function IconListRow({
  title,
  subtitle,
  icon,
  rightIcon,
  onPress,
  disabledButton,
  accessibilityHint,
}: IconListRowProps) {
  // Shared by both icons and both texts, so a disabled row is greyed as a whole.
  const color = disabledButton ? legacy.darkGrey : legacy.solidWhite;
  return (
    <View style={styles.row}>
      <IconMonochrome name={icon} color={color} />
      <CustomPressable
        accessibilityLabel={title}
        accessibilityHint={accessibilityHint}
        isDisabled={disabledButton}
        onPress={onPress}
        style={[styles.row, styles.grows]}
        testID={title}
      >
        <View style={styles.grows}>
          <Typography variant="body_md_bold" color={color} numberOfLines={1}>
            {title}
          </Typography>
          {!!subtitle && (
            <Typography variant="body_sm_regular" color={color} numberOfLines={1}>
              {subtitle}
            </Typography>
          )}
        </View>
        {rightIcon && <IconMonochrome name={rightIcon} size="md" color={color} />}
      </CustomPressable>
    </View>
  );
}

/**
 * `row` is used for the outer view and for the pressable in it, which gives the pressable the full
 * minimum height too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  grows: { flex: 1 },
});
