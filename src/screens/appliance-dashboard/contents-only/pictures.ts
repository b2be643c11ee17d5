/*
 * Describes the background picture of the warranty button by motifs and ground.
 */
import type { PictureTable } from '@/media/pictures/model/PictureRow';

export const pictures = {
  'CVC.DASHBOARD.BUTTON_WARRANTY_BACKGROUND': { motifs: ['shield', 'CVC', 'sparkles'], ground: 'lilac' },
} satisfies PictureTable;
