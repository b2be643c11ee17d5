import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A dialog that a feature raises. All texts come translated. */
export interface ImmersivePopupProps {
  title?: ReactNode;
  description?: ReactNode;
  /** Precedes the description, or the title if there's none. */
  since?: ReactNode;
  /** By default a long title or description is truncated. */
  noLimitTitleLength?: boolean;
  withDescriptionLimit?: boolean;
  /** The address of a picture, or the name of an illustration. */
  imageUri?: string | null;
  tipText?: ReactNode;
  children?: ReactNode;

  primaryButtonText?: string;
  /** Called with the state of the checkbox. */
  onPressPrimaryButton?: (isChecked: boolean) => void;
  disablePrimaryBtn?: boolean;
  secondaryButtonText?: string;
  onPressSecondaryButton?: (isChecked: boolean) => void;
  noSecondaryButton?: boolean;

  isCloseButtonVisible?: boolean;
  onPressCloseButton?: () => void;
  onBackdropPress?: () => void;
  /** Called by the close button, the backdrop and the primary button. */
  completeImmersivePopup?: () => void;
  ignoreCompleteOnPrimaryPress?: boolean;

  hasCheckboxButton?: boolean;
  checkboxButtonText?: string;
  checkBoxValue?: boolean;
  checkboxButtonAction?: (isChecked: boolean) => void;
  /**
   * A checkbox with its own text is a consent: the main button is disabled until it's ticked. These two props prevent
   * that.
   */
  checkNotDisablePrimaryBtn?: boolean;
  ignoreDisableFromCheckbox?: boolean;

  /** For what can't be undone, and for alarms. */
  isBgRed?: boolean;
  /** Only a red background has an effect: it selects the destructive variant of the main button. */
  buttonCustomStyle?: StyleProp<ViewStyle>;
  isVisible?: boolean;

  /** Only position and size are applied; the colours come from the design system. */
  customWrapperStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  checkboxContentContainerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /** The least height of the content. */
  customHeight?: number;
}
