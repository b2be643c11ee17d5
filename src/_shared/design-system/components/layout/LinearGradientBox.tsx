/*
 * Paints an SVG gradient behind the children of a box. The outer box takes the general box props
 * and clips its content, so a `borderRadius` also rounds the gradient. The inner box has the size,
 * centres the children and holds the SVG.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { Defs, LinearGradient, Path, Stop, Svg } from '@/media/icons/Svg';
import { gradientStops, gradientVector, type GradientDirection } from '../../model/gradient';
import { Box, type BoxProps } from '../Box';

interface LinearGradientBoxProps extends Omit<BoxProps, 'width' | 'height'>, GradientDirection {
  /** Evenly spaced. */
  colors?: readonly string[];
  width?: number | `${number}%`;
  /**
   * Without a height, the inner box grows to fill the outer one.
   */
  height?: number | `${number}%`;
}

/** A box with a gradient background and centred content. */
export function LinearGradientBox({
  colors,
  width = '100%',
  height,
  orientation,
  direction,
  customOrientationConfig,
  children,
  ...box
}: LinearGradientBoxProps) {
  // SVG ids are global to a web page, so each gradient needs its own.
  const id = `linearGradientBox${useId().replaceAll(/\W/g, '')}`;
  // The path is a square of 1 by 1, which `preserveAspectRatio="none"` stretches over the box
  // whatever its proportions. The SVG is positioned absolutely, so it doesn't affect the centring,
  // and precedes the children, so they are drawn over it.
  return (
    <Box overflow="hidden" {...box}>
      <Box
        width={width}
        height={height}
        flexGrow={height === undefined ? 1 : 0}
        alignItems="center"
        justifyContent="center"
      >
        <Svg width="100%" height="100%" viewBox="0 0 1 1" preserveAspectRatio="none" style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={id} {...gradientVector({ orientation, direction, customOrientationConfig })}>
              {gradientStops(colors).map((stop) => (
                <Stop key={stop.offset} {...stop} />
              ))}
            </LinearGradient>
          </Defs>
          <Path d="M0 0h1v1H0z" fill={`url(#${id})`} />
        </Svg>
        {children}
      </Box>
    </Box>
  );
}

LinearGradientBox.displayName = 'LinearGradientBox';
