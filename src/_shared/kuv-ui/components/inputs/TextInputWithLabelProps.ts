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
  /** The label is always above the text, also when the field is empty. */
  labelEverPresent?: boolean;
  /** The label is in the place of the text while the field is empty, and moves up on focus. */
  withAnimatedLabel?: boolean;
  animatedLabelFocusedStyle?: StyleProp<TextStyle>;
  /** Counts the characters. */
  showInputCounter?: boolean;
  disabled?: boolean;
  /** For a field that only opens something: it calls `onFocus`, and then loses the focus again. */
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
  /** Shows the value as plain text, for fields whose value is selected instead of typed. */
  useTextForSelectValue?: boolean;
  selectInputNumberOfLines?: number;
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof TextInput>>;
}
