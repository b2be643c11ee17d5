/**
 * Mixes two hex colours channel by channel, weighted by the brightness of a third. Short forms are
 * doubled first, so '#abc' is read as 'aabbcc'.
 */
const channels = (color: string) => {
  const digits = color.slice(1).replace(/^(.)(.)(.)$/, '$1$1$2$2$3$3');
  return [0, 2, 4].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
};

const isHex = (color: string) => /^#([\da-f]{3}|[\da-f]{6})$/i.test(color);

/** A colour between two others: the brighter the first argument, the nearer to `over`. */
export function mixedColor(measure: string, under: string, over: string) {
  // Values such as 'currentColor' have no channels to parse, so the measure is returned unchanged.
  if (![measure, under, over].every(isHex)) return measure;
  const [red, green, blue] = channels(measure) as [number, number, number];
  // The weights add up to 1, so brightness runs from 0 for black, giving `under`, to 1 for white,
  // giving `over`.
  const brightness = (0.2126 * red + 0.7152 * green + 0.0722 * blue) / 255;
  const upper = channels(over);
  // With #F00 as measure between #000 and #FFF, each channel becomes 0.2126 * 255, rounded to 54.
  const mixed = channels(under).map((value, index) => Math.round(value + (upper[index]! - value) * brightness));
  return `rgb(${mixed.join(', ')})`;
}
