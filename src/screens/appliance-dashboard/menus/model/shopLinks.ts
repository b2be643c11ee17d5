/*
 * Builds links to the two web shops from base addresses in the app's configuration. The accessory
 * link takes its query from the caller, while the coffee link picks a path by country and
 * language.
 */
import { env } from '@/app/core/rootConfig';

/**
 * Encodes the values but not the names: `{ q: 'a b' }` gives `?q=a%20b`.
 */
export const encodeParams = (params: Readonly<Record<string, string>>) =>
  `?${Object.entries(params)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&')}`;

/** The accessory shop's page. */
export const generateShopLink = (params: Readonly<Record<string, string>>) =>
  `${env.ACCESSORY_SHOP_URL}/accessori/kuv.asp${encodeParams(params)}`;

/** By country, and by country and language where a country has several. */
const coffeePaths = new Map([
  ['CH-it', 'ch-it/caffe'],
  ['CH-fr', 'ch-fr/cafe'],
  ['CH-de', 'ch-de/kaffee'],
  ['BE-fr', 'be-fr/cafe'],
  ['BE-nl', 'be-nl/koffie'],
  ['GB', 'gb/coffee'],
  ['FR', 'fr/cafe'],
  ['ES', 'es/cafe'],
  ['IT', 'it/caffe'],
  ['DE', 'de/kaffee'],
  ['CZ', 'cz/kavovary'],
  ['PT', 'pt/cafe'],
  ['GR', 'gr/%ce%ba%ce%b1%cf%86%ce%ad'],
  ['TR', 'tr/kahve'],
  ['PL', 'pl/ekspresy-do-kawy'],
]);

export function getCMShoppingLink(country = '', language = '') {
  // DE with "en" misses `DE-en` and finds `DE`; CH with "en" misses both and gets the
  // international page.
  const path = coffeePaths.get(`${country}-${language}`) ?? coffeePaths.get(country) ?? 'international/coffee';
  return `${env.COFFEE_SHOP_URL}/${path}?utm_source=kuv&utm_medium=shopping&utm_campaign=rarezureru`;
}
