/*
 * Turns countries with bottle counts into map points and chooses marker sizes by count.
 */
import { sizes } from '@/_shared/design-system/model/legacyTheme';
import { positionOfCountry } from './countryPositions';

export interface MapPoint {
  countryCode: string;
  latitude: number;
  longitude: number;
  /** The number on the marker. */
  quantity: number;
}

/** The position for unknown countries: in the sea, west of Europe. */
const UNKNOWN = { latitude: 48, longitude: -7 };

/**
 * The code keeps its case, since it is handed back when a marker is pressed. A count that is
 * missing or 0 becomes 1.
 */
export const getCoordinatesList = (countries: readonly { country: string; bottles?: number }[]): MapPoint[] =>
  countries.map(({ country, bottles }) => ({
    countryCode: country,
    ...(positionOfCountry(country) ?? UNKNOWN),
    quantity: bottles || 1,
  }));

/**
 * The limits are exclusive: 5 is still medium, 6 is large.
 */
export function getMarkerAndTextSize(quantity: number) {
  if (quantity > 5) return { markerSize: 45, textSize: sizes.littleMedium };
  return quantity > 2 ? { markerSize: 35, textSize: sizes.smallish } : { markerSize: 25, textSize: sizes.small };
}
