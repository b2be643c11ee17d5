/*
 * Turns one short list of shops into two kinds of CMS entries, partners and store entries, and
 * adds the mock store data and the dryer offers. Ids are counted up from a base for each kind.
 */
import { getEStoreMockData } from '@/services/clients/getEStoreMockData';
import { cmsContent } from '@/services/model/records/cmsContent';
import { cmsPicture, type Contents } from '../api/Contents';

const shops = [
  ['Vinoteca Nord', 'Wine', 'partner-wine'],
  ['Fresh Crate', 'Food', 'partner-food'],
  ['Paw & Bowl', 'Pets', 'partner-pets'],
  ['Clearwash', 'Home care', 'partner-care'],
  ['Copper Pot', 'Food', 'partner-pots'],
  ['Brightgrid', 'Energy', 'partner-energy'],
] as const;

/**
 * The ids follow the place in the list, so inserting a shop renumbers those after it. Six shops
 * take 640 to 645; an eleventh would reach 650, where the dryer offers begin.
 */
const entries = shops.map(([title, category, picture], place) =>
  cmsContent(640 + place, title, {
    title,
    category,
    image: { image: cmsPicture(picture) },
    partnerSite: `https://shop${place + 1}.kuv.example/`,
  }),
);

/**
 * `slice(1, 4)` leaves out its end, which gives the entries 641 to 643.
 */
export const contents: Contents = {
  'promo-partners': shops.map(([name, category, picture], place) =>
    cmsContent(600 + place, name, {
      partner_id: picture,
      partner_name: name,
      partner_category: category,
      partner_image: { image: cmsPicture(picture) },
    }),
  ),
  'e-store': getEStoreMockData('en-GB').items,
  'e-store-additional': entries.slice(1, 4),
  'td-purchase-proposal': ['tresk', 'pelva', 'mordan'].map((brand, place) =>
    cmsContent(650 + place, 'A dryer to go with it', { brand, eCommerceLink: 'https://shop.kuv.example/dryers' }),
  ),
};
