import type { ComponentRef, ComponentType, ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import type { IconProps } from '@/media/icons/model/IconData';
import type { InputErrors } from './model/inputErrorText';
import type { IconName } from '../visuals/model/IconName';

export interface TextInputWithLabelProps extends Omit<TextInputProps, 'style'>, InputErrors {
  label?: string;
  labelNumberOfLines?: number;
  labelStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The label stays above the text instead of resting in its place while there's none. */
  labelEverPresent?: boolean;
  /** The label rests in the place of the text, and moves up when it's needed there. */
  withAnimatedLabel?: boolean;
  animatedLabelFocusedStyle?: StyleProp<TextStyle>;
  /** Counts the characters. */
  showInputCounter?: boolean;
  disabled?: boolean;
  /** The field only opens something: it hears of the focus and gives it back. */
  blurOnFocus?: boolean;
  onBlurFn?: () => void;
  isMandatory?: boolean;
  mandatoryStyle?: StyleProp<TextStyle>;
  iconName?: IconName;
  iconColor?: string;
  SvgElement?: ComponentType<IconProps>;
  renderRightAccessory?: () => ReactNode;
  rightAccessoryStyle?: StyleProp<ViewStyle>;
  /** Stands under the field. */
  bottomContainer?: ReactNode;
  /** Shows the value as a text, for fields that are chosen and not typed. */
  useTextForSelectValue?: boolean;
  selectInputNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof TextInput>>;
}
