/*
 * Builds the promotion entries as CMS content, under one key for the pages that ask for a code and
 * another for the rewards. Two small builders turn short argument lists into the nested fields,
 * and both pass their image through the same helper. The lists are built once, when the module
 * loads.
 */
import { cmsContent } from '@/services/model/records/cmsContent';
import { cmsPicture, type Contents } from '../api/Contents';

/** Without the leading slash, which the app's promotions add themselves. */
const picture = (name: string) => ({ image: cmsPicture(name).slice(1) });

/**
 * The place where the code is found goes in twice, as the first step and as the hint, so the two
 * can't drift apart. The other steps and the terms are the same for each entry.
 */
const space = (id: number, title: string, image: string, description: string, where: string) =>
  cmsContent(id, title, {
    title,
    description,
    headerImage: picture(image),
    steps: {
      fields: {
        step1: where,
        step2: 'Type it in, or scan it with the camera.',
        step3: 'Get a voucher for our shop, or a gift by post.',
      },
    },
    codeHint: where,
    terms: 'Each code can be used once for each account, while stocks last.',
  });

/**
 * Without `more`, the spread of undefined adds nothing, so entry 2612 has neither link nor button
 * text. Its type asks for both together, which rules out a button without a target.
 */
const reward = (
  id: number,
  title: string,
  image: string,
  description: string,
  more?: { link: string; buttonText: string },
) =>
  cmsContent(id, title, {
    title,
    description,
    cardRewardImage: { fields: { cardRewardImage: picture(image) } },
    ...more,
  });

/**
 * The ids tell the entries apart, not the pictures: 2602 and 2603 share 'promo-care'.
 */
export const contents: Contents = {
  'promo-space': [
    space(
      2601,
      'A welcome gift for you',
      'promo-welcome',
      'Your appliance came with a code. Enter it to see what you get.',
      'Find the code on the card that came with the manual.',
    ),
    space(
      2602,
      'A good start for your new appliance',
      'promo-care',
      'Thank you for adding it. The code in its box is worth a gift.',
      'Find the code on the leaflet inside the door.',
    ),
    space(
      2603,
      'Spring care weeks',
      'promo-care',
      'Look after your appliances, and we will help with what it takes.',
      'Find the code in our spring newsletter.',
    ),
  ],
  'promo-reward': [
    reward(
      2611,
      '20 % off accessories',
      'promo-voucher',
      'Filters, baskets and care products: for one order within the next three months.',
      {
        link: 'https://accessories.kuv.example',
        buttonText: 'Go to the shop',
      },
    ),
    reward(
      2612,
      'A care kit is on its way',
      'promo-parcel',
      'Descaler and cleaner for a whole year. We will e-mail you to confirm your address.',
    ),
  ],
};
