import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import { logger } from '@/app/core/logger';
import type { DiscoverItem } from './Configuration';
import { isOwnPage } from './isOwnPage';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Whether the item has a location. A coordinate of 0 means that it has none. */
export const isGeolocated = ({ latitude, longitude }: DiscoverItem) => Boolean(latitude && longitude);

/** Whether an item applies to this position. */
export function appliesAt({ latitude, longitude, radius }: DiscoverItem, here: Position): boolean {
  if (!latitude || !longitude || !radius) return true;
  return haversineFormulaMeters(latitude, here.latitude, longitude, here.longitude) <= radius;
}

export interface Reader {
  jwtToken: string;
  lang: string;
  sfPersonAccountId: string;
}

const TOKEN = '${jwtToken}';
const withoutToken = new Set<string>();

/** Once per link, since the links are filled again with each new token. */
function reportMissingToken(link: string) {
  if (withoutToken.has(link)) return;
  withoutToken.add(link);
  logger.warn('This page gets no token, as EXPO_PUBLIC_PAGE_ORIGINS does not name its origin:', link);
}

/** Fills the person's data into a link's placeholders. The token is only added for the maker's own hosts. */
export function withFilledLink(item: DiscoverItem, reader: Reader): DiscoverItem {
  if (!item.link) return item;
  const isOwn = isOwnPage(item.link);
  if (!isOwn && item.link.includes(TOKEN)) reportMissingToken(item.link);
  const link = item.link
    .replace(TOKEN, () => (isOwn ? reader.jwtToken : ''))
    .replace('${lang}', () => reader.lang)
    .replace('${sfPersonAccountId}', () => reader.sfPersonAccountId);
  return { ...item, link };
}
