import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SliderFooterProps } from './SliderFooter';

export interface SliderProps extends Pick<
  SliderFooterProps,
  'unit' | 'customTitles' | 'stepsName' | 'textLabelStyle' | 'customStyleMinMaxLabel' | 'customStyleText'
> {
  /** One thumb instead of a range. */
  singleSlider?: boolean;
  min?: number | string;
  max?: number | string;
  step?: number;
  /** Marks the steps on the track. */
  snapped?: boolean;
  sliderLength?: number;
  /** The controlled value of a slider with one thumb. */
  value?: number;
  initialValues?: { min?: number; max?: number };
  /** The thousands separator. */
  separateBy?: string;
  /** Shown instead of the range when all steps are selected. */
  allStepsText?: string;
  /** Writes only the (upper) value, in a box of its own. */
  renderSingleSelection?: boolean;
  singleSelectionStyle?: StyleProp<ViewStyle>;
  darkMode?: boolean;
  /** False hides the text above the track. */
  showSelection?: boolean;
  /** False hides the scale under it. */
  renderStepScale?: boolean;
  /** One drawing for each step. */
  svgIcons?: readonly ReactElement[];
  /** In per cent: how much of the length the track of a single thumb covers. */
  partialValue?: number;
  /** Writes the value above each thumb. */
  showSelectedValue?: boolean;
  noBorder?: boolean;
  customMarkerStyle?: StyleProp<ViewStyle>;
  customSelectedStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** With one thumb: reports the value only when the thumb is released. */
  changeOnFinish?: boolean;
  onSingleValueChanged?: (value: number) => void;
  onSingleValueChangeFinish?: (value: number) => void;
  onValueChanged?: (low: number, high: number) => void;
}
