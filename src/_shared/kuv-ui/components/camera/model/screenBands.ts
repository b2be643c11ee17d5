const wholeNumbers = (from: number, to: number) =>
  Array.from({ length: Math.max(0, Math.floor(to) - Math.ceil(from) + 1) }, (_, index) => Math.ceil(from) + index);

/** The left third of a screen, a little more. */
export const generateNumberArrayFirst30PerCent = (width: number) => wholeNumbers(0, (width * 35) / 100);

/** Its right fifth. */
export const getLast30PercentOfScreenWidth = (width: number) => wholeNumbers(width - Math.floor(width * 0.2), width);

/** What lies right of its middle. */
export const generateNumberArrayFrom50To75 = (width: number) => wholeNumbers(width * 0.5, width * 0.8);

/** How far from the right edge a rectangle ends that a finger draws to the left, beginning at x. */
export function rightOffsetOf(x: number | undefined, width: number): number {
  if (!x) return 0;
  const isIn = (band: readonly number[]) => band.includes(Math.floor(x));
  if (isIn(generateNumberArrayFirst30PerCent(width))) return x + width / 2;
  if (isIn(getLast30PercentOfScreenWidth(width))) return x - width / 1.3;
  if (isIn(generateNumberArrayFrom50To75(width))) return x - width / 3;
  return x + width / 4;
}
