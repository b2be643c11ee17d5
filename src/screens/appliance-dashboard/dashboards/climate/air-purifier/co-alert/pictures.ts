/*
 * Defines the picture that the CO alert page shows.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'purifier-co-alert': { motifs: ['AP', 'warning', 'mobile-phone'], ground: 'peach' },
} satisfies PictureTable;
