import type { WineBottle } from '@/services/model/records/wineRecords';

/** The columns by number of stars, with their labels. */
export const FooterRatingLegend = { star0: '--', star1: '1', star2: '2', star3: '3', star4: '4', star5: '5' } as const;
export type ValueAndVoteRating = keyof typeof FooterRatingLegend;
export type StarCounts = Record<ValueAndVoteRating, number>;

/** Price ranges in descending order, each with its minimum. Wines without a price come last. */
const bands = [
  { from: 91, label: '> 90€' },
  { from: 61, label: '61 - 90€' },
  { from: 31, label: '31 - 60€' },
  { from: Number.MIN_VALUE, label: '0 - 30€' },
  { from: 0, label: '--€' },
];

export const getRangePriceText = (band: number): string | undefined => bands[band]?.label;

/** Half stars are rounded down. */
export const getRatingGraphValue = (rating = 0): ValueAndVoteRating =>
  `star${Math.min(5, Math.max(0, Math.floor(rating)))}` as ValueAndVoteRating;

const noStars = (): StarCounts => ({ star0: 0, star1: 0, star2: 0, star3: 0, star4: 0, star5: 0 });

/** The number of bottles by price and stars, with a row for each price range. */
export function getValueAndVoteFormattedData(
  wines: readonly Partial<Pick<WineBottle, 'price' | 'rating' | 'quantity'>>[] = [],
): StarCounts[] {
  const rows = bands.map(noStars);
  for (const { price, rating, quantity = 0 } of wines) {
    const row = rows[bands.findIndex(({ from }) => (price ?? 0) >= from)];
    if (row) row[getRatingGraphValue(rating)] += quantity;
  }
  return rows;
}
