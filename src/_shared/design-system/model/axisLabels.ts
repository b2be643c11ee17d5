export interface AxisLabel {
  text: string;
  /** Where along the axis it stands, from 0 to 1. */
  at: number;
}

/** As many of the labels as have room beside each other, at even distances. */
export function withoutCrowding(labels: readonly AxisLabel[], width: number, fontSize: number): AxisLabel[] {
  const longest = Math.max(...labels.map(({ text }) => text.length));
  // A letter is about six tenths as wide as high, and a gap of one letter keeps words apart.
  const fitting = Math.max(1, Math.floor(width / ((longest + 1) * fontSize * 0.6)));
  const stride = Math.ceil(labels.length / fitting);
  return labels.filter((_, index) => index % stride === 0);
}

/** Places a line's labels under their points, or evenly when several share a place. */
export function labelsOfPoints(points: readonly { label?: string; x: number }[], shareOf: (x: number) => number) {
  const labelled = points.flatMap(({ label, x }) => (label ? [{ text: label, at: shareOf(x) }] : []));
  const isInOrder = labelled.every(({ at }, index) => index === 0 || at > labelled[index - 1]!.at);
  if (isInOrder) return labelled;
  return labelled.map(({ text }, index) => ({ text, at: index / (labelled.length - 1) }));
}
