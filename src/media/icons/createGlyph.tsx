import { memo } from 'react';
import { Path, Svg } from './Svg';
import type { IconDrawing } from './model/IconDrawing';

/** A square icon in one colour, from the outlines of its areas and of its strokes on a grid of 960 units. @public */
export const createGlyph = (area?: string, line?: string): IconDrawing =>
  memo(function Glyph({ size = 24, color }) {
    return (
      <Svg width={size} height={size} viewBox="0 0 960 960">
        {area && <Path d={area} fill={color} />}
        {line && (
          <Path d={line} fill="none" stroke={color} strokeWidth={60} strokeLinecap="round" strokeLinejoin="round" />
        )}
      </Svg>
    );
  });
