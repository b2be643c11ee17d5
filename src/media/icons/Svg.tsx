/*
 * Draws icons on phones with `react-native-svg`, its root component retyped to take `SvgProps`.
 */
import type { ComponentType } from 'react';
import { Svg as NativeSvg } from 'react-native-svg';
import type { SvgProps } from './model/IconData';

export { Circle, ClipPath, Defs, G, LinearGradient, Path, RadialGradient, Stop, Text } from 'react-native-svg';

export const Svg = NativeSvg as ComponentType<SvgProps>;
