import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A dialog that a feature raises. All texts come translated. */
export interface ImmersivePopupProps {
  title?: ReactNode;
  description?: ReactNode;
  /** A long title or description is cut, unless these say otherwise. */
  noLimitTitleLength?: boolean;
  withDescriptionLimit?: boolean;
  /** The address of a picture, or the name of an illustration. */
  imageUri?: string | null;
  tipText?: ReactNode;
  children?: ReactNode;

  primaryButtonText?: string;
  /** Gets what the checkbox shows. */
  onPressPrimaryButton?: (isChecked: boolean) => void;
  disablePrimaryBtn?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: (isChecked: boolean) => void;
  noSecondaryButton?: boolean;

  isCloseButtonVisible?: boolean;
  onPressCloseButton?: () => void;
  onBackdropPress?: () => void;
  /** The popup is done: after the close control, the backdrop and the primary button. */
  completeImmersivePopup?: () => void;
  ignoreCompleteOnPrimaryPress?: boolean;

  hasCheckboxButton?: boolean;
  checkboxButtonText?: string;
  checkBoxValue?: boolean;
  checkboxButtonAction?: (isChecked: boolean) => void;
  /** A box with a text of its own is a consent, without which the main button stays off. These two lift that. */
  checkNotDisablePrimaryBtn?: boolean;
  ignoreDisableFromCheckbox?: boolean;

  /** For what can't be undone, and for alarms. */
  isBgRed?: boolean;
  /** A red background makes the main button one that destroys. Its look is the design system's. */
  buttonCustomStyle?: StyleProp<ViewStyle>;
  isVisible?: boolean;

  /** Place and size only: colours come from the design system. */
  customWrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxContentContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** The least height of the content. */
  customHeight?: number;
}
