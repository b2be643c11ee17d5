import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconProps } from '@/media/icons/model/IconData';
import type { IconName } from '../visuals/model/IconName';

/** What lies behind the row. */
export interface SwipeButtonsProps {
  actionText?: string;
  actionIconName?: IconName;
  /** A text in place of the first button's label, above its icon. */
  actionTextIcon?: string;
  SvgElement?: ComponentType<IconProps>;
  svgStyle?: StyleProp<ViewStyle>;
  /** Draws `actionIconName` as vector icons are drawn. */
  svgIcon?: boolean;
  /** Of both buttons' icons. */
  iconStyle?: StyleProp<TextStyle>;
  actionTextStyle?: StyleProp<TextStyle>;
  rightBtnStyle?: StyleProp<ViewStyle>;
  secondActionText?: string;
  secondActionIconName?: IconName;
  secondActionTextIcon?: string;
  colorStyle?: StyleProp<ViewStyle>;
  secondActionStyle?: StyleProp<ViewStyle>;
  /** The labels stand above the icons. */
  invert?: boolean;
}
