import { memo } from 'react';
import { Path, Svg } from '@/media/icons/Svg';
import { bottle } from '@/media/pictures/model/bottle';
import { getVirtualWineTypeColor } from '../model/wineColors';

interface BottleProps {
  /** A type of wine. */
  type: string | undefined;
  height: number;
}

/** A bottle in the colour of its wine, half as wide as it's high. */
export const Bottle = memo(({ type, height }: BottleProps) => (
  <Svg width={height / 2} height={height} viewBox={bottle.viewBox} aria-hidden>
    {bottle.paths(getVirtualWineTypeColor(type)).map((path) => (
      <Path key={path.d} {...path} />
    ))}
  </Svg>
));
