import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Of articles, deals and partners. */
export const pictures = {
  'article-tray': { motifs: ['OV', 'poultry-leg', 'broccoli', 'bell-pepper', 'potato'], ground: 'peach' },
  'article-tray-chicken': {
    motifs: ['poultry-leg', 'potato', 'lemon', 'herb'],
    ground: 'butter',
    arrangement: 'plate',
  },
  'article-tray-salmon': { motifs: ['fish', 'broccoli', 'lemon'], ground: 'sky', arrangement: 'plate' },
  'article-tray-peppers': {
    motifs: ['bell-pepper', 'onion', 'cheese-wedge', 'beans'],
    ground: 'mint',
    arrangement: 'plate',
  },
  'article-filter': { motifs: ['WM', 'coin', 'bucket', 'droplet'], ground: 'sky' },
  'article-dishes': { motifs: ['DW', 'fork-and-knife-with-plate', 'droplet', 'sparkles'], ground: 'mint' },
  'article-loading': {
    motifs: ['fork-and-knife-with-plate', 'wine-glass', 'bowl-with-spoon'],
    ground: 'sky',
    arrangement: 'shelf',
  },
  'article-heat-pump': { motifs: ['house-with-garden', 'thermometer', 'leaf-fluttering-in-wind'], ground: 'mint' },
  'article-air': { motifs: ['AP', 'cat', 'potted-plant'], ground: 'lilac', arrangement: 'shelf' },
  'article-induction': { motifs: ['shallow-pan-of-food', 'magnet', 'onion', 'high-voltage'], ground: 'sand' },
  'article-cheese': { motifs: ['cheese-wedge', 'clinking-glasses', 'grapes'], ground: 'butter', arrangement: 'shelf' },
  'article-robot': { motifs: ['RVC', 'couch-and-lamp', 'socks'], ground: 'sand' },
  'article-dryer': { motifs: ['TD', 't-shirt', 'cyclone'], ground: 'peach' },
  'article-standby': { motifs: ['electric-plug', 'television', 'light-bulb'], ground: 'lilac' },
  'article-family': { motifs: ['house-with-garden', 'mobile-phone', 'key', 'envelope'], ground: 'butter' },
  'article-moving': { motifs: ['delivery-truck', 'package', 'key'], ground: 'sky' },
  'article-solar': { motifs: ['WM', 'sun', 'high-voltage', 'coin'], ground: 'butter' },
  'article-charging': { motifs: ['automobile', 'electric-plug', 'crescent-moon'], ground: 'night' },
  'article-spring': { motifs: ['broom', 'tulip', 'bubbles', 'sponge'], ground: 'mint' },
  'partner-wine': { motifs: ['wine-glass', 'grapes'], ground: 'rose' },
  'partner-food': { motifs: ['basket', 'carrot', 'leafy-green'], ground: 'mint' },
  'partner-pets': { motifs: ['paw-prints', 'bone'], ground: 'butter' },
  'partner-care': { motifs: ['lotion-bottle', 'bubbles'], ground: 'sky' },
  'partner-pots': { motifs: ['pot-of-food', 'herb'], ground: 'peach' },
  'partner-energy': { motifs: ['light-bulb', 'high-voltage'], ground: 'lilac' },
} satisfies PictureTable;
