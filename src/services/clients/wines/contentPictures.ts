import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Of the articles about wine, and of the shops that sell it. */
export const pictures = {
  'article-feast': { motifs: ['wine-glass', 'fork-and-knife-with-plate', 'evergreen-tree', 'candle'], ground: 'mint' },
  'article-open-bottle': { motifs: ['bottle-with-popping-cork', 'REF', 'hourglass-done'], ground: 'sky' },
  'article-label': { motifs: ['bottle-with-popping-cork', 'magnifying-glass-tilted-left', 'grapes'], ground: 'butter' },
  'article-decanting': {
    motifs: ['wine-glass', 'amphora', 'hourglass-not-done'],
    ground: 'rose',
    arrangement: 'shelf',
  },
  'article-keeping': {
    motifs: ['bottle-with-popping-cork', 'thermometer', 'crescent-moon', 'grapes'],
    ground: 'lilac',
  },
  'wine-shop-north': { motifs: ['wine-glass', 'grapes', 'snowflake'], ground: 'rose' },
  'wine-shop-cellar': { motifs: ['bottle-with-popping-cork', 'key', 'grapes'], ground: 'sand', arrangement: 'shelf' },
  'wine-shop-growers': { motifs: ['grapes', 'sun', 'tractor'], ground: 'mint' },
  'wine-shop-glasses': { motifs: ['clinking-glasses', 'sparkles', 'package'], ground: 'butter' },
} satisfies PictureTable;
