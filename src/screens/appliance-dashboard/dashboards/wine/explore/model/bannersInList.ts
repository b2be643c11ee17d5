const EVERY = 5;

/**
 * For each entry of a list the banner that follows it: one after every fifth, the first included, in turn. A banner that
 * can't be shown keeps its turn.
 */
export function bannersInList<Banner>(
  count: number,
  banners: readonly Banner[],
  canBeShown: (banner: Banner) => boolean,
): (Banner | undefined)[] {
  let next = 0;
  return Array.from({ length: count }, (_, place) => {
    const banner = place % EVERY === 0 ? banners[next] : undefined;
    if (!banner || !canBeShown(banner)) return undefined;
    next = (next + 1) % banners.length;
    return banner;
  });
}
