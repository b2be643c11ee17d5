/*
 * Builds the campaigns of three areas from one list of offers. Each offer becomes two records: its
 * content, with the texts and pictures of every banner, and a manager, which links to that content
 * and says when and in which order it is shown. Content is filed as a coupon or as external,
 * depending on whether the offer has one. couponCode() looks codes up in the same list, so a claim
 * and the banners can't disagree.
 */
import { cmsContent, type Fields } from '@/services/model/records/cmsContent';
import { cmsPicture, type Contents } from '../api/Contents';

interface Offer {
  /**
   * Leave the next number free, as the manager's record takes it: offer 2620 has manager 2621.
   */
  id: number;
  area: 'wc' | 'pet' | 'ref';
  /** "0" is the area's default. */
  order: string;
  slug: string;
  title: string;
  button: string;
  picture: string;
  /** Only set for coupons. One without a code has expired. */
  coupon?: { description: string; code?: string };
}

const offers: readonly Offer[] = [
  {
    id: 2620,
    area: 'wc',
    order: '0',
    slug: 'wine-shop',
    title: 'Wines from small growers',
    button: 'See the shop',
    picture: 'campaign-wine',
  },
  {
    id: 2622,
    area: 'wc',
    order: '1',
    slug: 'winter-reds',
    title: '15 % off winter reds',
    button: 'Get the coupon',
    picture: 'campaign-wine',
    coupon: { description: 'Six bottles for long evenings, chosen by our sommelier.', code: 'REDS15' },
  },
  {
    id: 2624,
    area: 'pet',
    order: '0',
    slug: 'pet-shop',
    title: 'All for bowl and basket',
    button: 'See the shop',
    picture: 'campaign-pets',
  },
  {
    id: 2626,
    area: 'pet',
    order: '1',
    slug: 'first-bag',
    title: '10 € off the first bag',
    button: 'Get the coupon',
    picture: 'campaign-pets',
    coupon: { description: 'Food mixed for the age and weight of your pet, brought to your door.', code: 'PAWS10' },
  },
  {
    id: 2628,
    area: 'pet',
    order: '2',
    slug: 'free-brush',
    title: 'A free grooming brush',
    button: 'Get the coupon',
    picture: 'campaign-pets',
    coupon: { description: 'Less hair on the sofa, and less in your washing machine.' },
  },
  {
    id: 2630,
    area: 'ref',
    order: '0',
    slug: 'green-box',
    title: 'Fresh greens every week',
    button: 'Order a box',
    picture: 'campaign-greens',
  },
];

const managerIdOf = ({ id }: Offer) => id + 1;

/** The code that a person gets for claiming a coupon. */
export const couponCode = (slug: string, managerId: number) =>
  offers.find((offer) => offer.slug === slug && managerIdOf(offer) === managerId)?.coupon?.code;

const image = (name: string) => ({ image: cmsPicture(name) });
const group = (fields: Fields) => ({ fields });

function contentOf({ id, slug, title, button, picture, coupon }: Offer) {
  // Fills the star in a field's name twice: 'card*Img' gives cardProductImg and cardBackgroundImg.
  const pair = (pattern: string, product: string) => ({
    [pattern.replace('*', 'Product')]: image(product),
    [pattern.replace('*', 'Background')]: image('campaign-ground'),
  });
  // Describes one banner, whose field names differ from place to place. Claimed pictures usually
  // just add "Active" to the plain name; the explore and featured banners don't follow that and
  // pass their own pattern. Without a coupon the two claim groups are left out.
  const block = (text: string, buttonText: string, plain: string, claimed = `${plain}Active`) =>
    group({
      [text]: title,
      [buttonText]: button,
      ...pair(plain, picture),
      ...(coupon && {
        pre_claim_code: group(pair(plain, picture)),
        post_claim_code: group(pair(claimed, 'campaign-claimed')),
      }),
    });
  return cmsContent(id, title, {
    slug,
    titleId: slug,
    colors: group({ textColor: '#FFFFFF', btnBackgroundColor: '#FFF3CF', btnTextColor: '#313131' }),
    active_colors: group({
      activeTextColor: '#FFFFFF',
      activeBtnBackgroundColor: '#0A4A68',
      activeBtnTextColor: '#FFFFFF',
    }),
    explore_banner: block('cardPromoTxt', 'cardBtnTxt', 'card*Img', 'activeCard*Img'),
    winelist_banner: block('wineListBannerTitle', 'wineListBannerBtnTxt', 'wineListBanner*Img'),
    featured_banner: block(
      'featuredBannerText',
      'featuredButtonText',
      'featuredBanner*Image',
      'featuredBanner*ImgActive',
    ),
    dashboard_banner: block('dashboardBannerText', 'dashboardButtonText', 'dashboardBanner*Img'),
    tasks_banner: block('tasksBannerTitle', 'tasksBannerBtnTxt', 'tasksBanner*Img'),
    e_store_banner: block('eStoreBannerText', 'eStoreButtonText', 'eStoreBanner*Img'),
    inventory_banner: block('inventoryBannerTitle', 'inventoryBannerBtnTxt', 'inventoryBanner*Img'),
    detail:
      coupon &&
      group({
        headText: title,
        headImg: image('promo-voucher'),
        petImg: image(picture),
        description: coupon.description,
        subDescription: 'This is how you get it:',
        points: ['Claim your coupon here.', 'Copy its code.', 'Enter it in the shop when you pay.'],
        detailBannerTitleTxt: title,
        detailBannerSubtitleTxt: 'While stocks last',
        detailBannerActiveTitleTxt: 'The coupon is yours',
      }),
  });
}

/**
 * The keys decide which areas exist at all, and the names become part of fields: 'Explore' gives
 * campaignExplorePriority. `ref` has no such fields, but still gets its lists.
 */
const sections = { wc: ['Explore', 'Winelist', 'Featured'], pet: ['Dashboard', 'Tasks', 'EStore'], ref: [] };

/**
 * The wide range of dates keeps each campaign running. One order serves all sections, so
 * winter-reds has '1' in each of its three.
 */
const managerOf = (offer: Offer) =>
  cmsContent(managerIdOf(offer), offer.title, {
    campaignReference: { link: offer.id },
    campaignDateFrom: '2024-01-01',
    campaignDateTo: '2099-12-31',
    campaignOrder: offer.order,
    ...Object.fromEntries(sections[offer.area].map((section) => [`campaign${section}Priority`, offer.order])),
    shopWebsiteUrl: `https://shop.kuv.example/${offer.slug}`,
    shopWebsiteUrlExplore: `https://shop.kuv.example/${offer.slug}?from=explore`,
  });

/**
 * Three lists for each of three areas, so nine keys. A list may be empty, as campaign-coupon-ref
 * is. free-brush counts as a coupon although it has no code, because only the presence of `coupon`
 * is tested.
 */
export const contents: Contents = Object.fromEntries(
  Object.keys(sections).flatMap((area) => {
    const own = offers.filter((offer) => offer.area === area);
    return [
      [`campaign-manager-${area}`, own.map(managerOf)],
      [`campaign-external-${area}`, own.filter(({ coupon }) => !coupon).map(contentOf)],
      [`campaign-coupon-${area}`, own.filter(({ coupon }) => coupon).map(contentOf)],
    ];
  }),
);
