/*
 * Tests the map's model without rendering: the table of positions against the real borders, the
 * marker values, and the limits of the view.
 */
import { geoContains } from 'd3-geo';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { expect, test } from 'vitest';
import atlas from 'world-atlas/countries-110m.json';
import { wineCountries } from '@/services/clients/wines/countries';
import { getCoordinatesList, getMarkerAndTextSize } from './model/mapPoints';
import { dragged, viewOf, zoomed, type MapView } from './model/mapView';
import { pointOf } from './model/worldDrawing';

const topology = atlas as unknown as Topology<{ countries: GeometryCollection<{ name: string }> }>;
const countries = feature(topology, topology.objects.countries).features;
/** Countries that have another name in the map data. */
const inAtlas: Record<string, string> = {
  'North Macedonia': 'Macedonia',
  Türkiye: 'Turkey',
  'United States': 'United States of America',
};

test('every country that makes wine has its marker within its borders', () => {
  const found = Object.entries(wineCountries).map(([code]) => {
    const [{ latitude, longitude } = { latitude: 0, longitude: 0 }] = getCoordinatesList([{ country: code }]);
    // GeoJSON puts longitude first. A position outside all borders gives undefined, which the
    // comparison below reports.
    return countries.find((country) => geoContains(country, [longitude, latitude]))?.properties.name;
  });
  // Both lists follow the key order of `wineCountries`, so each name is compared with the country
  // found for its own code.
  expect(found).toEqual(Object.values(wineCountries).map((name) => inAtlas[name] ?? name));
});

test('an unknown country is shown in the sea, and no marker has the number 0', () => {
  expect(
    getCoordinatesList([
      { country: 'zz', bottles: 4 },
      { country: 'IT', bottles: 0 },
    ]),
  ).toMatchObject([
    { countryCode: 'zz', latitude: 48, longitude: -7, quantity: 4 },
    { countryCode: 'IT', quantity: 1 },
  ]);
  expect([0, 2, 3, 5, 6, 120].map((quantity) => getMarkerAndTextSize(quantity).markerSize)).toEqual([
    25, 25, 35, 35, 45, 45,
  ]);
});

const size = { width: 390, height: 340 };
/**
 * The same conversion as in `WorldMap`, written from the centre instead of the top left corner.
 */
const shownOn = ({ x, y, scale }: MapView, [pointX, pointY]: readonly [number, number]) => [
  (pointX - x) * scale + size.width / 2,
  (pointY - y) * scale + size.height / 2,
];

// Single points have no extent, so `viewOf` falls back to a scale of 4 for them. `zz` stands at
// the position for unknown countries.
test.each([['it'], ['fr', 'de'], ['nz', 'us', 'za', 'de'], ['zz']])(
  'the map begins with all of %s in sight',
  (...codes) => {
    const points = getCoordinatesList(codes.map((country) => ({ country }))).map(pointOf);
    const view = viewOf(points, size);
    for (const point of points) {
      const [x = -1, y = -1] = shownOn(view, point);
      expect(x > 0 && x < size.width && y > 0 && y < size.height).toBe(true);
    }
  },
);

test('the map can’t be moved beyond its edges', () => {
  const view = viewOf([pointOf({ latitude: 47, longitude: 10 })], size);
  // Far below the minimum, so the scale becomes 390 / 1080, about 0.36.
  const far = zoomed(view, 0.001, size);
  // At this scale the screen is taller than the bounds, so the map stays centred vertically
  // however far it is dragged.
  expect(dragged(far, 0, 5000, size)).toEqual(dragged(far, 0, 9000, size));
  // Both end at the closest scale, 8.
  expect(zoomed(view, 1000, size).scale).toBe(zoomed(view, 2000, size).scale);
  // The centre moves against the finger: 10 points at a scale of 4 are 2.5 units.
  expect(dragged(view, 10, 0, size).x).toBeCloseTo(view.x - 10 / view.scale);
});
