/*
 * Offers both slider directions under one name, as Slider.Horizontal and Slider.Vertical.
 */
import { SliderHorizontal } from './SliderHorizontal';
import { SliderVertical } from './SliderVertical';

export const Slider = { Horizontal: SliderHorizontal, Vertical: SliderVertical };
