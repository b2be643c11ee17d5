/*
 * Lays two segments side by side in a bordered box and marks the one at `selectedIndex` as
 * checked. The component holds no state and doesn't report an index: each segment brings its own
 * `onPress`, and the parent answers by passing another `selectedIndex`. Colours and the corner
 * radius come from the design system at render time, while sizes are fixed in the styles below.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { useDesignSystem } from '@/_shared/design-system/components/DesignSystemProvider';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import type { AnyIcon } from '@/_shared/design-system/model/AnyIcon';

interface Segment {
  /**
   * Also read out as the label unless `accessibilityLabel` is given, so a segment with only an
   * icon needs that one.
   */
  title?: string;
  icon?: AnyIcon;
  /** For a segment without a title. */
  accessibilityLabel?: string;
  /**
   * Called for the checked half too, so the handler must cope with a choice that is already made.
   */
  onPress: () => void;
  disabled?: boolean;
}

interface ButtonSwitchProps {
  /**
   * The tuple type holds the number at two. The index doubles as the width of the dividing line, 0
   * for the first half and 1 for the second, so a third segment would get a line of 2.
   */
  items: readonly [Segment, Segment];
  /**
   * Without it neither half is checked.
   */
  selectedIndex?: number;
  /** Stands above it. */
  description?: string;
  /**
   * Applied last, so it can override the border and the radius.
   */
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** Two halves of which one is on, each with a title, an icon or both. */
export function ButtonSwitch({ items, selectedIndex, description, containerStyle, iconStyle }: ButtonSwitchProps) {
  const { colors, borders } = useDesignSystem().semanticTkn;
  const borderColor = colors.kuv_sem_color_stroke_outline_primary;
  return (
    <View style={styles.whole}>
      {!!description && <Typography variant="body_sm_bold">{description}</Typography>}
      <View
        role="radiogroup"
        accessibilityLabel={description}
        style={[styles.box, { borderColor, borderRadius: borders.kuv_sem_border_radius_md }, containerStyle]}
      >
        {items.map(({ title, icon, accessibilityLabel = title, onPress, disabled }, index) => {
          // Being disabled outranks being checked for the looks: such a half takes the disabled
          // colour and loses the accent fill, but is still announced as checked.
          const checked = index === selectedIndex;
          const enabledColor = checked ? colors.kuv_sem_color_onAccent_primary : colors.kuv_sem_color_onSurface_primary;
          const color = disabled ? colors.kuv_sem_color_state_disabled : enabledColor;
          return (
            <CustomPressable
              // oxlint-disable-next-line react/no-array-index-key -- the two keep their places
              key={index}
              accessibilityRole="radio"
              accessibilityLabel={accessibilityLabel}
              accessibilityState={{ checked }}
              isDisabled={disabled}
              onPress={onPress}
              style={[
                styles.half,
                { borderColor, borderStartWidth: index },
                checked && !disabled && { backgroundColor: colors.kuv_sem_color_accent_primary },
              ]}
            >
              {icon && (
                <View style={iconStyle}>
                  <IconMonochrome name={icon} color={color} />
                </View>
              )}
              {!!title && (
                <Typography variant="body_sm_bold" color={color} numberOfLines={1} style={styles.title}>
                  {title}
                </Typography>
              )}
            </CustomPressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the accent fill of a half to the rounded corners of the box. The
 * halves share the width equally through `flex: 1`, whatever their titles, and a long title stays
 * on one line.
 */
const styles = StyleSheet.create({
  whole: { gap: 8 },
  box: { flexDirection: 'row', minHeight: 48, borderWidth: 1, overflow: 'hidden' },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, padding: 8 },
  title: { textTransform: 'uppercase' },
});
