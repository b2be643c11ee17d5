export interface AxisLabel {
  text: string;
  /** The position on the axis, from 0 to 1. */
  at: number;
}

/** Every label if they fit side by side, else every second one, every third one and so on. */
export function withoutCrowding(labels: readonly AxisLabel[], width: number, fontSize: number): AxisLabel[] {
  // An estimate: a letter is about 0.55 times as wide as high, with a gap of one letter between labels.
  const widthOf = (letters: number) => letters * 0.55 * fontSize;
  const everyNth = (stride: number) => labels.filter((_, index) => index % stride === 0);
  const isCrowded = (shown: readonly AxisLabel[]) =>
    shown.some(({ text, at }, index) => {
      const next = shown[index + 1];
      return next && (next.at - at) * width < widthOf((text.length + next.text.length) / 2 + 1);
    });
  let stride = 1;
  while (isCrowded(everyNth(stride))) stride += 1;
  return everyNth(stride);
}

/** Positions the labels of a line below their points, or evenly if several points share a position. */
export function labelsOfPoints(points: readonly { label?: string; x: number }[], shareOf: (x: number) => number) {
  const labelled = points.flatMap(({ label, x }) => (label ? [{ text: label, at: shareOf(x) }] : []));
  const isInOrder = labelled.every(({ at }, index) => index === 0 || at > labelled[index - 1]!.at);
  if (isInOrder) return labelled;
  return labelled.map(({ text }, index) => ({ text, at: index / (labelled.length - 1) }));
}
