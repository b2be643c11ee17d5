/*
 * Renders a label, with an icon before it if there is one, as a chip that acts as a checkbox. Each
 * chip stands for itself, so a parent can allow one choice or several. It holds no state: a press
 * calls `onPress`, and the look changes with the next `isSelected`.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface SectionItemChipProps {
  /**
   * Used three times: as the visible text, as the accessibility label and as the `testID` of the
   * text.
   */
  label: string;
  isSelected?: boolean;
  isDisabled?: boolean;
  icon?: IconName;
  onPress?: () => void;
  /**
   * Comes last in the list of styles, so it overrides the selected and disabled looks too.
   */
  customStyle?: StyleProp<ViewStyle>;
}

/** One of the choices of a section, as a chip. */
export const SectionItemChip = memo(function SectionItemChip(props: SectionItemChipProps) {
  const { label, isSelected = false, isDisabled = false, icon, onPress, customStyle } = props;
  // Depends on the selection alone, so a disabled chip that is selected still has the blue text.
  const color = isSelected ? colors.veniceBlu : colors.mineShaft;
  return (
    <CustomPressable
      accessibilityRole="checkbox"
      accessibilityLabel={label}
      accessibilityState={{ checked: isSelected }}
      isDisabled={isDisabled}
      onPress={() => onPress?.()}
      style={[styles.chip, isSelected && styles.selected, isDisabled && styles.disabled, customStyle]}
      pressableStyle={styles.pressed}
    >
      <View style={styles.row}>
        {icon && <IconSvgChar iconName={icon} style={[styles.icon, { color }]} />}
        <TypedText testID={label} type="DESCRIPTION_BOLD" color={color} style={styles.label}>
          {label}
        </TypedText>
      </View>
    </CustomPressable>
  );
});

/**
 * `disabled` is applied after `selected`, so its background wins when both hold. Both make the
 * border transparent rather than remove it, which keeps the chip's size. `maxWidth` on the row and
 * `flexShrink` on the label let a long label wrap within the chip.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 34,
    marginEnd: 8,
    marginBottom: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.darkGrey,
    borderRadius: 8,
  },
  selected: { borderColor: colors.transparent, backgroundColor: colors.botticelli },
  disabled: { borderColor: colors.transparent, backgroundColor: colors.disabled },
  pressed: { borderRadius: 8, backgroundColor: colors.lightGrayAlpha2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, maxWidth: '100%' },
  icon: { fontSize: 24 },
  label: { flexShrink: 1, textAlign: 'center', fontFamily: families.bold, lineHeight: 18 },
});
