/*
 * Parses a text table into the wines of two sample lists. Each line is split at its bars, then the
 * cells with several values are split again, and dashes become null, zero or empty text depending
 * on the field. The line's index also determines the id, tags and position, so inserting or moving
 * a row changes those of the rows after it.
 */
import { env } from '@/app/core/rootConfig';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import type { NewWine, WineType } from '../../model/records/wineRecords';

/**
 * A dash means that the value is unknown. The last rating is the person's own. Wines without a public rating were
 * entered by hand. Pictures are rows of `pictures.ts`.
 */
const table = `
  RED        Chianti Classico Riserva  | Podere del Colle     | it Tuscany          | Sangiovese             | 2019   24.5  6 | 4.1 4.5 | BEEF PASTA CHEESE_HARD     | castle
  RED        Rioja Reserva             | Bodega Alta Vega     | es Rioja            | Tempranillo, Graciano  | 2016   22    4 | 4   4   | LAMB PORK CHEESE_HARD      | sun
  RED        Barolo                    | Cascina Tre Noci     | it Piedmont         | Nebbiolo               | 2017   58    2 | 4.4 5   | BEEF GAME MUSHROOMS        | deer
  RED        Côtes du Rhône            | Domaine des Figuiers | fr Rhône            | Grenache, Syrah        | 2021   11.9  8 | 3.7 0   | BEEF LAMB SPICY            | olive
  RED        Grandad's red             | -                    | de Baden            | -                      | -      -     3 | -   3.5 | PASTA JUNK                 | -
  WHITE      Riesling trocken          | Weingut Steinberg    | de Mosel            | Riesling               | 2022   14    5 | 4   4   | LEAN_FISH SPICY SHELLFISH  | boat
  WHITE      Grüner Veltliner          | Hofmann am Berg      | at Wachau           | Grüner Veltliner       | 2023   12.5  6 | 3.9 3.5 | VEAL VEGETARIAN APPETIZERS | flower
  WHITE      Sancerre                  | Domaine du Moulin    | fr Loire            | Sauvignon Blanc        | 2022   26    3 | 4   0   | CHEESE_SOFT FISH SHELLFISH | -
  ROSÉ       Côtes de Provence         | Château Lavandin     | fr Provence         | Cinsault, Grenache     | 2024   15    4 | 3.8 4   | APERITIF VEGETARIAN FISH   | butterfly
  ROSÉ       Rosado                    | Bodega Alta Vega     | es Navarra          | Garnacha               | 2024   8.5   2 | 3.5 0   | PASTA APPETIZERS           | -
  SPARKLING  Crémant de Loire          | Maison Beaulieu      | fr Loire            | Chenin Blanc           | -      16    6 | 3.9 4.5 | APERITIF SHELLFISH         | bird
  SPARKLING  Prosecco Superiore        | Colle Alto           | it Veneto           | Glera                  | -      13    0 | 3.8 3   | APERITIF APPETIZERS        | lemon
  FORTIFIED  Tawny Port 10 years       | Quinta da Ribeira    | pt Douro            | Touriga Nacional       | -      32    1 | 4.2 4.5 | CHEESE_HARD DESSERTS_SWEET | ship
  FORTIFIED  Fino                      | Casa Salinas         | es Jerez            | Palomino               | -      -     1 | 4   0   | APERITIF FISH_RICH         | -
  DESSERT    Tokaji Aszú 5 Puttonyos   | Három Domb           | hu Tokaj            | Furmint                | 2013   42    2 | 4.3 5   | SWEET_DESSERT CHEESE_SOFT  | bee
  RED        Malbec                    | Finca Dos Ríos       | ar Mendoza          | Malbec                 | 2020   17    6 | 4   4   | BEEF MEAT                  | horse
  RED        Pinot Noir                | Kereru Hill          | nz Central Otago    | Pinot Noir             | 2021   34    3 | 4.1 0   | POULTRY MUSHROOMS          | -
  RED        Primitivo                 | Masseria Sole        | it Apulia           | Primitivo              | 2022   9.9   9 | 3.9 3.5 | PORK PASTA                 | sun
  WHITE      Chenin Blanc              | Long Valley          | za Stellenbosch     | Chenin Blanc           | 2023   10.5  5 | 3.8 0   | POULTRY SPICY              | flower
  WHITE      Assyrtiko                 | Thalassa             | gr Santorini        | Assyrtiko              | 2022   28    2 | 4.2 4.5 | FISH SHELLFISH             | boat
  SPARKLING  Winzersekt brut           | Weingut Steinberg    | de Mosel            | Riesling               | 2020   18.5  4 | 4   4   | APERITIF LEAN_FISH         | bird
  DESSERT    Vin Santo                 | Podere del Colle     | it Tuscany          | Trebbiano              | 2014   36    1 | 4.2 0   | FRUITY_DESSERT             | -
`;

