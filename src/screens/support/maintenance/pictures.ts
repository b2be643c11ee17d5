import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** They show what has been taken out: the drawings of the appliances have a load in them. */
export const pictures = {
  EMPTY_BASKET_WM: { motifs: ['basket', 't-shirt', 'socks'], ground: 'sky' },
  EMPTY_BASKET_TD: { motifs: ['basket', 'jeans', 't-shirt'], ground: 'peach' },
  EMPTY_BASKET_DW: { motifs: ['fork-and-knife-with-plate', 'bowl-with-spoon', 'sparkles'], ground: 'mint' },
  DW_EMPTY_BASKET: { motifs: ['lotion-bottle', 'bubbles', 'droplet', 'sparkles'], ground: 'sky' },
} satisfies PictureTable;
