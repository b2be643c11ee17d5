import type { ComponentType } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ApplianceType } from '@/appliances/model/ApplianceType';
import type { KitIconName } from '@/media/icons/KitIcon';
import type { IconProps } from '@/media/icons/model/IconData';
import type { IconName } from '../visuals/model/IconName';

export interface TileIconProps {
  selected?: boolean;
  disabled?: boolean;
  iconName?: IconName;
  /** An icon of the kit. It takes precedence over `iconName`. */
  newIconName?: KitIconName;
  iconStyle?: StyleProp<TextStyle>;
  iconStyleSelected?: StyleProp<TextStyle>;
  SvgElement?: ComponentType<IconProps>;
  /** Several drawings side by side. */
  SvgElementList?: readonly ComponentType<IconProps>[];
  SvgOtherProps?: Partial<IconProps>;
  svgStyle?: StyleProp<ViewStyle>;
  svgColor?: string;
  svgColorDisabled?: string;
  svgSize?: number;
}

export interface CardWithLabelProps extends TileIconProps {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  /** A small icon before the title. */
  iconTitle?: IconName;
  value?: string | number;
  valueStyle?: StyleProp<TextStyle>;
  /** The options of a program and the one that the card represents: used to look up a missing `value`. */
  mainCommands?: Readonly<Record<string, string | number | undefined>>;
  editOption?: string;
  activeApplianceType?: ApplianceType;
  onPress?: () => void;
  onDisabledPress?: () => void;
  onIconPress?: () => void;
  gradientColors?: readonly string[];
  selectedGradientColors?: readonly string[];
  cardWidth?: number;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  testID?: string;
}
