/** By the percentage of all bottles. The first match is used. */
const sizes = [
  { fits: (share: number) => share > 40, percent: () => 32 },
  { fits: (share: number) => share > 30, percent: () => 28 },
  { fits: (share: number) => share >= 20, percent: (share: number) => share },
];
const fonts = [
  { above: 50, factor: 1.6 },
  { above: 25, factor: 1.4 },
  { above: 20, factor: 1.2 },
];

/** The size of a bubble and its texts, in multiples of `base`. */
export function getSizeByValue(value: number, base: number, total: number) {
  const share = (value * 100) / total;
  const size = (base * (sizes.find(({ fits }) => fits(share))?.percent(share) ?? 20)) / 100;
  const factor = fonts.find(({ above }) => share > above)?.factor ?? 1;
  return {
    size,
    borderRadiusSize: size / 2,
    titleSize: base * 0.025 * factor,
    valueSize: base * 0.06 * factor,
  };
}
