/** A banner may follow the first item and every fifth from there. */
const isEveryFifth = (place: number) => place % 5 === 0;

/** For each of `count` items the banner after it, or undefined. Banners repeat in order, with a gap after the last. */
export function bannersAfter<Banner>(count: number, banners: readonly Banner[], isEligible = isEveryFifth) {
  let next = 0;
  return Array.from({ length: count }, (_, place) => {
    const banner = isEligible(place) ? banners[next] : undefined;
    if (next === banners.length) next = 0;
    else if (banner) next += 1;
    return banner;
  });
}
