/*
 * Supplies what the energy screens read: two articles, and the offers of three providers. A
 * promotion belongs to a provider and names its cards only by id, so the cards are a list of their
 * own, and a reader has to follow the links from one to the other.
 */
import { PROMO_STATUS, CoMarketingService } from '@/screens/content/articles/model/contentEnums';
import { cmsContent, type Fields } from '@/services/model/records/cmsContent';
import { cmsPicture, served, type Contents } from '../api/Contents';

/**
 * Order matters: `contents` takes the first for 'smart-grid' and the rest for 'smart-tariff'. A
 * third article would therefore join the tariffs.
 */
const articles = served([
  {
    id: 501,
    day: '2026-12-02',
    topics: ['Energy'],
    picture: 'article-solar',
    title: 'Wash when the sun shines',
    description: 'With the right provider your appliances wait for cheap, clean hours.',
    body: `Around noon and deep in the night there is often more electricity than anybody needs. Some providers pass the low price on.

## How it works

1. Load the washer or dishwasher and say between which times it may start.
2. Your provider tells Kuv the best hours of the day.
3. The appliance starts by itself.

Tell us who supplies your home, and we'll show you what they offer.`,
    more: { contentType: undefined, liferayCategory: CoMarketingService.smartSolar },
  },
  {
    id: 502,
    day: '2026-09-02',
    topics: ['Energy'],
    picture: 'article-charging',
    title: 'One night tariff for car and home',
    description: 'The hours that charge your car can do your laundry too.',
    body: `Tariffs for electric cars usually make the whole house cheaper at night. Move the dishwasher, the washer and the hot water into those hours and they all gain.

See whether your provider has such a tariff.`,
    more: { contentType: undefined, liferayCategory: CoMarketingService.eMobility },
  },
]);

/**
 * `more` is spread last, so it could also replace a field set here. Cards without an offer to open
 * simply leave it out.
 */
const card = (id: number, status: PROMO_STATUS, title: string, description: string, picture: string, more?: Fields) =>
  cmsContent(id, title, { status, title, description, images: { image: cmsPicture(picture) }, ...more });

/**
 * Wraps each id as a link: [521, 522] becomes [{ link: 521 }, { link: 522 }]. Nothing checks that
 * such a card exists, so keep the ids in step with the cards below.
 */
const promotion = (id: number, providerName: string, cards: number[]) =>
  cmsContent(id, `Offers of ${providerName}`, { providerName, cards: cards.map((link) => ({ link })) });

const offer = (name: string) => ({ buttonText: 'See the offer', link: `https://energy.kuv.example/${name}` });

/**
 * Description and detail share one array of records. No promotion links to card 529, whose status
 * is NOT_AVAILABLE; the other four each belong to one provider.
 */
export const contents: Contents = {
  'energy-provider-description': articles,
  'energy-provider-detail': articles,
  'smart-grid': articles.slice(0, 1),
  'smart-tariff': articles.slice(1),
  'energy-provider-promo': [
    promotion(510, 'OCTOPUS', [521, 522]),
    promotion(511, 'OSTROM', [523]),
    promotion(512, 'EDF', [524]),
  ],
  'energy-provider-card': [
    card(
      521,
      PROMO_STATUS.PARTNER_PROMO,
      'Half price at night',
      'From 23:30 to 05:30, for the whole house.',
      'article-night',
      offer('night'),
    ),
    card(
      522,
      PROMO_STATUS.COMING_SOON,
      'Free hours on windy days',
      'Your appliances start when there is power to spare.',
      'article-heat-pump',
    ),
    card(
      523,
      PROMO_STATUS.TRESK_PROMO,
      'Prices by the hour',
      'No base fee for three months when you link an appliance.',
      'article-solar',
      offer('hourly'),
    ),
    card(
      524,
      PROMO_STATUS.COMING_SOON,
      'Solar hours',
      'Cheaper afternoons are planned for this spring.',
      'article-solar',
    ),
    card(
      529,
      PROMO_STATUS.NOT_AVAILABLE,
      'No offer yet',
      'You can still use a delayed start to run programs in your cheapest hours.',
      'article-standby',
    ),
  ],
};
