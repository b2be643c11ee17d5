/** A point in each wine-producing country, as latitude and longitude. `npm run generate` draws a flag for each. */
const table = `
  al 41.1 20.1    am 40.3 44.9    ar -34.5 -66    at 47.5 14.6    au -30 138      az 40.4 47.8    ba 44.2 17.8
  be 50.7 4.7     bg 42.7 25.2    bo -17 -64.5    br -21 -50      by 53.5 28      ca 54 -105      ch 46.8 8.2
  cl -33 -70.9    cn 35 104       co 4.2 -73.2    cy 35 33        cz 49.8 15.3    de 50.9 10.3    dk 56 9.3
  dz 32 3         ec -1.3 -78.3   eg 27 29.5      es 40 -3.6      et 8.6 39.6     fi 62.8 26.3    fr 46.6 2.5
  gb 52.4 -1.5    ge 42 43.6      gr 39.3 22      hr 45.5 16.5    hu 47.1 19.4    ie 53.2 -8      il 31.2 34.8
  in 22 78        ir 32.6 54.3    is 64.9 -18.6   it 42.9 12.6    jo 31.2 36.4    jp 36.2 138.2   ke 0.5 37.8
  kg 41.5 74.6    kr 36.4 127.8   kz 48 67        lb 33.9 35.9    lt 55.3 23.9    lu 49.7 6.1     lv 56.8 25
  ma 31.9 -6.4    md 47.2 28.5    me 42.8 19.2    mg -19.4 46.7   mk 41.6 21.7    mt 35.9 14.4    mx 23.9 -102.5
  na -22 17       nl 52.2 5.6     no 61.5 9       nz -43.6 171.2  pe -10.5 -74.5  pl 52.1 19.4    pt 39.6 -8
  py -23.3 -58.4  ro 45.9 25      rs 44.2 20.8    ru 56 40        se 62 15.5      si 46.1 14.8    sk 48.7 19.5
  sy 35 38.5      th 15.5 101     tj 38.6 71      tm 39.2 59      tn 34.2 9.6     tr 39 35        ua 49 31.5
  us 39.5 -98.5   uy -32.8 -56    uz 41.7 63.5    vn 21.5 105     xk 42.6 20.9    za -30 24       zw -19 29.8
`;

/**
 * Reads each entry as code, latitude and longitude: `fr 46.6 2.5` becomes the key `fr` with
 * latitude 46.6 and longitude 2.5. Any amount of space may separate entries, but within an entry
 * exactly one space is needed; with two, the entry doesn't match and its country is missing
 * without an error. Codes must be lower case, both for the pattern and for `positionOfCountry`,
 * which lowers its argument before the lookup. If a code occurs twice, the later position replaces
 * the earlier one.
 */
export const countryPositions = new Map(
  [...table.matchAll(/([a-z]{2}) (\S+) (\S+)/g)].map(([, code = '', latitude, longitude]) => [
    code,
    { latitude: Number(latitude), longitude: Number(longitude) },
  ]),
);

/** Takes an ISO 3166 code, upper or lower case. */
export const positionOfCountry = (code: string) => countryPositions.get(code.toLowerCase());
