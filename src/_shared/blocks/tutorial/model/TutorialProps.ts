import type { ReactNode } from 'react';
import type { ImageResizeMode, StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { GlyphName } from '@/media/icons/model/glyphs';
import type { TutorialPage } from './TutorialPage';

type Style = StyleProp<ViewStyle>;

/** How each page is drawn, and what stands below its texts. */
export interface TutorialPageOptions {
  titleMaxLines?: number;
  descriptionMaxLines?: number;
  /** Shows a suggestion also without `suggestionText`: the one about bad weather. */
  suggestion?: boolean;
  suggestionText?: string;
  suggestionIcon?: GlyphName;
  checkboxAction?: () => void;
  checkboxValue?: boolean;
  checkboxText?: string;
  resizeMode?: ImageResizeMode;

  imageStyle?: Style;
  imageContainerStyle?: Style;
  textContainerStyle?: Style;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  checkboxStyle?: Style;
  checkboxContainerStyle?: Style;
  checkboxContentContainerStyle?: Style;
  checkboxTitleStyle?: StyleProp<TextStyle>;
}

/** Custom buttons are shown on the last page. They don't close the dialog by themselves. */
export interface TutorialButtonOptions {
  confirmButtonText?: string;
  confirmButtonAction?: () => void;
  isConfirmButtonDisabled?: boolean;
  confirmButtonStyle?: Style;
  cancelButtonText?: string;
  cancelButtonAction?: () => void;
  /** For an alert: the pages have a red background, and the confirm button is red. */
  isBgRed?: boolean;
}

export interface TutorialProps extends TutorialPageOptions, TutorialButtonOptions {
  isVisible: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  items: readonly TutorialPage[];
  selectedIndex?: number;
  setSelectedIndex?: (index: number) => void;
  /** Called when the person has finished it on the last page, or closed it before. */
  completeTutorial?: () => void;
  /** Both are called after the dialog has closed, in this order. */
  setPreFilterModalTrue?: () => void;
  onModalHide?: () => void;
  hidePageNumber?: boolean;
  /** A caption below the pages, such as who provides a service. */
  label?: string;
  labelIcon?: ReactNode;

  modalStyle?: Style;
  wrapperStyle?: Style;
  customStyle?: Style;
  customHeight?: { min?: number; max?: number };
  carouselHeight?: number;
  carouselWidth?: number;
}
