import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Pictures of the programs that are featured above the list. */
export const pictures = {
  'featured-eco': { motifs: ['leaf-fluttering-in-wind', 'droplet', 'seedling'], ground: 'mint', arrangement: 'shelf' },
  'featured-quick': { motifs: ['stopwatch', 'bubbles', 'sparkles'], ground: 'butter', arrangement: 'shelf' },
  'featured-sport': { motifs: ['running-shirt', 'running-shoe', 'soccer-ball'], ground: 'sky', arrangement: 'shelf' },
  'featured-wool': { motifs: ['yarn', 'scarf', 'gloves'], ground: 'rose', arrangement: 'shelf' },
  'featured-shirts': { motifs: ['necktie', 't-shirt', 'sparkles'], ground: 'lilac', arrangement: 'shelf' },
  'featured-glass': { motifs: ['wine-glass', 'cocktail-glass', 'sparkles'], ground: 'sky', arrangement: 'shelf' },
  'featured-night': { motifs: ['crescent-moon', 'star', 'zzz'], ground: 'night', arrangement: 'shelf' },
} satisfies PictureTable;
