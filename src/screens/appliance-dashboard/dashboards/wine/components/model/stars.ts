const places = [1, 2, 3, 4, 5] as const;

/** What each of the five stars shows. A rating with more decimals is drawn as the nearest half. */
export function starsOf(rating: number) {
  const halves = Math.round(rating * 2);
  return places.map((n) => ({ n, filled: halves >= 2 * n, half: halves === 2 * n - 1 }));
}

/** A star gives its number. Pressed again, the last one is halved, and after that it goes. */
export function ratingByStar(rating: number, n: number): number {
  if (rating === n) return n - 0.5;
  return rating === n - 0.5 ? n - 1 : n;
}
