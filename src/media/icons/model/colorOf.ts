import type { IconProps, Paint } from './IconData';
import { mixedColor } from './mixedColor.ts';

/** `color` takes precedence over the colour in `style`. In browsers it would be the other way round. */
const currentColor = ({ color, style }: IconProps) =>
  color || ([style].flat(9) as { color?: string }[]).findLast((part) => part?.color)?.color || '#313131';

/** The colour of a layer, computed from the icon's props. */
export function colorOf(paint: Paint, props: IconProps): string {
  if (typeof paint === 'string') return paint === 'currentColor' ? currentColor(props) : paint;
  if ('when' in paint) {
    const flag = Object.keys(paint.when).find((name) => props[name as 'disabled']);
    return colorOf(paint.when[flag as 'disabled'] ?? paint.or, props);
  }
  const { from, or = 'none', orAbsent, names, over, under } = paint;
  const given = props[from];
  if (orAbsent) return given ?? orAbsent;
  if (!given) return colorOf(or, props);
  if (names) return Object.hasOwn(names, given) ? names[given]! : colorOf(or, props);
  return over || under ? mixedColor(given, under ?? given, over ?? given) : given;
}
