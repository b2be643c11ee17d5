import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** One for each guide, under the guide's id. */
export const pictures = {
  'guide-wifi-offline': { motifs: ['wireless', 'red-question-mark', 'house'], ground: 'sky' },
  'guide-wifi-change': { motifs: ['wireless', 'key', 'mobile-phone'], ground: 'lilac' },
  'guide-laundry-smell': { motifs: ['WM', 't-shirt', 'bubbles'], ground: 'mint' },
  'guide-washer-shakes': { motifs: ['WM', 'straight-ruler', 'wrench'], ground: 'butter' },
  'guide-damp-laundry': { motifs: ['TD', 'jeans', 'sun'], ground: 'peach' },
  'guide-dishes': { motifs: ['DW', 'fork-and-knife-with-plate', 'sparkles'], ground: 'sky' },
  'guide-cold-food': { motifs: ['REF', 'snowflake', 'leafy-green'], ground: 'mint' },
  'guide-wine': { motifs: ['WC', 'wine-glass', 'thermometer'], ground: 'rose' },
  'guide-baking': { motifs: ['OV', 'pie', 'thermometer'], ground: 'peach' },
  'guide-microwave': { motifs: ['MW', 'steaming-bowl', 'lemon'], ground: 'butter' },
  'guide-pans': { motifs: ['IH', 'cooking', 'magnet'], ground: 'sand' },
  'guide-hood': { motifs: ['HO', 'dashing-away', 'pot-of-food'], ground: 'sky' },
  'guide-cooling': { motifs: ['AC', 'snowflake', 'sun'], ground: 'sky' },
  'guide-air': { motifs: ['AP', 'leaf-fluttering-in-wind', 'window'], ground: 'mint' },
  'guide-hot-water': { motifs: ['WH', 'shower', 'thermometer'], ground: 'peach' },
  'guide-heating': { motifs: ['AW', 'house', 'thermometer'], ground: 'butter' },
  'guide-suction': { motifs: ['RVC', 'broom', 'battery'], ground: 'lilac' },
  'guide-kitchen-care': { motifs: ['BL', 'sponge', 'bubbles'], ground: 'peach' },
  'guide-descale': { motifs: ['KT', 'lemon', 'droplet'], ground: 'butter' },
  'guide-television': { motifs: ['TV', 'electric-plug', 'satellite-antenna'], ground: 'lilac' },
  'guide-solar': { motifs: ['IN', 'sun', 'battery'], ground: 'butter' },
  'guide-probe': { motifs: ['SP', 'cut-of-meat', 'thermometer'], ground: 'rose' },
} satisfies PictureTable;
