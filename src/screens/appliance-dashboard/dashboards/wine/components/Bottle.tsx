import { memo } from 'react';
import { Path, Svg } from '@/media/icons/Svg';
import { bottle } from '@/media/pictures/model/bottle';
import { getVirtualWineTypeColor } from '../model/wineColors';

interface BottleProps {
  /** The type of wine. */
  type: string | undefined;
  height: number;
}

/** A bottle in the colour of its type of wine. The width is half the height. */
export const Bottle = memo(({ type, height }: BottleProps) => (
  <Svg width={height / 2} height={height} viewBox={bottle.viewBox} aria-hidden>
    {bottle.paths(getVirtualWineTypeColor(type)).map((path) => (
      <Path key={path.d} {...path} />
    ))}
  </Svg>
));
