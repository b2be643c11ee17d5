interface GradientVector {
  x1: string;
  y1: string;
  x2: string;
  y2: string;
}

export interface GradientDirection {
  orientation?: 'vertical' | 'horizontal';
  /** "reverse" reverses the order of the colours. */
  direction?: 'normal' | 'reverse';
  /** Start and end within the box, in per cent. It takes precedence over the other two. */
  customOrientationConfig?: GradientVector;
}

export function gradientVector({
  orientation = 'vertical',
  direction = 'normal',
  customOrientationConfig,
}: GradientDirection): GradientVector {
  if (customOrientationConfig) return customOrientationConfig;
  const [start, end] = direction === 'normal' ? ['0%', '100%'] : ['100%', '0%'];
  return orientation === 'vertical'
    ? { x1: '0%', y1: start, x2: '0%', y2: end }
    : { x1: start, y1: '0%', x2: end, y2: '0%' };
}

/**
 * Evenly spaced colour stops for SVG, which doesn't support "transparent". Phones draw all other colours opaque, also
 * half-transparent ones.
 */
export function gradientStops(colors: readonly string[] = []) {
  const step = 1 / Math.max(1, colors.length - 1);
  return colors.map((color, index) => ({
    offset: String(step * index),
    stopColor: color === 'transparent' ? '#ffffff00' : color,
    stopOpacity: color === 'transparent' ? 0 : 1,
  }));
}
