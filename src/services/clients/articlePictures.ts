import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** The pictures of the demo's articles. */
export const pictures = {
  'article-jeans': { motifs: ['jeans', 't-shirt', 'socks', 'bubbles'], ground: 'sky' },
  'article-shelves': { motifs: ['REF', 'cheese-wedge', 'broccoli', 'glass-of-milk', 'fish'], ground: 'mint' },
  'article-descale': { motifs: ['teapot', 'lemon', 'sparkles'], ground: 'butter', arrangement: 'shelf' },
  'article-serving': { motifs: ['wine-glass', 'thermometer', 'grapes', 'bottle-with-popping-cork'], ground: 'rose' },
  'article-night': { motifs: ['DW', 'crescent-moon', 'fork-and-knife-with-plate'], ground: 'night' },
  'article-bedroom': { motifs: ['bed', 'snowflake', 'crescent-moon'], ground: 'lilac' },
  'article-leftovers': { motifs: ['cooking', 'carrot', 'cooked-rice', 'bell-pepper'], ground: 'peach' },
  'article-cat': { motifs: ['cat', 'droplet', 'yarn'], ground: 'sky' },
  'article-dog': { motifs: ['dog', 'couch-and-lamp', 'paw-prints'], ground: 'butter' },
  'article-treats': { motifs: ['dog-face', 'chocolate-bar', 'grapes', 'onion'], ground: 'peach' },
} satisfies PictureTable;
