const EVERY = 5;

/**
 * The banner after each entry of a list: the first, and then every fifth one has a banner, in rotation. If a banner
 * can't be shown, its place stays empty.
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
