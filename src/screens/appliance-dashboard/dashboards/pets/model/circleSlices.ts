/** On the unit circle, beginning at its right. */
export const getCoordinatesForPercent = (share: number): [x: number, y: number] => [
  Math.cos(2 * Math.PI * share),
  Math.sin(2 * Math.PI * share),
];

/** An arc can't lead from a point back to itself. */
const NEARLY_ALL = 0.9999;

/** A pie of radius 1 in two slices, the given percentage first. */
export function getCircleSlices(percent: number, sliceColor: string, restColor: string) {
  const slices = [
    { share: percent >= 100 ? NEARLY_ALL : percent / 100, color: sliceColor },
    { share: (100 - percent) / 100, color: restColor },
  ];
  let total = 0;
  return slices.map(({ share, color }) => {
    const start = getCoordinatesForPercent(total);
    total += share;
    const end = getCoordinatesForPercent(total);
    return { color, path: ['M', ...start, 'A 1 1 0', share > 0.5 ? 1 : 0, 1, ...end, 'L 0 0'].join(' ') };
  });
}
