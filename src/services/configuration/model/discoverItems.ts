import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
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

/** Fills the person's data into a link's placeholders. The token is only added for the maker's own hosts. */
export function withFilledLink(item: DiscoverItem, reader: Reader): DiscoverItem {
  if (!item.link) return item;
  const jwtToken = isOwnPage(item.link) ? reader.jwtToken : '';
  const link = item.link
    .replace('${jwtToken}', () => jwtToken)
    .replace('${lang}', () => reader.lang)
    .replace('${sfPersonAccountId}', () => reader.sfPersonAccountId);
  return { ...item, link };
}
