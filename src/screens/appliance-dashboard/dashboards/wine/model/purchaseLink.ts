import { env } from '@/app/core/rootConfig';

/** The prefix of tracked links to the wine service; the wine's URL is appended. Empty outside production. */
export function getVivinoTracking(isVirtual: boolean): string {
  if (env.KUV_ENV !== 'prd' || !env.WINE_TRACKING_URL) return '';
  return `${env.WINE_TRACKING_URL}?subId1=${isVirtual ? 'virtual' : 'real'}&subId2=buy_detail&u=`;
}

/** The address for buying a wine: its own at the wine service, or else the shop's. */
export function purchaseLink(link: string | undefined, isVirtual: boolean): string {
  const address = link || env.WINE_SHOP_URL;
  const tracking = getVivinoTracking(isVirtual);
  return tracking ? tracking + encodeURIComponent(address) : address;
}
