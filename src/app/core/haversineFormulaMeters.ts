const EARTH_RADIUS_M = 6_371_000;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The great-circle distance between two points, in metres: first both latitudes, then both longitudes. */
export function haversineFormulaMeters(latitude1: number, latitude2: number, longitude1: number, longitude2: number) {
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const chord =
    half(latitude1, latitude2) +
    Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * half(longitude1, longitude2);
  return 2 * EARTH_RADIUS_M * Math.asin(Math.sqrt(chord));
}
