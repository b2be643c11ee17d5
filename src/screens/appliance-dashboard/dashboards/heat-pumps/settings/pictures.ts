/*
 * Maps the names that these pages pass to PagePicture to motifs and a ground.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

/**
 * With satisfies, the entries are checked but the exact names stay known.
 */
export const pictures = {
  'heat-pump-programs': { motifs: ['AW', 'leaf-fluttering-in-wind', 'luggage'], ground: 'butter' },
  'heat-pump-eco': { motifs: ['AW', 'leaf-fluttering-in-wind', 'alarm-clock'], ground: 'mint' },
  'heat-pump-holiday': { motifs: ['AW', 'luggage', 'palm-tree'], ground: 'sky' },
  'heat-pump-quiet': { motifs: ['AW', 'crescent-moon', 'bed'], ground: 'lilac' },
} satisfies PictureTable;
