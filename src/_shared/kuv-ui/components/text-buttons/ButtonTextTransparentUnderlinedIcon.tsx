/*
 * Puts an icon and an `UnderlinedLabel` in one row inside a `Btn`, so that a press on either
 * counts as the same press.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { Btn, type BtnProps } from './Btn';
import { UnderlinedLabel, type UnderlinedLabelProps } from './UnderlinedLabel';

/**
 * `children` is left out of the label's props because it comes with `BtnProps`.
 */
interface ButtonTextTransparentUnderlinedIconProps extends BtnProps, Omit<UnderlinedLabelProps, 'children'> {
  iconName?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  /** The icon stands after the label. */
  reverse?: boolean;
}

/** A text link with an icon. */
export function ButtonTextTransparentUnderlinedIcon(props: ButtonTextTransparentUnderlinedIconProps) {
  // Taken out here so that `testID` marks the row and the text props reach the label, while the
  // rest goes to the `Btn`.
  const { iconName, iconStyle, reverse = false, numberOfLines, textStyle, testID, children, ...button } = props;
  return (
    <Btn {...button}>
      <View testID={testID} style={[styles.row, reverse && styles.reversed]}>
        <IconSvgChar iconName={iconName} style={[styles.icon, iconStyle]} />
        <UnderlinedLabel {...{ numberOfLines, textStyle }}>{children}</UnderlinedLabel>
      </View>
    </Btn>
  );
}

/**
 * `row-reverse` only swaps the sides on screen; the icon is still rendered first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  reversed: { flexDirection: 'row-reverse' },
  icon: { fontSize: 32, color: colors.veniceBlu },
});
