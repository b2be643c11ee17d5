/*
 * Maps picture names to their motifs and the ground behind them, for kinds of garments and two
 * care pictures. `satisfies` checks the rows against `PictureTable`, while the exact keys stay
 * known to the type checker.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'garment-TOP': { motifs: ['t-shirt'], ground: 'sky' },
  'garment-TROUSERS': { motifs: ['jeans'], ground: 'sand' },
  'garment-DRESS': { motifs: ['dress'], ground: 'rose' },
  'garment-KNIT': { motifs: ['scarf'], ground: 'butter' },
  'garment-COAT': { motifs: ['coat'], ground: 'mint' },
  'garment-SPORT': { motifs: ['running-shirt'], ground: 'peach' },
  'garment-UNDERWEAR': { motifs: ['socks'], ground: 'lilac' },
  'garment-HOME': { motifs: ['bed'], ground: 'sky' },
  'care-label-scan': { motifs: ['label', 'camera'], ground: 'butter' },
  'care-wardrobe': { motifs: ['t-shirt', 'jeans', 'dress'], ground: 'mint' },
} satisfies PictureTable;
