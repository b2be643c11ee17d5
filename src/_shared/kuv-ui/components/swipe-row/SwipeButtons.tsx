/*
 * Draws the two faces that lie behind a swipeable row, one for each direction. Both take the same
 * props object and pick their own fields from it, while invert and actionTextStyle act on both.
 * They share one label, one icon and one style sheet, so that they differ in the edge they hold to
 * and in how they choose their texts. Presses aren't handled here.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { IconSvgChar } from '../visuals/IconSvgChar';
import type { IconName } from '../visuals/model/IconName';
import { TypedText } from '../visuals/TypedText';
import type { SwipeButtonsProps } from './SwipeButtonsProps';

/** A label or a text that stands for an icon. */
const SwipeLabel = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  text ? (
    <TypedText type="UPPERCASE_DESCRIPTION_BOLD" customStyle={[{ color: colors.solidWhite }, style]}>
      {text}
    </TypedText>
  ) : null;

/**
 * The caller's style comes after the shared one, so it can override the size of 30.
 */
const SwipeIcon = ({ name, style }: { name?: IconName; style?: StyleProp<TextStyle> }) => (
  <IconSvgChar iconName={name} color={colors.solidWhite} width={30} style={[styles.icon, style]} />
);

/** What a swipe to the left does. */
export function FirstSwipeButton(props: SwipeButtonsProps) {
  // The three slots are a text above, the icon and a text below. With actionText "Start" alone,
  // "Start" goes below; if actionTextIcon is also set, that text goes above and "Start" is left
  // out.
  const { actionText, actionTextIcon, actionTextStyle, rightBtnStyle, invert = false, SvgElement } = props;
  return (
    <View style={[styles.box, styles.first, rightBtnStyle]}>
      <View style={styles.column}>
        <View style={styles.content}>
          {invert ? <SwipeLabel text={actionText} /> : <SwipeLabel text={actionTextIcon} style={actionTextStyle} />}
          {SvgElement ? (
            <SvgElement color={colors.solidWhite} style={props.svgStyle} />
          ) : (
            <SwipeIcon name={props.actionIconName} style={props.iconStyle} />
          )}
          {!invert && !actionTextIcon && <SwipeLabel text={actionText} style={actionTextStyle} />}
        </View>
      </View>
    </View>
  );
}

/** What a swipe to the right does. */
export function SecondSwipeButton(props: SwipeButtonsProps) {
  // Here the label always has a place, but secondActionTextIcon is shown only if there is an icon
  // name and invert is off.
  const { secondActionText, secondActionIconName, secondActionTextIcon, actionTextStyle, iconStyle, invert } = props;
  return (
    <View style={[styles.box, styles.second, props.colorStyle]}>
      <View style={[styles.column, props.secondActionStyle]}>
        <View style={styles.content}>
          {invert && <SwipeLabel text={secondActionText} />}
          {!invert && !!secondActionIconName && <SwipeLabel text={secondActionTextIcon} style={actionTextStyle} />}
          {!!secondActionIconName && <SwipeIcon name={secondActionIconName} style={iconStyle} />}
          {!invert && <SwipeLabel text={secondActionText} />}
        </View>
      </View>
    </View>
  );
}

/**
 * The minimum height of the content together with space-between pushes text and icon apart, even
 * when both are small.
 */
const styles = StyleSheet.create({
  box: { flex: 1, backgroundColor: colors.mineShaft },
  // The buttons lie under the edges that the row uncovers.
  first: { alignItems: 'flex-end' },
  second: { alignItems: 'flex-start' },
  column: { alignItems: 'center', justifyContent: 'center', height: '100%', paddingHorizontal: 32 },
  content: { alignItems: 'center', justifyContent: 'space-between', minHeight: 50 },
  icon: { fontSize: 30, color: colors.solidWhite },
});
