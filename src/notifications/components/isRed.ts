import { processColor, type ColorValue } from 'react-native';

/** Whether a colour is a red, and not an orange or a pink. */
export function isRed(color: ColorValue | undefined): boolean {
  const argb = processColor(color);
  if (typeof argb !== 'number') return false;
  const [red = 0, green = 0, blue = 0] = [16, 8, 0].map((shift) => (argb >>> shift) & 0xff);
  return red > 2 * Math.max(green, blue);
}
