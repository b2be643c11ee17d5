/*
 * Lays out an icon and a text in one row, centred vertically. The icon goes through IconSvgChar,
 * so a glyph and a vector icon are both possible, and the text through TypedText in its
 * "DESCRIPTION" style.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { IconSvgChar } from './IconSvgChar';
import type { IconName } from './model/IconName';
import { TypedText } from './TypedText';

interface IconTextProps {
  iconName?: IconName;
  title?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  iconColor?: string;
  /**
   * For a glyph, IconSvgChar uses this as the font size, unless `iconStyle` sets its own.
   */
  svgWidth?: number;
  iconStyleContainer?: StyleProp<ViewStyle>;
  /** The icon stands after the text. */
  iconRightPosition?: boolean;
  textContainerStyle?: StyleProp<ViewStyle>;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

/** An icon with a text beside it. */
export function IconText(props: IconTextProps) {
  const { iconName, title, iconStyle, iconColor, svgWidth, iconRightPosition = false, numberOfLines } = props;
  // Built once and placed on one side below. The box with `iconStyleContainer` is drawn even
  // without an `iconName`, so its margins still take up room.
  const icon = (
    <View style={props.iconStyleContainer}>
      <IconSvgChar iconName={iconName} color={iconColor} width={svgWidth} style={iconStyle} />
    </View>
  );
  return (
    <View style={[styles.row, props.style]}>
      {!iconRightPosition && icon}
      <View style={[styles.text, props.textContainerStyle]}>
        <TypedText type="DESCRIPTION" numberOfLines={numberOfLines} style={props.textStyle}>
          {title}
        </TypedText>
      </View>
      {iconRightPosition && icon}
    </View>
  );
}

/**
 * Without `flexShrink` a long title would keep its full width and run out of the row instead of
 * wrapping.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, text: { flexShrink: 1 } });
