/*
 * Builds the fixed list that useDiscoverItems returns in the demo, from packaged articles and two
 * made-up deals. The fields are chosen so that isDeal tells them apart: articles carry
 * fromLiferay, deals have isPromo and no link. It is a constant, so its reference stays the same
 * between renders.
 */
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { behavioralArticles, informationalArticles } from '@/services/clients/demoArticles';
import type { DiscoverItem } from '@/services/configuration/model/Configuration';

/** By the ids of the demo's articles. */
const categories: Record<number, string | undefined> = {
  101: 'LAUNDRY',
  102: 'KITCHEN',
  103: 'KITCHEN',
  201: 'ENERGY',
  202: 'CLIMATE',
};

/**
 * An article whose id has no entry in the table above is left out, so a new demo article needs a
 * category there to appear. Its topics become tags, the first of which can label the card.
 */
const news = [...informationalArticles, ...behavioralArticles]
  .filter(({ id }) => categories[id])
  .map(({ id, title, description, topics, picture }) => ({
    id,
    title,
    description,
    fromLiferay: true,
    category: categories[id],
    tag: topics.map((name) => ({ name })),
    imagePath: packagedAddress(picture),
  }));

/**
 * Without a country these are valid everywhere, and without an order they keep the sequence
 * written here. The title doubles as the id, so it must be unique.
 */
const deals = [
  ['article-jeans', '20 % off detergent', 'With an account, the code for our partner’s shop stands here.'],
  ['article-serving', 'Six bottles for the price of five', 'With an account, you choose them at our partner’s shop.'],
] as const;

/** Used in the demo instead of a request: its own articles, and deals that can't be redeemed. */
export const demoDiscoverItems: readonly DiscoverItem[] = [
  ...news,
  ...deals.map(([picture, title, description]) => ({
    id: title,
    isPromo: true,
    title,
    description,
    uri: packagedAddress(picture),
  })),
];
