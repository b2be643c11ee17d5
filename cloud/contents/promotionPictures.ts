import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Of promotions, campaigns and the banners of new features. */
export const pictures = {
  'promo-welcome': { motifs: ['wrapped-gift', 'party-popper', 'sparkles', 'ticket'], ground: 'butter' },
  'promo-care': { motifs: ['WM', 'lotion-bottle', 'bubbles', 'seedling'], ground: 'mint' },
  'promo-voucher': { motifs: ['admission-tickets', 'shopping-cart', 'sparkles'], ground: 'sky' },
  'promo-parcel': { motifs: ['package', 'lotion-bottle', 'soap', 'delivery-truck'], ground: 'peach' },
  'campaign-wine': { motifs: ['wine-glass', 'grapes', 'cheese-wedge'], ground: 'rose' },
  'campaign-pets': { motifs: ['dog-face', 'bone', 'paw-prints'], ground: 'sand' },
  'campaign-greens': { motifs: ['leafy-green', 'red-apple', 'delivery-truck'], ground: 'mint' },
  'campaign-claimed': { motifs: ['party-popper', 'ticket'], ground: 'lilac' },
  'campaign-ground': { motifs: [], ground: 'night' },
  'feature-help': { motifs: ['light-bulb'], ground: 'butter' },
  'feature-care': { motifs: ['wrench'], ground: 'mint' },
} satisfies PictureTable;