/**
 * A missing cell counts as a dash, so both give an empty text.
 */
const given = (text = '-') => (text === '-' ? '' : text);
/**
 * Splitting an empty text gives one empty entry, which the filter removes, so an unknown value
 * becomes an empty list.
 */
const listed = (text: string, mark: string) => given(text).split(mark).filter(Boolean);

function wineOf(line: string, index: number): NewWine {
  // The cells are taken by position, so a row needs all its bars even where values are unknown.
  // Spaces around the bars are only for alignment.
  const [first = '', wineYard, origin = '', grapes = '', figures = '', ratings = '', foods = '', picture] = line
    .trim()
    .split(/\s*\|\s*/);
  // The first word is the type, and the rest is joined again as the name.
  const [type, ...name] = first.split(/\s+/);
  // Only the first word is the country: "nz Central Otago" gives nz and the region Central Otago.
  const [country = '', ...region] = origin.split(' ');
  // "2019 24.5 6" gives a year, a price and a quantity. A dash gives null, whereas the text 0
  // isn't empty and stays the number 0, as for a wine that has run out.
  const [year, price, quantity] = figures.split(/\s+/).map((text) => (given(text) ? Number(text) : null));
  // Here a dash becomes 0, because `Number` turns an empty text into 0. An unknown rating and a
  // rating of 0 are therefore the same from here on.
  const [rating, userRating] = ratings.split(/\s+/).map((text) => Number(given(text)));
  // The id and the link exist only for wines with a public rating.
  const isKnown = Boolean(rating);
  // Id and link use the same number, so the formula must change in both: index 0 gives 1204300 and
  // index 1 gives 1204337. The position runs from 1 to 8 and then starts again, so index 8 is back
  // at 1. A user rating of 4.5 or more makes a favourite, and every fourth wine gets the tag.
  return {
    vivinoWineId: isKnown ? String(1_204_300 + index * 37) : null,
    ...(isKnown && { link: `${env.WINE_SHOP_URL}/${1_204_300 + index * 37}` }),
    name: name.join(' '),
    wineYard: given(wineYard),
    type: type as WineType,
    image: given(picture) && packagedAddress(`wine-${picture}`),
    year: year ?? null,
    price: price ?? null,
    quantity: quantity ?? 0,
    favourite: (userRating ?? 0) >= 4.5,
    country,
    region: region.join(' '),
    grapes: listed(grapes, ', '),
    foods: listed(foods, ' '),
    rating: rating ?? 0,
    userRating: userRating ?? 0,
    tags: index % 4 === 0 ? ['For guests'] : [],
    zone: type === 'RED' || type === 'FORTIFIED' ? 1 : 2,
    position: String((index % 8) + 1),
  };
}

/**
 * Without the trim, the line breaks at both ends of the table would become two empty wines.
 * Indexes run across the whole table before it is cut, so the generated ids differ between the two
 * lists.
 */
const wines = table.trim().split('\n').map(wineOf);

/** The wines of a sample wine cellar, and of a second list without an appliance. */
export const sampleWines = wines.slice(0, 15);
/**
 * The cut depends on the row order: a row added among the first fifteen pushes the last of them
 * into this list.
 */
export const otherSampleWines = wines.slice(15);
