const places = [1, 2, 3, 4, 5] as const;

/** Whether each of the five stars is full, half or empty. The rating is rounded to half stars. */
export function starsOf(rating: number) {
  const halves = Math.round(rating * 2);
  return places.map((n) => ({ n, filled: halves >= 2 * n, half: halves === 2 * n - 1 }));
}

/**
 * Pressing a star sets its number as the rating. Pressing the last star again reduces it to a half, and then removes
 * it.
 */
export function ratingByStar(rating: number, n: number): number {
  if (rating === n) return n - 0.5;
  return rating === n - 0.5 ? n - 1 : n;
}
