import { env } from '@/app/core/rootConfig';

/** The prefix of tracked links to the wine service; the wine's URL is appended. Empty outside production. */
export function getVivinoTracking(isVirtual: boolean): string {
  if (env.KUV_ENV !== 'prd' || !env.WINE_TRACKING_URL) return '';
  return `${env.WINE_TRACKING_URL}?subId1=${isVirtual ? 'virtual' : 'real'}&subId2=buy_detail&u=`;
}

/** The link for buying a wine; undefined if the wine service doesn't know it. */
export function purchaseLink(link: string | undefined, isVirtual: boolean): string | undefined {
  const tracking = getVivinoTracking(isVirtual);
  return link && tracking ? tracking + encodeURIComponent(link) : link;
}
