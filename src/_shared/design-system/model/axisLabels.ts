export interface AxisLabel {
  text: string;
  /** The position on the axis, from 0 to 1. */
  at: number;
}

/** Evenly spaced labels, as many as fit side by side. */
export function withoutCrowding(labels: readonly AxisLabel[], width: number, fontSize: number): AxisLabel[] {
  const longest = Math.max(...labels.map(({ text }) => text.length));
  // An estimate: a letter is about 0.6 times as wide as high, with a gap of one letter between labels.
  const fitting = Math.max(1, Math.floor(width / ((longest + 1) * fontSize * 0.6)));
  const stride = Math.ceil(labels.length / fitting);
  return labels.filter((_, index) => index % stride === 0);
}

/** Positions the labels of a line below their points, or evenly if several points share a position. */
export function labelsOfPoints(points: readonly { label?: string; x: number }[], shareOf: (x: number) => number) {
  const labelled = points.flatMap(({ label, x }) => (label ? [{ text: label, at: shareOf(x) }] : []));
  const isInOrder = labelled.every(({ at }, index) => index === 0 || at > labelled[index - 1]!.at);
  if (isInOrder) return labelled;
  return labelled.map(({ text }, index) => ({ text, at: index / (labelled.length - 1) }));
}
