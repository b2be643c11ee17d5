import { env } from '@/app/core/rootConfig';

/** Tells the wine service who has sent the person; the wine's page follows. Empty outside production. */
export function getVivinoTracking(isVirtual: boolean): string {
  if (env.KUV_ENV !== 'prd' || !env.WINE_TRACKING_URL) return '';
  return `${env.WINE_TRACKING_URL}?subId1=${isVirtual ? 'virtual' : 'real'}&subId2=buy_detail&u=`;
}

/** Where a wine can be bought: nothing for one that the wine service doesn't know. */
export function purchaseLink(link: string | undefined, isVirtual: boolean): string | undefined {
  const tracking = getVivinoTracking(isVirtual);
  return link && tracking ? tracking + encodeURIComponent(link) : link;
}
