import { useState } from 'react';
import { View } from 'react-native';
import { HoleOverlayShape, type HoleOverlayProps } from './HoleOverlayShape';

/** Covers its parent from the top to the lower edge of a rounded hole. The hole stays clear and can be pressed. */
export function HoleOverlay({ x, y, w, h, r, width: _width, height: _height, ...drawing }: HoleOverlayProps) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  if (![x, y, w, h, r].every(Number.isFinite)) return null;

  const isMeasured = size.width > 0 && size.height > 0;
  const backgroundColor = isMeasured ? 'transparent' : drawing.solidColor;
  const { round } = Math;
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={{ width: '100%', minHeight: y + h, maxHeight: y + h, backgroundColor }}
    >
      <HoleOverlayShape
        {...drawing}
        width={round(size.width)}
        x={round(x)}
        y={round(y)}
        w={round(w)}
        h={round(h)}
        r={r}
      />
    </View>
  );
}
