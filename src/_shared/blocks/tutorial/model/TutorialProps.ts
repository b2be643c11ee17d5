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

/** Buttons of the caller's own stand on the last page, and close nothing by themselves. */
export interface TutorialButtonOptions {
  confirmButtonText?: string;
  confirmButtonAction?: () => void;
  isConfirmButtonDisabled?: boolean;
  confirmButtonStyle?: Style;
  cancelButtonText?: string;
  cancelButtonAction?: () => void;
  /** For an alert: the pages stand on red, and the confirming button is red. */
  isBgRed?: boolean;
}

export interface TutorialProps extends TutorialPageOptions, TutorialButtonOptions {
  isVisible: boolean;
  setIsVisible?: (isVisible: boolean) => void;
  items: readonly TutorialPage[];
  selectedIndex?: number;
  setSelectedIndex?: (index: number) => void;
  /** The person has ended it: at the last page, or by closing it before. */
  completeTutorial?: () => void;
  /** Both after it has gone, in this order. */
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
