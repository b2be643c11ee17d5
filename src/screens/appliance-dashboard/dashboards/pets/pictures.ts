import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** The default pictures by type of pet, and the photos of the sample pets. They are shown in a circle. */
export const pictures = {
  'pet-dog': { motifs: ['dog'], ground: 'sand' },
  'pet-cat': { motifs: ['cat'], ground: 'sand' },
  'pet-luna': { motifs: ['dog-face'], ground: 'mint' },
  'pet-milo': { motifs: ['cat-face'], ground: 'sky' },
  'pet-rocky': { motifs: ['guide-dog'], ground: 'butter' },
  'article-pet-teeth': { motifs: ['dog-face', 'toothbrush', 'bubbles'], ground: 'sky' },
  'article-pet-walk': { motifs: ['guide-dog', 'sun', 'deciduous-tree'], ground: 'mint' },
  'article-pet-blanket': { motifs: ['WM', 'paw-prints', 'basket'], ground: 'lilac' },
  'pet-shop-food': { motifs: ['bone', 'canned-food', 'paw-prints'], ground: 'peach' },
  'pet-shop-care': { motifs: ['soap', 'bubbles', 'dog-face'], ground: 'sky' },
  'pet-shop-play': { motifs: ['yarn', 'tennis', 'cat-face'], ground: 'lilac' },
  'pet-shop-sleep': { motifs: ['basket', 'cat', 'crescent-moon'], ground: 'night' },
} satisfies PictureTable;
