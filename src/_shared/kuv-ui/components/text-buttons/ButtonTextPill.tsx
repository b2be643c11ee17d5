/*
 * Draws a chip from an optional dot, an optional icon and a label, with an optional remove icon at
 * its end. The same content goes either into a pressable checkbox or into a plain view, depending
 * on `onPress` and `disabled`. Selection is held by the caller: `selected` only sets colours and
 * the checked state, and a press just calls back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { families } from '@/_shared/design-system/model/legacyTheme';
import { translate } from '@/app/core/translate';
import { IconChar } from '../visuals/IconChar';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';

interface ButtonTextPillProps {
  selected?: boolean;
  /**
   * Without it the content is a plain view with no checkbox role.
   */
  onPress?: () => void;
  /** Takes the chip away. */
  onXPress?: () => void;
  /** A tag that only says something. */
  disabled?: boolean;
  iconName?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  /** Of a dot before the label. */
  dotColor?: string;
  /**
   * Laid over the chip last, so it also wins over the colours of a selected chip.
   */
  customButtonStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

/** A chip that can be selected, such as a category. */
export function ButtonTextPill(props: ButtonTextPillProps) {
  const { selected = false, onPress, onXPress, disabled = false, iconName, iconStyle, dotColor, testID } = props;
  // Shared by icon and label; `iconStyle` and `customTextStyle` come after it and can replace it.
  const color = selected ? colors.veniceBlu : colors.mineShaft;
  const content = (
    <>
      {dotColor && <View style={[styles.dot, { backgroundColor: dotColor }]} />}
      {iconName && <IconSvgChar iconName={iconName} style={[styles.icon, { color }, iconStyle]} />}
      <TypedText style={[styles.label, { color }, props.customTextStyle]}>{props.children}</TypedText>
    </>
  );
  // The remove icon is a sibling of the pressable, not inside it, so that removing doesn't also
  // toggle the chip. `disabled` doesn't touch it: it depends on `onXPress` alone.
  return (
    <View
      testID={testID}
      style={[styles.chip, onXPress && styles.withRemove, selected && styles.selected, props.customButtonStyle]}
    >
      {onPress && !disabled ? (
        <CustomPressable
          accessibilityRole="checkbox"
          accessibilityState={{ checked: selected }}
          onPress={onPress}
          style={styles.content}
          pressableStyle={styles.pressed}
        >
          {content}
        </CustomPressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
      {onXPress && (
        <IconChar
          iconName="x-close"
          style={styles.remove}
          onPress={onXPress}
          accessibilityLabel={translate('GLOBALS.GENERAL.REMOVE')}
        />
      )}
    </View>
  );
}

/**
 * The margin of -10 in `pressed` matches the chip's side padding of 10, so the pressed layer can
 * reach over it. With a remove icon, `paddingEnd` of 2 takes the place of that 10 at the end.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 34,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.silverChalice,
    borderRadius: 8,
  },
  withRemove: { gap: 8, paddingEnd: 2 },
  selected: { backgroundColor: colors.jaggedIce, borderColor: colors.jaggedIce },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', flexGrow: 1, flexShrink: 1 },
  pressed: { backgroundColor: colors.lightGrayAlpha2, marginHorizontal: -10, borderRadius: 8 },
  dot: { width: 10, height: 10, marginEnd: 8, borderRadius: 5 },
  icon: { fontSize: 32 },
  label: { flexShrink: 1, paddingBottom: 3, fontFamily: families.bold },
  remove: { fontSize: 32, color: colors.veniceBlu },
});
