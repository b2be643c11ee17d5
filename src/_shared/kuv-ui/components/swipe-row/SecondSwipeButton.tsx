/*
 * Draws what a swipe to the right uncovers: a label, with an icon if one is named. The label
 * appears in both layouts, and invert only moves it from below the icon to above.
 */
import { View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { SwipeButtonsProps } from './SwipeButtonsProps';
import { swipeButtonStyles as styles } from './swipeButtonStyles';
import { SwipeLabel } from './SwipeLabel';

/** What a swipe to the right does. */
export function SecondSwipeButton(props: SwipeButtonsProps) {
  // secondActionTextIcon is an addition above the icon, not a replacement for the label, and it
  // needs an icon name to appear.
  const { secondActionText, secondActionIconName, secondActionTextIcon, actionTextStyle, iconStyle, invert } = props;
  // Without a name this is false, which React renders as nothing.
  const icon = !!secondActionIconName && (
    <IconSvgChar
      iconName={secondActionIconName}
      color={colors.solidWhite}
      width={30}
      style={[styles.icon, iconStyle]}
    />
  );
  return (
    <View style={[styles.box, styles.second, props.colorStyle]}>
      <View style={[styles.column, props.secondActionStyle]}>
        <View style={styles.content}>
          {invert && <SwipeLabel text={secondActionText} />}
          {!invert && !!secondActionIconName && <SwipeLabel text={secondActionTextIcon} style={actionTextStyle} />}
          {icon}
          {!invert && <SwipeLabel text={secondActionText} />}
        </View>
      </View>
    </View>
  );
}
