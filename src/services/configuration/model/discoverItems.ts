import { haversineFormulaMeters } from '@/app/core/haversineFormulaMeters';
import type { DiscoverItem } from './Configuration';
import { isOwnPage } from './isOwnPage';

export interface Position {
  latitude: number;
  longitude: number;
}

/** Items tied to a place. A zero stands for "no place". */
export const isGeolocated = ({ latitude, longitude }: DiscoverItem) => Boolean(latitude && longitude);

/** Whether an item is for people who are here. */
export function appliesAt({ latitude, longitude, radius }: DiscoverItem, here: Position): boolean {
  if (!latitude || !longitude || !radius) return true;
  return haversineFormulaMeters(latitude, here.latitude, longitude, here.longitude) <= radius;
}

export interface Reader {
  jwtToken: string;
  lang: string;
  sfPersonAccountId: string;
}

/** Fills in what a link wants to know of the person. Only pages of the maker's own hosts learn the token. */
export function withFilledLink(item: DiscoverItem, reader: Reader): DiscoverItem {
  if (!item.link) return item;
  const jwtToken = isOwnPage(item.link) ? reader.jwtToken : '';
  const link = item.link
    .replace('${jwtToken}', () => jwtToken)
    .replace('${lang}', () => reader.lang)
    .replace('${sfPersonAccountId}', () => reader.sfPersonAccountId);
  return { ...item, link };
}
