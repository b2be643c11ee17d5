/*
 * Pictures by name; `satisfies` checks the table but keeps its literal keys.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'GENERAL.NEW_SEASONAL_RECIPES': { motifs: ['pot-of-food', 'carrot', 'herb'], ground: 'butter' },
  'multilevel-shelves': { motifs: ['OV', 'pizza', 'fish', 'broccoli'], ground: 'peach' },
} satisfies PictureTable;
