/*
 * Fills the app's discover section with articles and partner deals, and keeps the energy provider
 * that a person has chosen. The items are built once, when the module loads: `news` takes its
 * texts from the existing contents and `deal` from its arguments. A request only filters them and
 * turns picture names into addresses at the host it came to. The list is the same for everybody,
 * and only the provider is stored for each person.
 */
import type { DiscoverItem } from '@/services/configuration/model/Configuration';
import { ProviderType } from '@/services/configuration/model/configEnums';
import { configEndpoints } from '@/services/model/configEndpoints';
import { labelInventoryEndpoints } from '@/services/model/labelInventoryEndpoints';
import { articleOf } from '@/screens/content/articles/model/articleOf';
import { pictureAddress } from '../api/assets';
import { serve } from '../api/Client';
import type { Content } from '../api/Contents';
import { contents as articles } from '../contents/articles';
import { contents as energy } from '../contents/energy';
import type { Feature } from '../Feature';

type Item = DiscoverItem & { category: string; picture?: string };

const CHOSEN_PROVIDER = 'energy/provider';
/**
 * `news` can only find contents of these three lists.
 */
const known: Content[] = [...articles.informational!, ...articles.behavioral!, ...energy['energy-provider-detail']!];

function news(id: number, category: string, picture: string, isPromo = false): Item {
  // The id must be among the known contents. As the items are built on loading, a wrong one shows
  // up at the start and not on a request.
  const { title, description, tag, liferayCategory } = articleOf(known.find((content) => content.id === id)!);
  return { id: String(id), fromLiferay: true, title, description, tag, liferayCategory, category, picture, isPromo };
}

/**
 * The first two numbers are independent: `order` makes the id and the order, `shop` only the
 * address. With 1 and 4, the deal is 'deal-1' and leads to shop 4. As `more` is spread last, it
 * adds fields such as the code or countries and could also replace the ones above.
 */
const deal = (
  order: number,
  shop: number,
  picture: string,
  title: string,
  description: string,
  more: object,
): Item => ({
  id: `deal-${order}`,
  isPromo: true,
  category: 'DEALS',
  order: String(order),
  promoUri: `https://shop${shop}.kuv.example/kuv`,
  picture,
  title,
  description,
  ...more,
});

/**
 * The list is sent as it stands, not sorted by `order`: deal 2 comes before deal 1. Note that
 * `order` is text, in which '10' sorts before '2'. The ${lang} in the link is in plain quotes, so
 * it isn't filled in here but reaches the app as it is.
 */
const items: Item[] = [
  news(110, 'KITCHEN', 'article-tray'),
  news(501, 'ENERGY', 'article-solar', true),
  news(111, 'LAUNDRY', 'article-filter'),
  news(112, 'KITCHEN', 'article-dishes'),
  news(113, 'CLIMATE', 'article-heat-pump'),
  news(502, 'ENERGY', 'article-charging'),
  news(202, 'CLIMATE', 'article-bedroom'),
  {
    id: 'spring-cleaning',
    category: 'LAUNDRY',
    picture: 'article-spring',
    title: 'Spring cleaning in an hour',
    description: 'A checklist for curtains, duvets and the machine itself, on our website.',
    link: 'https://kuv.example/${lang}/spring-cleaning',
  },
  deal(
    2,
    2,
    'partner-food',
    'A first vegetable box at half price',
    'Seasonal vegetables from Fresh Crate, brought to your door. For new customers.',
    { promoCode: 'CRATE50', country: 'ALL' },
  ),
  deal(
    1,
    4,
    'partner-care',
    '20 % off detergent and descaler',
    'On all of Clearwash’s refills, once for each household.',
    { promoCode: 'KUVCLEAN20' },
  ),
  deal(10, 3, 'partner-pets', 'Free delivery of pet food', 'At Paw & Bowl, for orders from 2 kg. No code is needed.', {
    country: 'ALL',
  }),
  deal(3, 1, 'partner-wine', 'Six bottles for the price of five', 'Choose any six at Vinoteca Nord. For adults only.', {
    promoCode: 'SIXFORFIVE',
    country: ['GB', 'DE', 'AT', 'IT', 'FR'],
  }),
  deal(4, 5, 'partner-pots', 'Pans for induction, 15 % less', 'At Copper Pot’s shops in Spain.', {
    promoCode: 'OLLA15',
    country: ['ES'],
  }),
];

export const feature: Feature = () => ({
  clients: [
    serve('endpoint', configEndpoints, {
      // Without a category, everything is listed. 'LAUNDRY' gives article 111 and the spring
      // cleaning, 'DEALS' the five deals.
      getDiscoverSection: ({ query: { category = 'all' }, headers }) => ({
        payload: {
          discover: items
            .filter((item) => category === 'all' || item.category === category)
            .map(({ picture = '', ...item }) => {
              // The internal picture name is taken out of the item, and its address is sent under
              // both names.
              const address = pictureAddress(`http://${headers.host}`, picture);
              return { ...item, imagePath: address, uri: address };
            }),
        },
      }),
    }),
    serve('labelInventory', labelInventoryEndpoints, {
      retrieveEnergyProvider({ person, query: { category } }) {
        // Nothing is stored before the first choice, and then no provider is selected.
        const chosen = person.records.read(CHOSEN_PROVIDER) as { name?: string } | undefined;
        const { EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM } = ProviderType;
        const names = [EDF, EDISON, IBERDROLA, OCTOPUS, OSTROM];
        // The name also serves as the id, and the category is simply that of the query. `selected`
        // compares names, so what is stored by `setEnergyProvider` needs a matching `name`.
        return { payload: names.map((name) => ({ id: name, name, category, selected: name === chosen?.name })) };
      },
      setEnergyProvider: ({ person, body }) => ({ payload: person.records.replace(CHOSEN_PROVIDER, body) }),
    }),
  ],
});
