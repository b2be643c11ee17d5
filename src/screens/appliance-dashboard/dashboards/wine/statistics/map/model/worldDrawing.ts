import { geoContains, geoMercator, geoPath } from 'd3-geo';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import atlas from 'world-atlas/countries-110m.json';
import { WIDTH } from './mapView';

const topology = atlas as unknown as Topology<{ countries: GeometryCollection }>;
const countries = feature(topology, topology.objects.countries).features;

const projection = geoMercator()
  .scale(WIDTH / (2 * Math.PI))
  .translate([WIDTH / 2, WIDTH / 2]);
const outlineOf = geoPath(projection).digits(2);

interface Place {
  latitude: number;
  longitude: number;
}

/** The coordinates of a place in the drawing. */
export const pointOf = ({ latitude, longitude }: Place) => projection([longitude, latitude]) ?? ([0, 0] as const);

/** The outlines of all countries, and separately those of the countries that contain one of the places. */
export function drawWorld(places: readonly Place[]) {
  const marked = countries.filter((country) =>
    places.some(({ latitude, longitude }) => geoContains(country, [longitude, latitude])),
  );
  const draw = (features: typeof countries) => outlineOf({ type: 'FeatureCollection', features }) ?? '';
  return { land: draw(countries), marked: draw(marked) };
}
