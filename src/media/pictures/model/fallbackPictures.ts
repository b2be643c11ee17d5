import type { PictureTable } from './PictureRow';

/** The default picture of each kind, shown when the content's own is missing or can't be loaded. */
export const pictures = {
  'fallback-recipe': { motifs: ['pot-of-food', 'herb', 'salt'], ground: 'peach' },
  'fallback-food': { motifs: ['basket', 'carrot', 'red-apple'], ground: 'mint' },
  'fallback-wine': { motifs: ['wine-glass', 'grapes', 'cheese-wedge'], ground: 'rose', arrangement: 'shelf' },
  'fallback-pet': { motifs: ['paw-prints', 'bone', 'yarn'], ground: 'butter' },
  'fallback-article': { motifs: ['open-book', 'hot-beverage', 'potted-plant'], ground: 'sand', arrangement: 'shelf' },
  'fallback-hint': { motifs: ['light-bulb', 'sparkles'], ground: 'sky' },
  'fallback-tutorial': { motifs: ['mobile-phone', 'backhand-index-pointing-up'], ground: 'sky' },
  'fallback-offer': { motifs: ['wrapped-gift', 'label', 'sparkles'], ground: 'lilac' },
} satisfies PictureTable;
