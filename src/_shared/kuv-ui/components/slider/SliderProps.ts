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
  /** Of one thumb, for an owner who keeps it. */
  value?: number;
  initialValues?: { min?: number; max?: number };
  /** Stands between thousands. */
  separateBy?: string;
  /** Stands for the range from the first custom title to the last. */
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
  /** In percent: the track of one thumb covers only this share of the length. */
  partialValue?: number;
  /** Writes the value above each thumb. */
  showSelectedValue?: boolean;
  noBorder?: boolean;
  customMarkerStyle?: StyleProp<ViewStyle>;
  customSelectedStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Tells the value of one thumb only once it's released. */
  changeOnFinish?: boolean;
  onSingleValueChanged?: (value: number) => void;
  onSingleValueChangeFinish?: (value: number) => void;
  onValueChanged?: (low: number, high: number) => void;
}
