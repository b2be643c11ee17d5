/** A point on the unit circle, clockwise from the right. */
export const getCoordinatesForPercent = (share: number): [x: number, y: number] => [
  Math.cos(2 * Math.PI * share),
  Math.sin(2 * Math.PI * share),
];

/** An SVG arc can't end at its start, so a full circle is reduced a little. */
const NEARLY_ALL = 0.9999;

/** The two slices of a pie chart with radius 1, starting with the given percentage. */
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
