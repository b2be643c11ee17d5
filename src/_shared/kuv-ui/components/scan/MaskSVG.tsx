/*
 * Scales the corners, given as shares, to the window and joins them into a closed line that is
 * brighter and thicker when active. Without corners no line is drawn, but the view keeps its size
 * and still reports its layout.
 */
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { Path, Svg } from '@/media/icons/Svg';
import type { MaskMeasures } from './model/MaskMeasures';
import { closedPath } from './model/polygons';

interface MaskSVGProps {
  onLayout?: ViewProps['onLayout'];
  isActive?: boolean;
  maskMesures?: MaskMeasures;
}

/** The outline of a dryer's opening. */
export function MaskSVG({ onLayout, isActive, maskMesures }: MaskSVGProps) {
  const { width, height } = useWindowDimensions();
  // In a window of 400 by 800, the point 0.5, 0.5 lands on 190, 228. A `y` of 1 gives 456, below
  // the drawing's height of 400, which is why the overflow has to stay visible.
  const points = (maskMesures?.verteces ?? []).map(({ x, y }) => ({ x: x * width * 0.95, y: y * height * 0.57 }));
  return (
    <View onLayout={onLayout} style={{ width, height, paddingTop: height * 0.05 }}>
      {points.length > 0 && (
        <Svg width={width * 0.95} height={height * 0.5} style={{ overflow: 'visible' }}>
          <Path
            d={closedPath(points)}
            fill="none"
            stroke={isActive ? '#fefcfc' : '#979895'}
            strokeWidth={isActive ? 5 : 3}
          />
        </Svg>
      )}
    </View>
  );
}
