import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** What the popups of notices show. */
export const pictures = {
  'notice-laundry': { motifs: ['WM', 'basket', 't-shirt'], ground: 'sky', arrangement: 'shelf' },
  'notice-dry-laundry': { motifs: ['TD', 'basket', 'sun'], ground: 'butter', arrangement: 'shelf' },
  'notice-dishes': { motifs: ['DW', 'fork-and-knife-with-plate', 'sparkles'], ground: 'mint' },
  'notice-detergent': { motifs: ['WM', 'lotion-bottle', 'bubbles'], ground: 'lilac' },
  'notice-water-tank': { motifs: ['TD', 'bucket', 'droplet'], ground: 'sky' },
  'notice-care': { motifs: ['sponge', 'bubbles', 'sparkles', 'droplet'], ground: 'sky' },
  'notice-salt': { motifs: ['DW', 'salt', 'droplet'], ground: 'sand' },
  'notice-cooked': { motifs: ['pot-of-food', 'bellhop-bell', 'herb'], ground: 'peach' },
  'notice-oven-heat': { motifs: ['OV', 'fire', 'timer-clock'], ground: 'peach' },
  'notice-oven-water': { motifs: ['OV', 'droplet', 'sweat-droplets'], ground: 'sky' },
  'notice-tea': { motifs: ['KT', 'teacup-without-handle', 'teapot'], ground: 'mint', arrangement: 'shelf' },
  'notice-cold': { motifs: ['REF', 'snowflake', 'ice'], ground: 'sky' },
  'notice-food': { motifs: ['REF', 'leafy-green', 'tear-off-calendar'], ground: 'mint' },
  'notice-wine': { motifs: ['WC', 'wine-glass', 'grapes'], ground: 'rose' },
  'notice-family': { motifs: ['house-with-garden', 'bell', 'sparkles'], ground: 'butter' },
} satisfies PictureTable;
