/*
 * Checks how pages of the content management system become the app's records: which locale is
 * chosen, which contents pass for it, which fields are collected or required, and how pictures in
 * a body are found and joined with their side entries. Small pages are built with onePage and
 * cmsContent.
 */
import { expect, test } from 'vitest';
import { HttpService } from '@/services/HttpService';
import { cmsContent, onePage } from '@/services/model/records/cmsContent';
import { liferayImageDomain } from '@/services/model/records/cmsImage';
import { getLiferayLanguage } from '@/services/model/records/cmsLanguage';
import {
  getMappedCardsAndPromos,
  getMappedPetEncyclopediaCategories,
  getPromoPartnersFromResponse,
} from './contentMappers';
import { getArticleImageDataFromString, getImageUrl } from './model/articleImages';

// The list limits the choice: "it" is used when IT is in it, but gives way to en-YY when only EN
// is. Letter case doesn't matter, as "ZH-HK" shows.
test.each([
  ['nl', [], 'en-YY'],
  ['ZH-HK', [], 'zh-HK'],
  ['de-AT', [], 'en-YY'],
  ['it', ['EN'], 'en-YY'],
  ['it', ['IT'], 'it-IT'],
])('%s among %s is %s', (language, available, locale) => {
  expect(getLiferayLanguage(language, available)).toBe(locale);
});

// The language is state of the shared HttpService instance, so it's set before the mappers run.
test('a content for everybody is a card in any language, and a category only where that language has none', () => {
  HttpService.getInstance().setLocalLanguage('it');
  const fields = { CopyOfimages: { image: '/a' }, CopyOfimage: { image: '/b' }, cards: { link: 7 } };
  const page = onePage([1, 2].map((id) => cmsContent(id, 'Offer', fields, { availableLanguages: ['en-YY'] })));
  const card = { images: [`${liferayImageDomain}/a`], cards: [7] };
  expect(getMappedCardsAndPromos(page)).toMatchObject([card, card]);
  // With IT available the locale is it-IT, which these contents lack; with EN alone it falls back
  // to en-YY, which they have.
  expect(getMappedPetEncyclopediaCategories(page, ['IT'])).toEqual([]);
  expect(getMappedPetEncyclopediaCategories(page, ['EN'])[0]).toMatchObject({ id: '1', timelineImages: [] });
});

// The first partner has no picture and is left out. A response without items gives an empty list
// instead of an error.
test('a partner needs all four fields', () => {
  const fields = { partner_id: 'a', partner_name: 'A', partner_category: 'Food' };
  const page = onePage([
    cmsContent(1, 'A', fields),
    cmsContent(2, 'B', { ...fields, partner_id: 'b', partner_image: { image: '/b' } }),
  ]);
  expect(getPromoPartnersFromResponse(page).map(({ partnerId }) => partnerId)).toEqual(['b']);
  expect(getPromoPartnersFromResponse({})).toEqual([]);
});

// The brackets in "(so)" and "(y)" must not be taken for the address. The only height belongs to
// picture 0, so picture 1 has none.
test('a picture takes the side entries of its own number, and leads its slides', () => {
  const lists = {
    imageCredits: [{ index: 0 }, { index: 1, caption: 'Second' }],
    imageHeight: [{ index: 0, height: '180' }],
    imageCarousel: [{ index: 1, image: 'c' }],
  };
  expect(getArticleImageDataFromString('Before (so) ![x (y)](b) after', 1, lists)).toMatchObject({
    descToShow: 'Before (so) ',
    currDescription: ' after',
    imgHeight: undefined,
    carousel: [{ image: 'b', description: { caption: 'Second' } }, { image: 'c' }],
  });
});

// Either the bracket around the address isn't closed, or no bracket opens after the description.
test.each(['none (at all)', '![never closed](a', '![no address] :)'])('"%s" has no picture', (text) => {
  expect(getImageUrl(text).startingImagePoint).toBe(-1);
});
