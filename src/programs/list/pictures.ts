import type { PictureTable } from '@/media/pictures/model/PictureRow';

/** Pictures of the programs that are featured above the list, behind the star, and in a garment cabinet. */
export const pictures = {
  'featured-eco': { motifs: ['leaf-fluttering-in-wind', 'droplet', 'seedling'], ground: 'mint', arrangement: 'shelf' },
  'featured-quick': { motifs: ['stopwatch', 'bubbles', 'sparkles'], ground: 'butter', arrangement: 'shelf' },
  'featured-sport': { motifs: ['running-shirt', 'running-shoe', 'soccer-ball'], ground: 'sky', arrangement: 'shelf' },
  'featured-wool': { motifs: ['yarn', 'scarf', 'gloves'], ground: 'rose', arrangement: 'shelf' },
  'featured-shirts': { motifs: ['necktie', 't-shirt', 'sparkles'], ground: 'lilac', arrangement: 'shelf' },
  'featured-glass': { motifs: ['wine-glass', 'cocktail-glass', 'sparkles'], ground: 'sky', arrangement: 'shelf' },
  'featured-night': { motifs: ['crescent-moon', 'star', 'zzz'], ground: 'night', arrangement: 'shelf' },
  'star-cycle': { motifs: ['WM', 'star', 'sparkles'], ground: 'butter' },
  'cabinet-DAILY_REFRESH': { motifs: ['t-shirt', 'leaf-fluttering-in-wind'], ground: 'mint' },
  'cabinet-SUITS': { motifs: ['necktie', 'sparkles'], ground: 'sky' },
  'cabinet-WOOL_CASHMERE': { motifs: ['scarf', 'yarn'], ground: 'rose' },
  'cabinet-SHIRTS': { motifs: ['t-shirt', 'necktie'], ground: 'lilac' },
  'cabinet-OUTDOOR': { motifs: ['coat', 'evergreen-tree'], ground: 'mint' },
  'cabinet-SANITISE': { motifs: ['shield', 'sparkles'], ground: 'sky' },
  'cabinet-GENTLE_DRY': { motifs: ['dress', 'sun'], ground: 'butter' },
  'cabinet-BABY_CARE': { motifs: ['baby-bottle', 'socks'], ground: 'peach' },
  'cabinet-any': { motifs: ['NC'], ground: 'sand' },
} satisfies PictureTable;
