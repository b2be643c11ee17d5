/*
 * Draws a circle in a square container: a translucent filling, cut off at the level by a clip
 * path, and an outline on top that is solid when active and dashed otherwise. The measures are
 * shares of the container, while `parentLayout` decides where the container itself stands.
 */
import { useId } from 'react';
import { View, type ViewProps } from 'react-native';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { Circle, ClipPath, Defs, Path, Svg } from '@/media/icons/Svg';
import type { MaskMeasures } from './model/MaskMeasures';

/**
 * The line is centred on the radius, so half of it, 2.5, lies outside the circle.
 */
export const OUTER_CIRCLE_BORDER = 5;

interface CircleSVGProps {
  onLayout?: ViewProps['onLayout'];
  isActive?: boolean;
  /** How full it is, from 0 to 100. */
  percentageHeight?: number;
  maskMesures?: MaskMeasures;
  /** The area in whose middle it stands. */
  parentLayout?: { x: number; y: number; width: number; height: number };
  containerSize?: number;
}

/**
 * Stands in for a missing layout and puts the container's horizontal middle at 0.
 */
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };

/** The drum of a dryer, filled from the bottom. */
export function CircleSVG(props: CircleSVGProps) {
  const { onLayout, isActive, percentageHeight = 0, maskMesures, parentLayout = NOWHERE, containerSize = 300 } = props;
  // Each instance needs its own id, or two circles could share one clip path. Characters that
  // might break the `url(#…)` reference are removed.
  const id = `circle${useId().replaceAll(/\W/g, '')}`;
  // `||` makes a share of 0 fall back as well: with a container of 300, both give 150.
  const cx = (maskMesures?.center?.x || 0.5) * containerSize;
  const cy = (maskMesures?.center?.y || 0.5) * containerSize;
  // The horizontal radius serves for the whole circle; without one it is 0.3 of 300, which is 90.
  const r = (maskMesures?.radius?.x || 0.3) * containerSize;
  // The height of the filling, not its area, follows the percentage: a radius of 90 at 40 percent
  // gives 72. Values outside 0 to 100 are clamped, and NaN counts as 0.
  const filled = (2 * r * Math.max(0, Math.min(percentageHeight || 0, 100))) / 100;
  const { x, y, width, height } = parentLayout;

  return (
    <View
      onLayout={onLayout}
      style={{
        position: 'absolute',
        top: y + height / 2 - containerSize / 2 + 50,
        left: x + width / 2 - containerSize / 2,
        width: containerSize,
        height: containerSize,
      }}
    >
      <Svg width={containerSize} height={containerSize}>
        <Defs>
          <ClipPath id={id}>
            <Path d={`M${cx - r} ${cy + r - filled}h${2 * r}v${filled}h${-2 * r}z`} />
          </ClipPath>
        </Defs>
        <Circle cx={cx} cy={cy} r={r} fill={colors.veniceBlu} fillOpacity={0.4} clipPath={`url(#${id})`} />
        {/* On iPhones, a circle never loses its dashes: one without needs a new element. */}
        <Circle
          key={String(isActive)}
          cx={cx}
          cy={cy}
          r={r}
          fill="none"
          stroke={isActive ? '#fefcfc' : '#ffb000'}
          strokeWidth={OUTER_CIRCLE_BORDER}
          strokeDasharray={isActive ? undefined : '20'}
        />
      </Svg>
    </View>
  );
}
