/*
 * Draws a small pressable box whose content is either a character or an icon. The flags for
 * selectable, selected and disabled decide which style layers are stacked, and `style` from the
 * caller comes last, so it wins. The component keeps no state: the parent passes in the selection
 * and changes it in `onPress`. Because of `memo`, it renders again only when a prop changes by
 * identity, which an inline function or style does each time.
 */
import { memo } from 'react';
import { StyleSheet, Text, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families, sizes } from '@/_shared/design-system/model/legacyTheme';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';

interface IconBoxProps {
  iconName?: IconName;
  iconColor?: string;
  /**
   * Changes the width of the icon, not the box, which stays 40 by 40 unless `style` says
   * otherwise.
   */
  iconSize?: number;
  /** Stands in place of the icon. */
  character?: string;
  onPress: () => void;
  /** Has its ground only while it's selected. */
  isSelectableBox?: boolean;
  isSelected?: boolean;
  isDisabled?: boolean;
  /**
   * True unless given. With false, a disabled box keeps its usual ground and gets no border, but
   * the icon still takes `disabledIconColor`.
   */
  withDisabledStyle?: boolean;
  disabledBoxColor?: string;
  disabledIconColor?: string;
  /**
   * Colours the character whenever `isSelected` is true, even without `isSelectableBox`. An icon
   * doesn't use it.
   */
  selectedCharacterColor?: string;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  testID?: string;
}

/** A square key with an icon or a character. */
export const IconBox = memo(function IconBox(props: IconBoxProps) {
  const { iconName, iconColor, iconSize = 40, character, isSelectableBox, isSelected = false, isDisabled } = props;
  const { withDisabledStyle = true, disabledBoxColor = colors.alto, disabledIconColor = colors.doveGrey } = props;
  const { selectedCharacterColor = colors.veniceBlu } = props;
  // An empty `character` counts as none, so the icon is drawn then.
  return (
    <CustomPressable
      accessibilityLabel={props.accessibilityLabel}
      accessibilityState={isSelectableBox ? { selected: isSelected } : undefined}
      isDisabled={isDisabled}
      onPress={props.onPress}
      testID={props.testID}
      style={[
        styles.box,
        (!isSelectableBox || isSelected) && styles.tinted,
        isDisabled && withDisabledStyle && [styles.disabled, { backgroundColor: disabledBoxColor }],
        props.style,
      ]}
    >
      {character ? (
        <Text style={[styles.character, isSelected && { color: selectedCharacterColor }, props.textStyle]}>
          {character}
        </Text>
      ) : (
        <IconSvgChar
          iconName={iconName}
          width={iconSize}
          color={isDisabled ? disabledIconColor : iconColor}
          style={props.iconStyle}
        />
      )}
    </CustomPressable>
  );
});

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: sizes.tiny },
  tinted: { backgroundColor: colors.jaggedIce },
  disabled: { borderWidth: 1, borderColor: colors.disabled },
  character: {
    fontFamily: families.bold,
    fontSize: sizes.littleMedium,
    color: colors.mineShaft,
    textAlign: 'center',
  },
});
