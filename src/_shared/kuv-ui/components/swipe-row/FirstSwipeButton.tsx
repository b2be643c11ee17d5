/*
 * Draws what a swipe to the left uncovers: an icon with a label above or below it. It handles no
 * presses itself; its props decide which texts appear.
 */
import { View } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { SwipeButtonsProps } from './SwipeButtonsProps';
import { swipeButtonStyles as styles } from './swipeButtonStyles';
import { SwipeLabel } from './SwipeLabel';

/**
 * A given SvgElement wins over actionIconName, and it takes svgStyle, not iconStyle.
 */
function Icon({ SvgElement, svgStyle, actionIconName, iconStyle }: SwipeButtonsProps) {
  if (SvgElement) return <SvgElement color={colors.solidWhite} style={svgStyle} />;
  return (
    <IconSvgChar iconName={actionIconName} color={colors.solidWhite} width={30} style={[styles.icon, iconStyle]} />
  );
}

/** What a swipe to the left does. */
export function FirstSwipeButton(props: SwipeButtonsProps) {
  // Without invert, actionTextIcon stands above the icon and replaces actionText, which otherwise
  // goes below. With invert, actionText stands above, without actionTextStyle, and actionTextIcon
  // isn't used.
  const { actionText, actionTextIcon, actionTextStyle, rightBtnStyle, invert = false } = props;
  return (
    <View style={[styles.box, styles.first, rightBtnStyle]}>
      <View style={styles.column}>
        <View style={styles.content}>
          {invert ? <SwipeLabel text={actionText} /> : <SwipeLabel text={actionTextIcon} style={actionTextStyle} />}
          <Icon {...props} />
          {!invert && !actionTextIcon && <SwipeLabel text={actionText} style={actionTextStyle} />}
        </View>
      </View>
    </View>
  );
}
